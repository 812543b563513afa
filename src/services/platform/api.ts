import { createHttpClient } from '../http/createHttpClient';
import { reportFailure } from '../http/reportFailure';
import { prepareRequest } from './prepareRequest';
import { translateFailure } from './translateFailure';
import { watchRequest } from './watchRequest';

/** The HTTP client of the platform API. Endpoints use it; workers only see `PlatformClient`. */
export const api = createHttpClient(
  { timeout: 30_000, headers: { 'Cache-Control': 'no-cache' } },
  {
    // The watchdog comes first: it counts the query as the caller gave it.
    requestTransforms: [({ url, params }) => void (url && watchRequest(url, params)), prepareRequest],
    responseTransforms: [translateFailure],
    monitors: [reportFailure],
  },
);
