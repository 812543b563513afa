import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { storeAccess } from '@/core/storeAccess';
import { lostConnectionText } from '../answers/lostConnectionText';
import { createHttpClient, type HttpRequest, type Query, type RequestOptions } from '../http/createHttpClient';
import { getCommonHeaders } from '../http/getCommonHeaders';
import { fillPath } from '../http/path';
import { reportFailure } from '../http/reportFailure';
import { serviceDefaults } from '../http/serviceDefaults';

export interface ServiceParams {
  /** The values of the template's "{name}" parts. */
  path?: Record<string, string | number>;
  query?: object;
  data?: unknown;
}

interface Service {
  /** Takes the place of the path of the microservices' address. */
  servicePath: string;
  /** Run after address and common headers are set. */
  requestTransforms?: ((request: HttpRequest) => void)[];
  /** What tracking is told of a failure, where it isn't the body's `message`. */
  messageOf?: (body?: Problem) => string;
}

/** Without a body the member would read of an unknown error. */
export function nameLostConnection(response: ApiResponse) {
  const title = lostConnectionText(response.problem);
  if (title) response.data = { title };
}

/** The client of one microservice: `client.get<Review[]>('/members/{id}/reviews', { path: { id }, query })`. */
export function createServiceClient({ servicePath, requestTransforms = [], messageOf }: Service) {
  function prepare(request: HttpRequest) {
    const url = new URL(DevConfigSelectors.microservicesUrl(storeAccess.getState()));
    request.baseURL = new URL(`/${servicePath}`, url).href;
    // A query of the address itself must follow the whole path.
    request.params = { ...Object.fromEntries(url.searchParams), ...request.params };
    request.headers = { ...request.headers, ...getCommonHeaders() };
  }

  const http = createHttpClient(serviceDefaults, {
    isOurs: true,
    requestTransforms: [prepare, ...requestTransforms],
    // The report keeps to what the service said.
    responseTransforms: [(response) => reportFailure(response, messageOf), nameLostConnection],
  });

  const withMethod =
    (method: string) =>
    <Data = unknown>(template: string, { path, query, data }: ServiceParams = {}, options?: RequestOptions) =>
      http.send<Data>({ ...options, method, url: fillPath(template, path), params: query as Query, data });

  return {
    get: withMethod('get'),
    post: withMethod('post'),
    put: withMethod('put'),
    patch: withMethod('patch'),
    delete: withMethod('delete'),
  };
}

export type ServiceClient = ReturnType<typeof createServiceClient>;
export type ServiceMethod = keyof ServiceClient;
