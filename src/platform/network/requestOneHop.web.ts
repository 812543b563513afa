import type * as phone from './requestOneHop';

/** A browser drops `Authorization` when a redirect leaves the origin, and `Accept` is no secret. */
const REDIRECTABLE_HEADERS = ['Accept', 'Authorization'];

/**
 * A page may not read where a redirect leads, so here the browser follows the whole chain, up to its own limit of 20,
 * and we learn where it ended. With any other header it stays at the first answer.
 */
export const requestOneHop: typeof phone.requestOneHop = async (url, headers, signal) => {
  const redirect = Object.keys(headers).every((name) => REDIRECTABLE_HEADERS.includes(name)) ? 'follow' : 'manual';
  const answer = await fetch(url, { headers, signal, redirect, credentials: 'include' });
  return { url: answer.redirected ? answer.url : url, json: () => answer.json() };
};
