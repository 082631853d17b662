// A browser needs no preparation: the gestures load with the first screen that uses them.
export {};
