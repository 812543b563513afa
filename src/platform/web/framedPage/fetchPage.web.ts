import { cookieJar } from './cookieJar.web';

const FRAME_HEADER = 'x-framed-page';
const MAX_REDIRECTS = 20;
const ON_THIS_MACHINE = /^(127\.0\.0\.\d+|([\w-]+\.)*localhost)$/;

export interface PageRequest {
  url: string;
  headers?: object;
  /** The encoded fields of a form that is posted. */
  form?: string;
}

/** Without `html` the page isn't the sandbox's, and only the browser can load it. */
export type Page = { url: string; html?: string; status?: number };

/** Follows redirects one by one, as far as `mayFollow` lets it. Headers and form go with the first request only. */
export async function fetchPage(
  request: PageRequest,
  mayFollow: (url: string) => boolean,
  signal: AbortSignal,
): Promise<Page | undefined> {
  for (let hop = 0; hop <= MAX_REDIRECTS; hop++) {
    const url = Object.assign(new URL(request.url), { username: '', password: '' });
    if (!/^https?:$/.test(url.protocol)) throw new Error('Unknown scheme');
    if (!ON_THIS_MACHINE.test(url.hostname)) return { url: url.href };

    const answer = await fetch(url, {
      signal,
      credentials: 'omit',
      headers: { ...request.headers, accept: 'text/html', [FRAME_HEADER]: cookieJar.headerFor(url.origin) },
      ...(request.form !== undefined && { method: 'POST', body: new URLSearchParams(request.form) }),
    });
    const framedAnswer: { location?: string; cookies?: string[] } = JSON.parse(
      decodeURIComponent(answer.headers.get(FRAME_HEADER) ?? '{}'),
    );
    framedAnswer.cookies?.forEach((cookie) => cookieJar.keep(url.origin, cookie));
    if (!framedAnswer.location) return { url: url.href, html: await answer.text(), status: answer.status };

    const next = new URL(framedAnswer.location, url);
    next.hash ||= url.hash;
    if (!mayFollow(next.href)) return undefined;
    request = { url: next.href };
  }
  throw new Error('Too many redirects');
}
