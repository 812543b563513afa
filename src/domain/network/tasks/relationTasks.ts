import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { isWithMember } from '../model/MemberRelation';
import { normalizeMemberRelationList } from '../model/RelationMember';
import { MemberRelationSlice } from '../store/MemberRelationSlice';
import { SearchMemberRelationsSlice } from '../store/SearchMemberRelationsSlice';
import { askList } from './askList';

const { requestMemberRelation, memberRelationSuccess, memberRelationFailure } = MemberRelationSlice.actions;
const search = SearchMemberRelationsSlice.actions;

export function* getMemberRelation(platform: PlatformClient, { payload }: ReturnType<typeof requestMemberRelation>) {
  const { relatedMemberId } = payload;
  const memberId = (yield* select(CurrentUserSelectors.userUuid)) ?? '';
  const failure = (problem?: Problem, errorCode?: number) =>
    memberRelationFailure({ relatedMemberId, error: failureText(problem, 'detail'), errorCode });

  yield* ask(() => platform.getMemberRelation({ memberId, relatedMemberId }), {
    success: (relation) =>
      relation.relatedMember ? memberRelationSuccess({ relatedMemberId, memberRelation: relation }) : failure(),
    failure,
  });
}

export function* searchMemberRelations(platform: PlatformClient, { payload }: ReturnType<typeof search.request>) {
  yield* askList(() => platform.searchMemberRelations(payload), {
    success: (found) => search.requestSuccess(normalizeMemberRelationList(found.filter(isWithMember))),
    failure: search.requestFailure,
  });
}
