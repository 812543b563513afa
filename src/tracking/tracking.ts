import { init } from './init';
import { trackAPIFailure } from './trackAPIFailure';
import { trackContent } from './trackContent';
import { trackErrorLog } from './trackErrorLog';
import { trackScreen } from './trackScreen';
import { trackUserInteraction } from './trackUserInteraction';

/** The facade as one object, for callers that want to be handed it. */
export const tracking = { init, trackAPIFailure, trackScreen, trackContent, trackUserInteraction, trackErrorLog };
