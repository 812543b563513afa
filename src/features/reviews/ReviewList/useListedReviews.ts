import { useLayoutEffect, useState } from 'react';
import { shallowEqual, useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizePerson, type Person } from '@/core/member/normalizePerson';
import type { RootState } from '@/core/storeAccess';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';
import { MemberRelationSelectors, MemberRelationSlice } from '@/domain/network/store/MemberRelationSlice';
import { useFreshReviews } from '@/domain/reviews/components/useFreshReviews';
import { ReviewsSelectors, ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import type { RouteParams } from '@/navigation/RouteParams';

const { requestAdReviews, requestMemberReviews } = ReviewsSlice.actions;

const memberReviewList = (memberToId: string) => ({
  id: memberToId,
  memberToId,
  listOf: (state: RootState) => ReviewsSelectors.memberReviewList(state, { memberToId }),
  request: requestMemberReviews({ memberToId }),
  select: (state: RootState) => ({
    reviews: ReviewsSelectors.memberReviews(state, { memberToId }),
    status: ReviewsSelectors.requestMemberReviewsStatus(state, { memberToId }),
    qualities: ReviewsSelectors.memberQualities(state, { memberToId }),
    rating: undefined,
  }),
});

const adReviewList = (adId: string, adOwnerId: string) => ({
  id: adId,
  memberToId: adOwnerId,
  listOf: (state: RootState) => ReviewsSelectors.adReviewList(state, { adId }),
  request: requestAdReviews({ adId, adOwnerId }),
  select: (state: RootState) => ({
    reviews: ReviewsSelectors.adReviews(state, { adId }),
    status: ReviewsSelectors.requestAdReviewsStatus(state, { adId }),
    qualities: ReviewsSelectors.houseQualities(state, { adId }),
    rating: ReviewsSelectors.adRating(state, { adId }),
  }),
});

/** The reviews that the route names, loaded unless an earlier screen has done so. */
export function useListedReviews(params: RouteParams['LIST_REVIEWS_SCREEN']) {
  const dispatch = useDispatch();
  const { id, memberToId, listOf, request, select } =
    params.type === 'member' ? memberReviewList(params.memberId) : adReviewList(params.adId, params.adOwnerId);
  const list = useTypedSelector((state) => select(state), shallowEqual);
  const reload = () => void dispatch(request);

  const loadOnce = useEffectEvent(() => list.status !== 'RESOLVED' && reload());
  // Before anything is painted, or an earlier failure would flash.
  useLayoutEffect(() => void loadOnce(), [id]);
  useFreshReviews(listOf, reload);
  return { ...list, memberToId, reload };
}

/** Who received them. */
export function useRecipient(memberId: string) {
  const dispatch = useDispatch();
  const relation = useTypedSelector((state) => MemberRelationSelectors.relationWith(state, memberId));
  const [keptRecipient, keepRecipient] = useState<Person>();
  const recipient = keptRecipient?.id === memberId ? keptRecipient : undefined;
  const viewer = useTypedSelector(CurrentUserSelectors.currentUser);
  const relatedUser = relation?.memberRelation && normalizeMemberRelation(relation.memberRelation);
  // Nobody has a relation with themselves.
  const user = viewer?.uuid === memberId ? viewer : relatedUser;
  if (user && !recipient) keepRecipient(normalizePerson({ user }));

  const reload = () => void dispatch(MemberRelationSlice.actions.requestMemberRelation({ relatedMemberId: memberId }));
  const loadOnce = useEffectEvent(() => !user && reload());
  useLayoutEffect(() => void loadOnce(), [memberId]);
  return { recipient, hasFailed: !recipient && relation?.statusType !== 'PENDING', reload };
}
