// Browsers refuse to set this header and complain about the attempt.
export const canSetUserAgent = false;
