import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { visitorOf } from '@sandbox/site/visitorOf';

export type PageButton = { text: string } & (
  | { /** A link. */ to: string }
  | { /** An address that the page's own router goes to, without a load. */ push: string }
  | { /** An address that an empty form is posted to. */ submit: string }
  | { /** A message for the application: a text as it is, anything else as JSON. */ post: unknown }
);

export interface WebPage {
  title: string;
  text?: string;
  buttons?: PageButton[];
  /** HTML and a script of your own, for what buttons can't do. */
  body?: string;
  script?: string;
}

const STYLE = `
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #061f18; background: #fff9f4 }
  main { max-width: 560px; margin: auto; padding: 24px; display: grid; gap: 12px }
  h1 { margin: 0; font: 700 28px/1.2 Georgia, serif }
  p { margin: 0 0 8px }
  small { color: #6f625a; overflow-wrap: anywhere }
  a, button { display: block; box-sizing: border-box; width: 100%; padding: 12px 16px; border: 0; border-radius: 8px;
    font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: #4f7c66; cursor: pointer }
  output { font: 13px/1.5 monospace; white-space: pre-wrap; overflow-wrap: anywhere }`;

// Like the real site, it has a client-side router. It lists the messages that it hears.
const SCRIPT = `
  const go = (operation) => async (url) => {
    history[operation](null, '', url);
    document.querySelector('#address').textContent = location.pathname;
    return true;
  };
  window.next = { router: { push: go('pushState'), replace: go('replaceState') } };
  addEventListener('message', ({ data }) => document.querySelector('output').append(data + '\\n'), true);`;

function toHtml(button: PageButton) {
  const { text } = button;
  if ('to' in button) return html`<a href="${button.to}">${text}</a>`;
  if ('submit' in button) return html`<form method="post" action="${button.submit}"><button>${text}</button></form>`;
  if ('push' in button) return html`<button value="${button.push}" onclick="next.router.push(value)">${text}</button>`;
  const message = typeof button.post === 'string' ? button.post : JSON.stringify(button.post);
  return html`<button value="${message}" onclick="ReactNativeWebView.postMessage(value)">${text}</button>`;
}

/** Answers with a page of the web site, which also says who looks at it and where it is. */
export function webPage(c: Context, { title, text, buttons = [], body = '', script = '' }: WebPage) {
  const visitor = visitorOf(c);
  // prettier-ignore
  return c.html(html`<!doctype html>
    <html lang="fr">
      <meta charset="utf-8" /><meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>${raw(STYLE)}</style>
      <main>
        <small>${visitor ? `Session de ${visitor.firstName}` : 'Sans session'}</small>
        <h1>${title}</h1>
        ${text && html`<p>${text}</p>`} ${raw(body)} ${buttons.map(toHtml)}
        <small id="address">${c.req.path}</small>
        <output></output>
      </main>
      <script>${raw(SCRIPT)}${raw(script)}</script>
    </html>`);
}
