import { createHttpClient } from '../http/createHttpClient';
import { nameLostConnection } from '../microservices/createServiceClient';

/** For the whole addresses at which a service takes a file. They may be anyone's, so it carries no session. */
export const bareApi = createHttpClient({}, { responseTransforms: [nameLostConnection] });

export type BareClient = typeof bareApi;
