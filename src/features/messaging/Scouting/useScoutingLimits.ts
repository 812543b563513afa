import { useCallback, useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  ClassifiedUsedOptionsSelectors,
  ClassifiedUsedOptionsSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { ProProfileOptionsTypes } from '@/domain/members/model/pro/ProProfileOptions';
import { ProProfileOptionsSelectors, ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';

const MAX_CONTACTS_BY_AD = 3;

const { RESOLVED, REJECTED, PENDING } = StatusType;
const isScouting = ({ type }: { type: string }) => type === ProProfileOptionsTypes.SCOUT;

/** The professional's credit and the ad's contacts. Each is asked for as soon as its id is known. */
export function useScoutingLimits(proProfileId: string | undefined, slug: string, uuid: string | undefined) {
  const dispatch = useDispatch();
  const options = useTypedSelector(ProProfileOptionsSelectors.items);
  const optionsStatus = useTypedSelector(ProProfileOptionsSelectors.status);
  const usedOptions = useTypedSelector((state) => ClassifiedUsedOptionsSelectors.items(state, slug));
  const usedStatus = useTypedSelector((state) => ClassifiedUsedOptionsSelectors.statusType(state, slug));

  const askForCredit = useCallback(() => {
    if (proProfileId) dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }));
  }, [dispatch, proProfileId]);
  useLayoutEffect(askForCredit, [askForCredit]);
  useLayoutEffect(() => {
    if (uuid) dispatch(ClassifiedUsedOptionsSlice.actions.classifiedUsedOptionsRequest({ slug, uuid }));
  }, [dispatch, slug, uuid]);

  const credit = options?.items?.find(isScouting)?.total ?? 0;
  const isAdFull = (usedOptions?.items.filter(isScouting).length ?? 0) >= MAX_CONTACTS_BY_AD;
  const isCreditKnown = optionsStatus === RESOLVED;
  // A full ad comes first: more credit wouldn't help. So the credit waits for the ad's answer.
  const isSettled = usedStatus === RESOLVED ? isAdFull || isCreditKnown : usedStatus === REJECTED && isCreditKnown;

  const hasCreditFailed = optionsStatus === REJECTED && !options;
  return {
    credit,
    isAdFull,
    /** Until it comes, "none left" would be a guess. */
    isCreditAwaited: !!proProfileId && !options && !hasCreditFailed,
    canSend: credit > 0 && !isAdFull && (usedStatus === RESOLVED || usedStatus === REJECTED),
    /** "RESOLVED" once it is known which limit, if any, stands in the way. */
    status: isSettled ? RESOLVED : PENDING,
    hasCreditFailed,
    askForCredit,
  };
}
