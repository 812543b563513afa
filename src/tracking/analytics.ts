import { Analytics } from './AnalyticsClient';

/** The one analytics client. Screens and workers go through `trackQvlEvent`. */
export const analytics = new Analytics();
