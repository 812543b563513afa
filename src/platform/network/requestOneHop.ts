// React Native's own requests follow redirects unseen and take their headers along. This one can be told not to.
import { fetch } from 'expo/fetch';

export interface Hop {
  /** The address that answered. */
  url: string;
  /** Where it sends us next, as the server wrote it. */
  location?: string;
  json(): Promise<unknown>;
}

/** One GET with the device's cookies, whose headers reach no other host. Rejects only when no answer comes. */
export async function requestOneHop(url: string, headers: Record<string, string>, signal?: AbortSignal): Promise<Hop> {
  const answer = await fetch(url, { headers, signal, redirect: 'manual', credentials: 'include' });
  const isRedirect = answer.status >= 300 && answer.status < 400;
  return { url, location: (isRedirect && answer.headers.get('location')) || undefined, json: () => answer.json() };
}
