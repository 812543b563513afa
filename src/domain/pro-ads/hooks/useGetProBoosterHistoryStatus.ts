/*
 * One ad's push-ups are requested in an effect, while the status is worked out from the record in
 * the store, so it changes once the answer arrives there.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { boostStatusOf, ProBoosterHistoryStatus } from '../model/boostRules';
import { ProBoosterPacksSelectors, ProBoosterPacksSlice } from '../store/ProBoosterPacksSlice';
import { useHasBoosters } from './useHasBoosters';

const { boostHistoryClassifiedRequest } = ProBoosterPacksSlice.actions;

/** Asks for an ad's push-ups, and tells whether it can be boosted now. */
export function useGetProBoosterHistoryStatus({ uuid, isPro }: { uuid?: string; isPro?: boolean } = {}) {
  const dispatch = useDispatch();
  // A missing `isPro` counts as false, and then nothing is requested.
  const isActive = useHasBoosters() && !!isPro;
  const record = useTypedSelector((state) => ProBoosterPacksSelectors.boostHistory(state, uuid));

  useEffect(() => {
    if (uuid && isActive) dispatch(boostHistoryClassifiedRequest({ classifiedUuids: [uuid] }));
  }, [dispatch, uuid, isActive]);

  // `BOOSTABLE` is also the answer when boosters are off or the member isn't a professional, so it
  // doesn't prove by itself that a boost can be offered.
  return isActive ? boostStatusOf(record) : ProBoosterHistoryStatus.BOOSTABLE;
}
