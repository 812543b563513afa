import type { ApiResponse } from '@/core/ApiResponse';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { storeAccess } from '@/core/storeAccess';
import { requestOneHop } from '@/platform/network/requestOneHop';
import type { HttpRequest } from '../http/createHttpClient';
import { prepareRequest } from './prepareRequest';

/**
 * Only asked for the cookies that its answer sets, which web views share. That answer is a redirect: `api` would
 * follow it, and carry the member's session wherever it leads.
 */
export async function getAuthCookies(signal?: AbortSignal): Promise<ApiResponse> {
  try {
    const request: HttpRequest = { headers: {}, params: { redirect: '/' } };
    prepareRequest(request);
    const { origin } = new URL(DevConfigSelectors.platformUrl(storeAccess.getState()));
    const query = new URLSearchParams(request.params as Record<string, string>);
    const headers = Object.entries(request.headers).filter((header): header is [string, string] => !!header[1]);

    await requestOneHop(`${origin}/webview-redirect?${query}`, Object.fromEntries(headers), signal);
    return { ok: true, data: undefined };
  } catch {
    return { ok: false, problem: 'NETWORK_ERROR' };
  }
}
