import { request } from 'node:http';
import { text } from 'node:stream/consumers';

type Options = { headers: Record<string, string>; signal?: AbortSignal; redirect?: string };

/** Plays `expo/fetch` over real HTTP. As in a browser, "*.localhost" is this machine; no other machine answers. */
export const fetchOneHop = (address: string, { headers, signal, redirect }: Options) =>
  new Promise((resolve, reject) => {
    const { protocol, host, hostname, port, pathname, search } = new URL(address);
    if (redirect !== 'manual') throw new Error('Only requests that follow no redirect are played');
    if (signal?.aborted || protocol !== 'http:' || !/^127\.0\.0\.\d+$|\.localhost$/.test(hostname)) {
      throw new Error('Network request failed');
    }

    const options = { host: '127.0.0.1', port, path: pathname + search, headers: { ...headers, host }, agent: false };
    const call = request(options, (answer) =>
      resolve({
        status: answer.statusCode,
        headers: { get: (name: string) => answer.headers[name] ?? null },
        json: async () => JSON.parse(await text(answer)),
      }),
    );
    signal?.addEventListener('abort', () => call.destroy());
    call.on('error', reject).end();
  });
