import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { User } from '@/core/member/User';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  proProfileReviewRequestListSelector,
  ProProfileReviewRequestListSlice,
} from '@/domain/pros/store/profile/ProProfileReviewRequestListSlice';

const { getReviewRequestListProProfile } = ProProfileReviewRequestListSlice.actions;

export interface RequestRow {
  user: User;
  /** Whatever became of that request. Unknown until the requests are loaded. */
  hasPendingReviewRequest?: boolean;
  /** Opens the sheet, unless the member has been asked. */
  onAsk(): void;
}

/** For a screen of members to ask: `rowPropsOf` is spread on each row, `askingSheet` on its `ProProfileAskingModal`. */
export function useReviewRequests(proProfileId: string) {
  const dispatch = useDispatch();
  const requests = useTypedSelector((state) =>
    proProfileReviewRequestListSelector.reviewRequestList(state, proProfileId),
  );
  const [chosenMember, setChosenMember] = useState<User>();
  const [isVisible, setIsVisible] = useState(false);

  const loadOnce = useEffectEvent(() => !requests && dispatch(getReviewRequestListProProfile({ proProfileId })));
  useEffect(() => void loadOnce(), [proProfileId]);

  function rowPropsOf(user: User): RequestRow {
    const hasPendingReviewRequest = requests?.some(({ memberId }) => memberId === user.uuid);
    function onAsk() {
      if (hasPendingReviewRequest) return;
      setChosenMember(user);
      setIsVisible(true);
    }
    return { user, hasPendingReviewRequest, onAsk };
  }

  return {
    rowPropsOf,
    askingSheet: { proProfileId, user: chosenMember, isVisible, onClose: () => setIsVisible(false) },
  };
}
