import { generalEndpoints } from './generalEndpoints';

const platformClient = { ...generalEndpoints };

/** Every operation of the platform API, as workers are handed it. */
export type PlatformClient = typeof platformClient;

/** Always the same client: it has no address of its own, since each request reads the environment in use. */
export const create = () => platformClient;
