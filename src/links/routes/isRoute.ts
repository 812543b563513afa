import { getRouteUrlParam } from './getRouteUrlParam';
import type { WebRouteId } from './WebRouteId';

/** It goes by the path alone: ask `isQuorvelUrl` too before trusting the page. */
export const isRoute = (id: WebRouteId, address: string | undefined) => getRouteUrlParam(id, address) !== undefined;
