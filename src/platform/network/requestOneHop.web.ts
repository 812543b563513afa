import type * as phone from './requestOneHop';

/** A browser drops `Authorization` when a redirect leaves the origin, and `Accept` is no secret. */
const MAY_BE_REDIRECTED = ['Accept', 'Authorization'];

/**
 * A page may not read where a redirect leads, so here the browser follows the whole chain, up to its own limit of 20,
 * and we learn where it ended. With any other header it stays at the first answer.
 */
export const requestOneHop: typeof phone.requestOneHop = async (url, headers, signal) => {
  const redirect = Object.keys(headers).every((name) => MAY_BE_REDIRECTED.includes(name)) ? 'follow' : 'manual';
  const answer = await fetch(url, { headers, signal, redirect, credentials: 'include' });
  return { url: answer.redirected ? answer.url : url, json: () => answer.json() };
};
