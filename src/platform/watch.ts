import { getIsWatchAppInstalled, sendMessage, watchEvents } from 'react-native-watch-connectivity';

/** A flat record: the watch reads texts and numbers alone. */
export type WatchMessage = Record<string, string | number>;

/** Sends a message to the watch app when a paired watch has it. Only iOS knows such watches. */
export async function sendToWatch(message: WatchMessage): Promise<void> {
  if (!(await getIsWatchAppInstalled())) return;
  await new Promise<void>((resolve, reject) => {
    const onReply = (reply: object) => {
      console.log('The watch answers:', Object.keys(reply).join(', '));
      resolve();
    };
    sendMessage(message, onReply, reject);
  });
}

/** Calls back whenever a watch with the app comes within reach, the first time once the connection stands. */
export function onWatchNear(listener: () => void): void {
  const listen = (isNear: boolean) => {
    if (isNear) listener();
  };
  watchEvents.on('installed', listen);
  watchEvents.on('reachability', listen);
}
