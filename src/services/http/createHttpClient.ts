import { create, type ApisauceInstance, type ApiResponse as RawResponse } from 'apisauce';
import type { ApiResponse } from '@/core/ApiResponse';

type RawRequest = Parameters<ApisauceInstance['any']>[0];
export type Query = Record<string, unknown>;
export type HeaderValues = Record<string, string | undefined>;
export type HttpRequest = Omit<RawRequest, 'headers' | 'params'> & { headers: HeaderValues; params?: Query };
export type RequestOptions = Partial<HttpRequest>;

interface Steps {
  /** Change the request in place just before it leaves, in their order. */
  requestTransforms?: ((request: HttpRequest) => void | Promise<void>)[];
  /** Change every answer or failure in place. */
  responseTransforms?: ((response: ApiResponse) => void)[];
  /** See it last. */
  monitors?: ((response: ApiResponse) => void)[];
}

function toApiResponse({ ok, status, problem, data, headers, duration, config, originalError }: RawResponse<unknown>) {
  return {
    ok,
    status: status ?? undefined,
    // A refused connection and a lost one are the same thing to a member.
    problem: problem === 'CONNECTION_ERROR' ? 'NETWORK_ERROR' : (problem ?? undefined),
    data: data === null || data === '' ? undefined : data,
    headers: headers ? { ...headers } : undefined,
    duration,
    config: { url: config?.url, params: config?.params },
    originalError: originalError ? { name: originalError.name, message: originalError.message } : undefined,
  } as ApiResponse;
}

let transport: ApisauceInstance | undefined;

/** One for all clients, made at the first request: a start creates a dozen clients before it draws anything. */
const transportOf = () =>
  // A path that looks like an address must not carry the member's session to another host.
  (transport ??= create({ baseURL: undefined, allowAbsoluteUrls: false }));

/** The one kind of HTTP client. No call throws and none is retried. */
export function createHttpClient(
  defaults: RequestOptions,
  { requestTransforms = [], responseTransforms = [], monitors = [] }: Steps,
) {
  async function exchange(request: HttpRequest): Promise<ApiResponse> {
    try {
      for (const transform of requestTransforms) {
        // Waiting only where we must lets a request read the store as it is at the moment of the call.
        const pending = transform(request);
        if (pending) await pending;
      }
      return toApiResponse(await transportOf().any(request));
    } catch (error) {
      const { name, message } = error as Error;
      const config = { url: request.url, params: request.params };
      return { ok: false, problem: 'UNKNOWN_ERROR', config, originalError: { name, message } };
    }
  }

  async function send<Data>(call: RequestOptions) {
    const response = await exchange({ ...defaults, ...call, headers: { ...defaults.headers, ...call.headers } });
    for (const step of [...responseTransforms, ...monitors]) step(response);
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
