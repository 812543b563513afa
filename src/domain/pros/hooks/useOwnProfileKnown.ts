import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { allKnown, useKnown, type Known } from '@/ui/hooks/useKnown';
import { currentProProfileSelector, missingOwnProfileStatus } from '../store/profile/profileProSelectors';
import { ProProfileOptionsSelectors, ProProfileOptionsSlice } from '../store/ProProfileOptionsSlice';
import { proProfileSlice } from '../store/proProfileSlice';

/** For a screen that decides by the member's own professional profile: whether they have one, and which. */
export function useOwnProfileKnown(isNeeded = true): Known {
  const dispatch = useDispatch();
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid);
  const status = useTypedSelector(missingOwnProfileStatus);
  const ask = () => memberId && dispatch(proProfileSlice.actions.requestProProfileList({ memberId }));
  return useKnown({ isKnown: !status || !memberId, status, ask }, isNeeded);
}

/**
 * The same for what is left of the options that they have paid for: known too when they have no profile. Say with
 * `isEnough` whether the stock at hand allows what they want: nobody is sent to buy on the word of an old one.
 */
export function useOwnOptionsKnown({ isNeeded = true, isEnough = true } = {}): Known {
  const dispatch = useDispatch();
  const profile = useOwnProfileKnown(isNeeded);
  const proProfileId = useTypedSelector((state) => currentProProfileSelector(state)?.id);
  const status = useTypedSelector(ProProfileOptionsSelectors.status);
  const hasStock = useTypedSelector((state) => !!ProProfileOptionsSelectors.items(state));
  const isKnown = !proProfileId || status === 'RESOLVED' || (hasStock && isEnough);
  const ask = () =>
    proProfileId && dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }));
  const options = useKnown({ isKnown, status, ask }, isNeeded && !!proProfileId);
  return allKnown(profile, options);
}
