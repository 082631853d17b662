export type WatchMessage = Record<string, string | number>;

/** No watch is paired with a browser. */
export async function sendToWatch(_message: WatchMessage): Promise<void> {}
export function onWatchNear(_listener: () => void): void {}
