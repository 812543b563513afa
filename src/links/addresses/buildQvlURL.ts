import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { storeAccess } from '@/core/storeAccess';

/** A path on the web site of the environment in use. */
export const buildQvlURL = (path = '') =>
  `${DevConfigSelectors.platformUrl(storeAccess.getState()).replace(/\/$/, '')}/${path.replace(/^\//, '')}`;
