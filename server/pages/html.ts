import type { FastifyReply } from 'fastify';

import type { World } from '../world';

export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const STYLE = `
  body { margin: 0; padding: 24px 20px; font: 16px/24px system-ui, sans-serif; color: #1f2933; background: #f4f6f8 }
  main { max-width: 460px; margin: 0 auto }
  h1 { font-size: 22px; line-height: 28px; margin: 0 0 16px }
  article, form { background: #fff; border-radius: 12px; padding: 16px; margin: 0 0 16px; box-shadow: 0 1px 3px #0002 }
  label { display: block; font-size: 14px; color: #52606d }
  input { box-sizing: border-box; width: 100%; min-height: 44px; margin: 4px 0 16px; padding: 0 12px; font: inherit; border: 1px solid #9aa5b1; border-radius: 8px }
  button, a.button { display: block; box-sizing: border-box; width: 100%; min-height: 44px; margin: 8px 0 0; padding: 10px; border: 0; border-radius: 8px; background: #1f6f8b; color: #fff; font: inherit; text-align: center; text-decoration: none; cursor: pointer }
  button.plain { background: #e4e7eb; color: #1f2933 }
  small { color: #52606d }
`;

/** Answers with a small page of the platform's own. */
export const sendPage = (reply: FastifyReply, title: string, body: string): FastifyReply =>
  reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title><style>${STYLE}</style></head>
<body><main><h1>${escapeHtml(title)}</h1>${body}</main></body></html>`);

/** Text inside a script element. */
const asScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Makes `openInApp(link)` known to a page: the preview that opened the page gets the link, else the
 * preview starts with it. A phone hands the app's own links over by itself.
 */
export const openInApp = ({ appOrigin }: World): string => `<script>
function openInApp(link) {
  if (window.opener) { window.opener.postMessage({ appLink: link }, '*'); window.close(); }
  else if (${asScript(appOrigin)}) location.href = ${asScript(appOrigin)} + '/?link=' + encodeURIComponent(link);
  else location.href = link;
}</script>`;

/** Ends a visit to an outside page: its result goes back to the app. */
export const sendCallback = (reply: FastifyReply, world: World, link: string): FastifyReply =>
  sendPage(
    reply,
    'Back to the app',
    `${openInApp(world)}<p>This window closes by itself.</p><script>openInApp(${asScript(link)})</script>`,
  );

interface Choice {
  value: string;
  label: string;
}

/** A form that asks who comes and what the sign-on shall come to. It keeps the page's own parameters. */
export function signOnForm(
  parameters: Record<string, string | undefined>,
  email: string,
  choices: Choice[],
): string {
  const hidden = Object.entries(parameters).map(
    ([name, value = '']) =>
      `<input type="hidden" name="${escapeHtml(name)}" value="${escapeHtml(value)}">`,
  );
  const buttons = choices.map(
    ({ value, label }, index) =>
      `<button name="outcome" value="${value}"${index ? ' class="plain"' : ''}>${escapeHtml(label)}</button>`,
  );
  return `<form>${hidden.join('')}<label>Email address<input name="email" value="${escapeHtml(email)}"></label>${buttons.join('')}</form>`;
}
