import { useTypedSelector } from '@/core/useTypedSelector';
import { currentProProfileSelector } from '../store/profile/profileProSelectors';

/** The signed-in member's professional profile: nothing for a member without one, and until it is loaded. */
export const useCurrentProProfile = () => useTypedSelector(currentProProfileSelector);
