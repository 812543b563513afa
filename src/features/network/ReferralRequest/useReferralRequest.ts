import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { ReferralRequestSelectors, ReferralRequestSlice } from '@/domain/network/store/ReferralRequestSlice';
import { NavigationActions } from '@/navigation/actions';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { trackMotivatedRequest } from '../onboarding/trackMotivatedRequest';
import { useLeave } from '@/ui/hooks/useLeave';
import { t } from './texts';

const { clear, requestReferralRequest } = ReferralRequestSlice.actions;

/** Sends a motivation to this member, whose id may have to be looked up first, and closes the screen once it has arrived. */
export function useReferralRequest(user: Partial<User>) {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { vanity = '' } = user;
  const profile = useTypedSelector((state) => UserProfileSelectors.user(state, vanity));
  const uuid = user.uuid || profile?.item?.uuid;
  // The request of an earlier visit, to someone else, may still end.
  const hasSent = useRef(false);

  function lookUp() {
    if (!user.uuid) dispatch(UserProfileSlice.actions.requestUserProfile({ vanity }));
  }
  useWhileFocus(lookUp, () => dispatch(clear()));

  useOutcome(useTypedSelector(ReferralRequestSelectors.statusType), {
    resolved() {
      if (!hasSent.current) return;
      leave(NavigationActions.back());
      const text = t('success', { name: user.fullName });
      dispatch(ToastSlice.actions.pushValidation({ message: { text }, toastDelay: 1000 }));
    },
  });

  function send(motivation: string) {
    if (!uuid) return;
    hasSent.current = true;
    trackMotivatedRequest('not_yet_request_motivated_sent', user);
    dispatch(requestReferralRequest({ motivation, vanity, uuid }));
  }

  return { send, hasRecipient: !!uuid, lookUp, lookUpFailure: uuid ? undefined : profile?.statusText };
}
