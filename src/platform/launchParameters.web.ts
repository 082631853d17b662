// The page's own address changes as soon as the first screen is there, often before this is read.
const [entry] = performance.getEntriesByType('navigation');

/** The parameters of the address that opened the preview. */
export const launchParameters = new URL(entry?.name ?? window.location.href).searchParams;
