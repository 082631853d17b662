import { addEventListener, fetch, type NetInfoState } from '@react-native-community/netinfo';

const isOnline = (state: NetInfoState) => state.isConnected !== false;

/** Calls back with every change of the connection; returns the way to stop. */
export const onConnectionChange = (listener: (isConnected: boolean) => void): (() => void) =>
  addEventListener((state) => listener(isOnline(state)));

export const isConnected = async (): Promise<boolean> => isOnline(await fetch());
