import { feature } from '@/core/feature';

export const prosFeature = feature({
  screens: {
    JOB_LIST_SCREEN: () => import('@/domain/pros/components/jobs/JobListModal'),
  },
});
