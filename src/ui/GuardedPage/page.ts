/**
 * A text as a page. It comes from outside: it runs in a guarded web view, and a redirect in it is only text.
 */
export const toPage = (text: string, style: string): string =>
  `<html><head><meta name="viewport" content="width=device-width, initial-scale=1.0">${style}</head>` +
  `<body><div id="cmsStyles">${text.replace(/<meta/gi, '&lt;meta')}</div></body></html>`;

/** Tells the page's height, which grows with every picture that arrives, and each link that the member presses. */
export const TELL = `
document.onclick = function (event) {
  var link = event.target.closest && event.target.closest('a[href]');
  if (!link) return;
  event.preventDefault();
  if (event.isTrusted) tell({ link: link.getAttribute('href') });
};
function tell(what) { window.ReactNativeWebView.postMessage(JSON.stringify(what)); }
new ResizeObserver(function () {
  tell({ height: Math.max(document.body.offsetHeight, document.body.scrollHeight) });
}).observe(document.body);
true;`;

/** What the page has told; nothing when it is none of that. */
export function readMessage(text: string): { height?: number; link?: string } {
  try {
    const { height, link } = JSON.parse(text) as { height?: unknown; link?: unknown };
    if (typeof height === 'number' && height >= 0) return { height };
    return typeof link === 'string' ? { link } : {};
  } catch {
    return {};
  }
}
