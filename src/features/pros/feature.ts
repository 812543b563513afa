import { feature } from '@/core/feature';

export const prosFeature = feature({
  screens: {
    JOB_LIST_SCREEN: () => import('@/domain/pros/components/jobs/JobListModal'),
    PRO_PROFILE_EDITION: () => import('./ProProfileEdition/ProProfileEditionScreen'),
    PRO_CREATION_INFORMATION_SCREEN: () => import('./ProOnboarding/ProOnboardingInformationScreen'),
    PRO_CREATION_LOCATION_SCREEN: () => import('./ProOnboarding/ProOnboardingLocationScreen'),
  },
  hosts: { PRO_CREATION_SCREEN: () => import('./ProOnboarding/ProOnboardingScreen') },
});
