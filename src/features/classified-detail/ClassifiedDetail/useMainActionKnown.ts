import { useDispatch } from 'react-redux';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { KnownActivityCategory } from '@/domain/classified/model/attributes/KnownActivityCategory';
import { isCategoryIn, JobArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { getUnitAdJobAmount } from '@/domain/classified/model/fields/hasPayment';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import {
  ClassifiedConversationSelectors,
  ClassifiedConversationSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { isPrivateHome } from '@/domain/classified-sections/components/privateHomes';
import { UserCategory } from '@/domain/members/model/UserCategory';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { useOwnOptionsKnown, useOwnProfileKnown } from '@/domain/pros/hooks/useOwnProfileKnown';
import { ProProfileOptionsSelectors } from '@/domain/pros/store/ProProfileOptionsSlice';
import { allKnown, useKnown, type Known } from '@/ui/hooks/useKnown';
import { useConversationWithAuthor } from './useConversationWithAuthor';

/** What a professional may publish with a credit of theirs, in place of a payment. */
export const isProJobOffer = ({ category, type, ownerType }: Partial<Classified>) =>
  isCategoryIn(JobArray, category) && type === ClassifiedsTypes.OFFERS_TYPE && ownerType === OwnerTypes.PRO;

export interface RecordStatuses {
  /** Of the older record: pending until it first comes. */
  status?: StatusType;
  /** Of the last request for the current record. */
  newStatus?: StatusType;
  /** Reads both again. */
  onRetry(): void;
}

/**
 * Whether the main action of the ad's page is decided. The ad may forbid what its card doesn't tell; nobody pays on the
 * word of an old record, nor for what a credit covers; and an agent pays for a first message about a private home.
 * When nobody can tell who is an agent, only professionals are kept waiting.
 */
export function useMainActionKnown({ status, newStatus = 'PENDING', onRetry: retry }: RecordStatuses): Known {
  const { classified = {}, newClassified: ad, isMyClassified } = useClassifiedContext();
  const isUnpaid = ad?.paymentStatus === ClassifiedPaymentStatus.PENDING;
  const takesCredit = isUnpaid && isProJobOffer(classified);
  const isFirstMessagePaid = !isUnpaid && !isMyClassified && isPrivateHome(ad);

  const isEnough = useTypedSelector((state) => getUnitAdJobAmount(ProProfileOptionsSelectors.items(state)) > 0);
  const credit = useOwnOptionsKnown({ isNeeded: takesCredit, isEnough });
  const profile = useOwnProfileKnown(isFirstMessagePaid);
  const conversation = useConversationKnown(isFirstMessagePaid);
  const isPro = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.category === UserCategory.PRO);

  if (!ad || status === 'PENDING') return { status: 'PENDING', retry };
  const known: Known = { status: newStatus === 'IDLE' ? 'PENDING' : newStatus, retry };
  if (isUnpaid) return takesCredit ? allKnown(known, credit) : known;
  const mayBeAgent = isPro || profile.status !== 'REJECTED';
  return isFirstMessagePaid && mayBeAgent ? allKnown(profile, conversation) : { status: 'RESOLVED', retry };
}

/** Whether the member has already written about the ad. It matters for agents alone. */
function useConversationKnown(isNeeded: boolean): Known {
  const dispatch = useDispatch();
  const { uuid: classifiedId, user } = useClassifiedContext().classified ?? {};
  const isAgent = useCurrentProProfile()?.activityCategory === KnownActivityCategory.REAL_ESTATE;
  const status = useTypedSelector((state) => ClassifiedConversationSelectors.statusType(state, classifiedId));
  const hasConversation = !!useConversationWithAuthor();
  const ownerId = user?.uuid;

  const ask = () => {
    if (!classifiedId || !ownerId) return;
    dispatch(ClassifiedConversationSlice.actions.requestClassifiedConversation({ classifiedId, ownerId }));
  };
  return useKnown({ isKnown: hasConversation || !isAgent || !ownerId || status === 'RESOLVED', status, ask }, isNeeded);
}
