/**
 * Tells callers on a phone that requests may set this header.
 */
export const canSetUserAgent = true;
