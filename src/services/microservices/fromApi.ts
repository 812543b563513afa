import { call } from 'typed-redux-saga';
import type { ServiceClient, ServiceMethod, ServiceParams } from './createServiceClient';

/** A call as one step of a worker, where `ask` doesn't fit: `yield* fromApi(messaging).call<Page>('get', '/x')`. */
export const fromApi = (client: ServiceClient) => ({
  call: <Data = unknown>(method: ServiceMethod, template: string, params?: ServiceParams) =>
    call(() => client[method]<Data>(template, params)),
});
