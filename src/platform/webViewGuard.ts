/**
 * Stands before an HTML text from outside: it brings pictures, sound and looks, but neither scripts nor
 * frames nor forms. `scripts` lets the app's own run where they stand in the text.
 */
export const guard = (scripts = "'none'"): string =>
  `<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src * data:; media-src *; font-src * data:; style-src 'unsafe-inline'; script-src ${scripts}; form-action 'none'; base-uri 'none'">`;
