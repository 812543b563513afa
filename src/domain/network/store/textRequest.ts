import { request } from '@/core/request';

/** The reducers of a request whose error is a `statusText`. */
export const textRequest = <State extends { statusText?: string }>() =>
  request<State>({ error: 'statusText', none: '' });
