import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors as selectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';

const { createClassifiedRequest, resetViolations, reset } = ClassifiedCreationSlice.actions;

/** The draft with which an ad begins. Closing the screen before it has come gives it up. */
export function useDraftRequest() {
  const dispatch = useDispatch();
  // An ad that is held belongs to a flow under this screen, and so do its status and its refusals.
  const hasNoAd = useTypedSelector((state) => !selectors.item(state).uuid);
  const isPending = useTypedSelector((state) => selectors.statusType(state) === 'PENDING');
  const refusedTitle = useTypedSelector((state) => selectors.violations(state)?.title);
  const hasRequestedDraft = useRef(false);

  useEffect(() => {
    if (!hasNoAd) hasRequestedDraft.current = false;
  }, [hasNoAd]);
  useEffect(
    () => () => {
      if (hasRequestedDraft.current && !selectors.item(storeAccess.getState()).uuid) dispatch(reset());
    },
    [dispatch],
  );

  return {
    isCreating: hasNoAd && isPending,
    titleError: hasNoAd ? refusedTitle : undefined,
    forgetTitleError: () => refusedTitle && dispatch(resetViolations(['title'])),
    create(classified: NewClassified) {
      hasRequestedDraft.current = true;
      dispatch(createClassifiedRequest({ classified }));
      // Later steps offer the address and the phone number of the profile.
      dispatch(OwnRecordSlice.actions.refreshOwnRecord());
    },
  };
}
