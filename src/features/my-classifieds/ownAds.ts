import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { USER_STATUS } from '@/domain/members/model/userStatus';
import { navigateToPendingMemberAction } from '@/navigation/destinations/authentication';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { TOUCH } from '@/tracking/TOUCH';

/** In a member's list an anonymous ad would give its author away: only they see it there. */
export const isListedFor = (viewerVanity: string | undefined, { isAnonymous, user }: Classified) =>
  !isAnonymous || (!!viewerVanity && user?.vanity === viewerVanity);

/** The props of the button that starts a new ad. A pending member is told why they can't yet. */
export function useCreateAdButton() {
  const dispatch = useDispatch();
  const status = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.status);
  const destination =
    status === USER_STATUS.PENDING ? navigateToPendingMemberAction : navigateToClassifiedSelectTypeScreenAction;
  return { label: TOUCH.CREATE_NEW_AD, onPress: () => dispatch(destination()) };
}
