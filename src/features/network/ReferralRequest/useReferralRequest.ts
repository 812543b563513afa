import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import type { User } from '@/core/member/User';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { UserProfileSelectors, UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { ReferralRequestSlice } from '@/domain/network/store/ReferralRequestSlice';
import { NavigationActions } from '@/navigation/actions';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useLeave } from '@/ui/hooks/useLeave';
import { trackMotivatedRequest } from '../onboarding/trackMotivatedRequest';
import { t } from './texts';

const { requestReferralRequest, requestSuccess } = ReferralRequestSlice.actions;

/** Sends a motivation to this member, whose id may have to be looked up first, and closes the screen once it has arrived. */
export function useReferralRequest(user: Partial<User>) {
  const dispatch = useDispatch();
  const leave = useLeave();
  const { vanity = '' } = user;
  const profile = useTypedSelector((state) => UserProfileSelectors.user(state, vanity));
  const uuid = user.uuid || profile?.item?.uuid;

  function lookUp() {
    if (!user.uuid) dispatch(UserProfileSlice.actions.requestUserProfile({ vanity }));
  }
  useDidFocus(lookUp);

  // The request of an earlier visit, to someone else, may still end.
  useActionObserver(requestSuccess, ({ payload }) => {
    if (payload.requestedTo !== uuid) return;
    leave(NavigationActions.back());
    const text = t('success', { name: user.fullName });
    dispatch(ToastSlice.actions.pushValidation({ message: { text }, toastDelay: 1000 }));
  });

  function send(motivation: string) {
    if (!uuid) return;
    trackMotivatedRequest('not_yet_request_motivated_sent', user);
    dispatch(requestReferralRequest({ motivation, vanity, requestedTo: uuid }));
  }

  return { send, recipient: uuid, lookUp, lookUpFailure: uuid ? undefined : profile?.statusText };
}
