/** Host and port of the local platform; a phone in the same network needs an address it can reach. */
export const localDomain = process.env.EXPO_PUBLIC_LOCAL_DOMAIN || 'localhost:4010';
