/** The page of the component kit that the address asks for ("?kit" or "?kit=lists"); null for the app. */
export const askedKitPage: string | null = new URLSearchParams(window.location.search).get('kit');
