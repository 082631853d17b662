import { Platform as Native } from 'react-native';

export type PhoneOS = 'ios' | 'android';

/** The phone's system. The browser preview answers as a phone too: "web" would mean another product. */
export const Platform = {
  OS: Native.OS as PhoneOS,
  /** The system's version as text: "17.4" on iOS, the API level on Android. */
  version: String(Native.Version),
  select: <T>(choice: Partial<Record<PhoneOS | 'default', T>>): T | undefined =>
    choice[Native.OS as PhoneOS] ?? choice.default,
};
