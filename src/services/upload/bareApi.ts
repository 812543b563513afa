import { createHttpClient } from '../http/createHttpClient';

/** For the whole addresses at which a service takes a file. They may be anyone's, so it carries no session. */
export const bareApi = createHttpClient({}, {});

export type BareClient = typeof bareApi;
