/*
 * Creates one client for each microservice, and sets what differs between them: the base path, the
 * changes to a request and the wording of reports.
 */
import type { HttpRequest } from '../http/createHttpClient';
import { createServiceClient } from './createServiceClient';
import { extractErrorMessage as messageOf } from './extractErrorMessage';

function dropCredentialsOnOpenPaths(request: HttpRequest) {
  // Has to run after `prepare`, which would otherwise put the header back. The session token
  // stays.
  if (request.url?.includes('/open/')) delete request.headers.Authorization;
}

function joinExpand({ params }: HttpRequest) {
  // `['a', 'b']` leaves as "a,b". `prepare` has already copied the params, so the caller's query
  // keeps its array.
  if (Array.isArray(params?.expand)) params.expand = params.expand.join(',');
}

const longTermRentals = {
  servicePath: 'long-term-rentals',
  requestTransforms: [dropCredentialsOnOpenPaths],
  messageOf,
};

export const vacationPublicApi = createServiceClient({
  servicePath: 'vacation',
  requestTransforms: [dropCredentialsOnOpenPaths, joinExpand],
});
export const membershipPublicApi = createServiceClient({ servicePath: 'membership/public', messageOf });
export const messagingPublicApi = createServiceClient({ servicePath: 'messaging/public', messageOf });
export const longTermRentalsPublicApi = createServiceClient(longTermRentals);
export const longTermRentalsOpenApi = createServiceClient(longTermRentals);
