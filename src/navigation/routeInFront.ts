import { navigationRef } from './navigationRef';

/** For a worker whose answer comes late: the member may have gone elsewhere. Nothing before the navigator's mount. */
export const routeInFront = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);
