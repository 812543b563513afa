import { feature } from '@/core/feature';

export const classifiedDetailFeature = feature({
  screens: { CLASSIFIED_DETAIL: () => import('./ClassifiedDetail/ClassifiedDetailScreen') },
});
