import { requireOptionalNativeModule } from 'expo';

interface WatchChannel {
  isAppInstalled(): Promise<boolean>;
  send(message: string): Promise<void>;
}

// Builds that ship the companion watch app bring this module; others have no watch to talk to.
const channel = requireOptionalNativeModule<WatchChannel>('WatchChannel');

/** Sends a message to the watch app when a watch with it is paired. */
export async function sendToWatch(message: Record<string, unknown>): Promise<void> {
  if (await channel?.isAppInstalled()) await channel?.send(JSON.stringify(message));
}
