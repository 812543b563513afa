import { createHttpClient } from '../http/createHttpClient';
import { reportFailure } from '../http/reportFailure';
import { serviceDefaults } from '../http/serviceDefaults';
import { prepareRequest } from './prepareRequest';
import { translateFailure } from './translateFailure';
import { watchRequest } from './watchRequest';

/** The HTTP client of the platform API. Endpoints use it; workers only see `PlatformClient`. */
export const api = createHttpClient(serviceDefaults, {
  isOurs: true,
  // The watchdog comes first: it counts the query as the caller gave it.
  requestTransforms: [({ url, params }) => void (url && watchRequest(url, params)), prepareRequest],
  responseTransforms: [translateFailure],
  monitors: [reportFailure],
});
