import { withSandbox } from '@sandbox/withSandbox';

interface Options {
  method?: string;
  token?: string;
  headers?: Record<string, string>;
  /** Sent as JSON, by POST unless said otherwise. */
  body?: object;
}

/** For the sandbox's own tests: the file's server and a way to call it. */
export function testedSandbox() {
  const sandbox = withSandbox();

  async function call(path: string, { token, body, headers, method = body ? 'POST' : 'GET' }: Options = {}) {
    const answer = await fetch(new URL(path, sandbox.origin), {
      method,
      headers: { 'content-type': 'application/json', ...(token && { 'x-session-token': token }), ...headers },
      body: body && JSON.stringify(body),
    });
    const text = await answer.text();
    const data = answer.headers.get('content-type')?.includes('json') ? JSON.parse(text) : text;
    return { status: answer.status, headers: Object.fromEntries(answer.headers), data };
  }

  return { sandbox, call };
}
