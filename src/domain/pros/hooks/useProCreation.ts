import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToProOnboardingScreen, navigateToProProfileEdition } from '@/navigation/destinations/professionals';
import { missingOwnProfileStatus } from '../store/profile/profileProSelectors';

/**
 * Where a professional profile is created. A member whose profiles failed to load may have one already: they go to
 * the whole form, which tells the failure and then edits what a retry brings.
 */
export function useProCreation(hasOnboarding: boolean | undefined) {
  const hasFailed = useTypedSelector(missingOwnProfileStatus) === 'REJECTED';
  return () => (hasOnboarding && !hasFailed ? navigateToProOnboardingScreen() : navigateToProProfileEdition());
}
