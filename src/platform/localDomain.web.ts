/** The exported preview is served by the platform itself, on whatever port was free. */
export const localDomain = process.env.EXPO_PUBLIC_LOCAL_DOMAIN || window.location.host;
