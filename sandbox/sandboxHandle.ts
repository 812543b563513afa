import { request } from 'node:http';
import type { AccountName } from './accounts';
import type { Fault } from './control/faults';
import type { JournalEntry } from './control/journal';
import type { Connection } from './realtime/realtime';
import { sandboxSettings } from './sandboxSettings';
import type { Mail } from './kit/sendMail';

type FlagValue = boolean | { isEnabled: boolean; abTestFirstStartedAt?: string | null };

/** Steers the sandbox at `origin`. It speaks over `node:http`, because component tests replace `fetch`. */
export function sandboxHandle(origin: string) {
  /** Calls a path under `/_test`: a POST when there is a body, else a GET. */
  const control = <Answer = void>(path: string, body?: object) =>
    new Promise<Answer>((resolve, reject) => {
      const options = { method: body ? 'POST' : 'GET', headers: { 'content-type': 'application/json' }, agent: false };
      const call = request(`${origin}/_test/${path}`, options, (answer) => {
        let text = '';
        answer.setEncoding('utf8');
        answer.on('data', (chunk) => (text += chunk));
        answer.on('error', reject);
        answer.on('end', () => {
          const { statusCode = 500, headers } = answer;
          if (statusCode >= 400) reject(new Error(`/_test/${path} answered ${statusCode}: ${text}`));
          else resolve(text && headers['content-type']?.includes('json') ? JSON.parse(text) : undefined);
        });
      });
      call.on('error', reject).end(body && JSON.stringify(body));
    });

  return {
    origin,
    settings: sandboxSettings(origin),
    control,
    /** Back to the seed: no session, socket, fault, request or mail is left. */
    reset: () => control('reset', {}),
    fault: (fault: Fault) => control('faults', fault),
    /** The requests whose path holds `pathPart`, oldest first. */
    requests: (pathPart = '') => control<JournalEntry[]>(`requests?path=${encodeURIComponent(pathPart)}`),
    /** The API calls that nobody serves, as "GET /api/v2/nothing". */
    unserved: () => control<string[]>('unserved'),
    mails: () => control<Mail[]>('mails'),
    events: <Event = Record<string, unknown>>() => control<Event[]>('events'),
    setFlags: (flags: Record<string, FlagValue>) => control('flags', flags),
    /** A session token, without the sign-in flow and past any second factor. */
    signIn: async (account: AccountName) => (await control<{ token: string }>('sessions', { account })).token,
    socket: {
      /** Closes the open sockets; code 1006 cuts them as a lost network does. */
      close: (code?: number) => control('socket/close', { code }),
      /** Sockets stay open, but the server sends nothing, not even a PONG. */
      mute: (on = true) => control('socket/mute', { on }),
      /** New connections are turned away. */
      refuse: (on = true) => control('socket/refuse', { on }),
      /** To every open socket, or to those of one account. A text goes out as it is. */
      send: (frame: object | string, account?: AccountName) => control('socket/send', { frame, account }),
      /** Every attempt to connect, oldest first, with the frames that came over it. */
      connections: () => control<Connection[]>('socket/connections'),
    },
  };
}
