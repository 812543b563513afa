import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { storeAccess } from '@/core/storeAccess';
import { clearCookies } from '@/platform/web/cookies';
import { createHttpClient, type HeaderValues, type HttpRequest } from '../http/createHttpClient';
import { getCommonHeaders } from '../http/getCommonHeaders';
import { path } from '../http/path';
import { reportFailure } from '../http/reportFailure';
import { serviceDefaults } from '../http/serviceDefaults';
import type { Flow, Session, SignedIn } from './identityAnswers';

type FlowKind = 'login' | 'settings' | 'verification' | 'recovery';

interface LoginQuery {
  refresh?: boolean;
  return_session_token_exchange_code?: boolean;
  return_to?: string;
  aal?: 'aal2';
}

type LoginBody =
  | { method: 'password'; identifier: string; password: string }
  | { method: 'oidc'; provider: string }
  | { method: 'totp'; totp_code: string };

function prepare(request: HttpRequest) {
  const headers: HeaderValues = getCommonHeaders();
  // A second factor is given for a session that isn't stored yet: the caller's token wins, however it is spelt.
  for (const [name, value] of Object.entries(request.headers)) {
    if (value) headers[/^x-session-token$/i.test(name) ? 'x-session-token' : name] = value;
  }
  request.headers = headers;
  request.baseURL = DevConfigSelectors.authenticationUrl(storeAccess.getState());
}

// The server would take a request that carries a cookie for a browser's, and refuse it. An open web page keeps
// its cookies from being cleared, so they are withheld too.
const withoutCookies = { ...serviceDefaults, withCredentials: false };
const http = createHttpClient(withoutCookies, {
  isOurs: true,
  requestTransforms: [prepare, () => clearCookies()],
  monitors: [reportFailure],
});

// For an address that the server names: it gets no header of ours, and its query, full of secrets, is never reported.
const bareHttp = createHttpClient({ timeout: serviceDefaults.timeout }, {});

const openFlow = (kind: FlowKind) => () => http.get<Flow>(`self-service/${kind}/api`);

const readFlow =
  (kind: FlowKind) =>
  ({ id }: { id: string }) =>
    http.get<Flow>(path`self-service/${kind}/flows?id=${id}`);

const submitFlow =
  <Body, Data = Flow>(kind: FlowKind) =>
  ({ flow }: { flow: string }, body: Body, headers?: HeaderValues) =>
    http.post<Data>(path`self-service/${kind}?flow=${flow}`, body, { headers });

/** The identity server. Its failures come as they are: the sign-in workers have their own words for them. */
export const identityApi = {
  login: (query?: LoginQuery, headers?: HeaderValues) => http.get<Flow>('self-service/login/api', query, { headers }),
  loginAction: submitFlow<LoginBody, SignedIn>('login'),
  whoAmI: (headers?: HeaderValues) => http.get<Session>('sessions/whoami', undefined, { headers }),
  /** Brings a provider's answer to the server, and follows its redirections. */
  oidcCallback: (url: string) => bareHttp.get<{ code?: string }>(url),
  oidcTokenExchange: (query: { init_code: string; return_to_code: string }) =>
    http.get<SignedIn>('sessions/token-exchange', query),

  settings: openFlow('settings'),
  settingsFlows: readFlow('settings'),
  settingsAction: submitFlow<{ method: string; [field: string]: unknown }>('settings'),

  verification: openFlow('verification'),
  verificationFlows: readFlow('verification'),
  verificationAction: submitFlow<{ method: 'link'; email: string }>('verification'),

  backOfficePasswordRecovery: (body: { email: string; method?: string }) => http.post('backoffice/recovery', body),
  createRecoveryFlow: openFlow('recovery'),
  recoveryAction: submitFlow<{ method: 'code' } & ({ email: string } | { code: string })>('recovery'),
};

export type IdentityClient = typeof identityApi;
