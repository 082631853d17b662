/** A raw request outside the session's client: it carries no token. Header names are in lower case. */
export const fetchBlob = {
  async fetch(method: string, url: string) {
    const answer = await fetch(url, { method });
    const body = await answer.text();
    const headers: Record<string, string> = {};
    answer.headers.forEach((value, name) => {
      headers[name.toLowerCase()] = value;
    });
    return { info: () => ({ headers }), text: () => body };
  },
};
