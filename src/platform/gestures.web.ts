// The gestures load with the first screen that uses them.
export {};
