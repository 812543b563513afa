import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
  type ClassifiedCreation,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { useIsInFrontNow } from '@/ui/focus/useIsInFront';
import { useForeground } from '@/ui/hooks/useForeground';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';
import { makeReadingsOld } from '../tasks/saving/readAgain';

const { getClassifiedRequest, readAgainRequest, resume } = ClassifiedCreationSlice.actions;

const storedUuid = () => ClassifiedCreationSelectors.item(storeAccess.getState()).uuid;

/** Keeps a flow's ad in the store, which holds one at a time, and up to date with what is changed elsewhere. */
export function useFlowAd(isClassifiedCreation: boolean, editedUuid?: string) {
  const dispatch = useDispatch();
  // A creation opens once its draft is in the store.
  const [uuid] = useState(() => (isClassifiedCreation ? storedUuid() : editedUuid));
  const loadAd = useCallback(() => void dispatch(getClassifiedRequest({ classified: { uuid } })), [dispatch, uuid]);

  // Until an edition has asked for its ad the store may hold an earlier one, into which cards would write.
  const [hasRequestedAd, setHasRequestedAd] = useState(isClassifiedCreation);
  const loadOnce = useEffectEvent(() => {
    if (hasRequestedAd) return;
    loadAd();
    setHasRequestedAd(true);
  });
  useLayoutEffect(() => loadOnce(), []);

  const readAgain = (after: Parameters<typeof readAgainRequest>[0]['after']) => {
    if (uuid) dispatch(readAgainRequest({ uuid, isClassifiedCreation, after }));
  };

  // A link or a notification may lead to another ad's flow, which takes this one's place in the store. It is put back as
  // it was left: loaded afresh, it would lose what isn't saved yet, and what giving the edition up puts back.
  const store = useStore<RootState>();
  const isInFront = useIsInFrontNow();
  const lastOwnState = useRef<ClassifiedCreation>(undefined);
  const rememberState = useEffectEvent(() => {
    const { ClassifiedCreation: state } = store.getState();
    // A payment is made over the flow, and settles what quitting goes back to.
    if (state.item?.uuid === uuid && (isInFront() || state.isPastDraft)) lastOwnState.current = state;
  });
  useEffect(() => {
    rememberState();
    return store.subscribe(() => rememberState());
  }, [store]);

  const wasCovered = useRef(false);
  useWhileFocus(
    () => {
      if (!wasCovered.current || !uuid) return;
      if (storedUuid() === uuid) return readAgain('another screen');
      if (!lastOwnState.current) return loadAd();
      dispatch(resume(lastOwnState.current));
      readAgain('another ad');
    },
    () => void (wasCovered.current = true),
  );

  // Also while another screen covers the flow: its ad is read when that one has gone, or before a save.
  useForeground(() => {
    makeReadingsOld();
    if (isInFront()) readAgain('an absence');
  });

  return { uuid, loadAd, hasRequestedAd };
}
