import { create, type ApisauceInstance, type ApiResponse as RawResponse } from 'apisauce';
import type { ApiResponse } from '@/core/ApiResponse';
import { checkRefusedSession } from './checkRefusedSession';

type RawRequest = Parameters<ApisauceInstance['any']>[0];
export type Query = Record<string, unknown>;
export type HeaderValues = Record<string, string | undefined>;
export type HttpRequest = Omit<RawRequest, 'headers' | 'params'> & { headers: HeaderValues; params?: Query };
export type RequestOptions = Partial<HttpRequest>;

interface Steps {
  /** One of our own services, which know the session and speak nothing but JSON. */
  isOurs?: boolean;
  /** Change the request in place just before it leaves, in their order. */
  requestTransforms?: ((request: HttpRequest) => void | Promise<void>)[];
  /** Change every answer or failure in place. */
  responseTransforms?: ((response: ApiResponse) => void)[];
  /** See it last. */
  monitors?: ((response: ApiResponse) => void)[];
}

/** One entry without a record must not cost a member its neighbours, nor the whole screen. */
function dropNullEntries(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  if (Array.isArray(value)) {
    let length = 0;
    for (const entry of value) if (entry !== null) value[length++] = entry;
    value.length = length;
  }
  Object.values(value).forEach(dropNullEntries);
}

/** Whatever type it declares: a maintenance page, or that of a hotel's network, may come as a 200 or as a refusal. */
const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body);

function cleanOwnAnswer(response: ApiResponse): ApiResponse {
  const { ok, data, config, duration } = response;
  // Without its status: the service has said nothing, be it good or bad.
  if (ok && isWebPage(data)) return { ok: false, problem: 'SERVER_ERROR', config, duration };
  if (!ok && isWebPage(data)) {
    response.problem = 'SERVER_ERROR';
    // Nor is a firewall's refusal the service's word. A 401 only has the session looked into, and a 5xx has its own words.
    if (response.status !== 401 && (response.status ?? 0) < 500) response.status = undefined;
  }
  if (Array.isArray(data)) response.sentCount = data.length;
  dropNullEntries(data);
  return response;
}

// A service that is asked too often, or has waited in vain, refuses nothing.
const BUSY_STATUSES = [408, 429];

function problemOf({ problem, status }: RawResponse<unknown>) {
  if (BUSY_STATUSES.includes(status ?? 0)) return 'SERVER_ERROR';
  // A refused connection and a lost one are the same thing to a member.
  return problem === 'CONNECTION_ERROR' ? 'NETWORK_ERROR' : (problem ?? undefined);
}

function toApiResponse(raw: RawResponse<unknown>, isOurs?: boolean) {
  const { ok, status, data, headers, duration, config, originalError } = raw;
  const response = {
    ok,
    status: status ?? undefined,
    problem: problemOf(raw),
    data: data === null || data === '' ? undefined : data,
    headers: headers ? { ...headers } : undefined,
    duration,
    config: { url: config?.url, params: config?.params },
    originalError: originalError ? { name: originalError.name, message: originalError.message } : undefined,
  } as ApiResponse;
  return isOurs ? cleanOwnAnswer(response) : response;
}

let transport: ApisauceInstance | undefined;

/** One for all clients, made at the first request: a start creates a dozen clients before it draws anything. */
const getTransport = () =>
  // A path that looks like an address must not carry the member's session to another host.
  (transport ??= create({ baseURL: undefined, allowAbsoluteUrls: false }));

/** The one kind of HTTP client. No call throws and none is retried. */
export function createHttpClient(
  defaults: RequestOptions,
  { isOurs, requestTransforms = [], responseTransforms = [], monitors = [] }: Steps,
) {
  async function exchange(request: HttpRequest): Promise<ApiResponse> {
    try {
      for (const transform of requestTransforms) {
        // Waiting only where we must lets a request read the store as it is at the moment of the call.
        const pending = transform(request);
        if (pending) await pending;
      }
      return toApiResponse(await getTransport().any(request), isOurs);
    } catch (error) {
      const { name, message } = error as Error;
      const config = { url: request.url, params: request.params };
      return { ok: false, problem: 'UNKNOWN_ERROR', config, originalError: { name, message } };
    }
  }

  async function send<Data>(call: RequestOptions) {
    const request = { ...defaults, ...call, headers: { ...defaults.headers, ...call.headers } };
    const response = await exchange(request);
    for (const step of [...responseTransforms, ...monitors]) step(response);
    if (isOurs) checkRefusedSession(response, request);
    return response as ApiResponse<Data>;
  }

  const withQuery =
    (method: string) =>
    <Data = unknown>(url: string, params?: object, options?: RequestOptions) =>
      send<Data>({ ...options, method, url, params: params as Query });
  const withBody =
    (method: string) =>
    <Data = unknown>(url: string, data?: unknown, options?: RequestOptions) =>
      send<Data>({ ...options, method, url, data });

  return {
    send,
    get: withQuery('get'),
    delete: withQuery('delete'),
    post: withBody('post'),
    put: withBody('put'),
    patch: withBody('patch'),
  };
}
