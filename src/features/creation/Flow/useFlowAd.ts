import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { storeAccess, type RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
  type ClassifiedCreation,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { useAskIfInFront } from '@/ui/focus/useIsInFront';
import { onForeground } from '@/ui/hooks/onForeground';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { useWhileFocus } from '@/ui/hooks/useWhileFocus';

const { getClassifiedRequest, readAgainRequest, resume } = ClassifiedCreationSlice.actions;

const heldUuid = () => ClassifiedCreationSelectors.item(storeAccess.getState()).uuid;

/** Keeps a flow's ad in the store, which holds one at a time, and up to date with what is changed elsewhere. */
export function useFlowAd(isClassifiedCreation: boolean, editedUuid?: string) {
  const dispatch = useDispatch();
  // A creation opens once its draft is in the store.
  const [uuid] = useState(() => (isClassifiedCreation ? heldUuid() : editedUuid));
  const loadAd = useCallback(() => void dispatch(getClassifiedRequest({ classified: { uuid } })), [dispatch, uuid]);

  // Until an edition has asked for its ad the store may hold an earlier one, into which cards would write.
  const [hasAsked, setHasAsked] = useState(isClassifiedCreation);
  const load = useEffectEvent(() => {
    if (hasAsked) return;
    loadAd();
    setHasAsked(true);
  });
  useLayoutEffect(() => load(), []);

  const readAgain = (after: Parameters<typeof readAgainRequest>[0]['after']) => {
    if (uuid) dispatch(readAgainRequest({ uuid, isClassifiedCreation, after }));
  };

  // A link or a notification may lead to another ad's flow, which takes this one's place in the store. It is put back as
  // it was left: loaded afresh, it would lose what isn't saved yet, and what giving the edition up puts back.
  const store = useStore<RootState>();
  const isInFront = useAskIfInFront();
  const own = useRef<ClassifiedCreation>(undefined);
  const remember = useEffectEvent(() => {
    const { ClassifiedCreation: state } = store.getState();
    if (state.item?.uuid === uuid && isInFront()) own.current = state;
  });
  useEffect(() => {
    remember();
    return store.subscribe(() => remember());
  }, [store]);

  const wasCovered = useRef(false);
  useWhileFocus(
    () => {
      if (!wasCovered.current || !uuid) return;
      if (heldUuid() === uuid) return readAgain('another screen');
      if (!own.current) return loadAd();
      dispatch(resume(own.current));
      readAgain('another ad');
    },
    () => void (wasCovered.current = true),
  );
  useSubscriptionWhileFocus(onForeground, () => readAgain('an absence'));

  return { uuid, loadAd, hasAsked };
}
