import { select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { platformFailure } from '@/domain/members/tasks/failures';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeMemberRelationList } from '../model/RelationMember';
import { MemberRelationSlice } from '../store/MemberRelationSlice';
import { SearchMemberRelationsSlice } from '../store/SearchMemberRelationsSlice';
import { askList } from './askList';

const { requestMemberRelation, memberRelationSuccess, memberRelationFailure } = MemberRelationSlice.actions;
const search = SearchMemberRelationsSlice.actions;

export function* getMemberRelation(platform: PlatformClient, { payload }: ReturnType<typeof requestMemberRelation>) {
  const memberId = (yield* select(CurrentUserSelectors.userUuid)) ?? '';
  const failure = (problem?: Problem, errorCode?: number) =>
    memberRelationFailure({ message: failureText(problem, 'detail'), errorCode });

  yield* ask(() => platform.getMemberRelation({ memberId, relatedMemberId: payload }), {
    success: (relation) => (relation.relatedMember ? memberRelationSuccess(relation) : failure()),
    failure,
    thrown: ({ message }) => failure({ message }),
  });
}

export function* searchMemberRelations(platform: PlatformClient, { payload }: ReturnType<typeof search.request>) {
  yield* askList(
    () => platform.searchMemberRelations(payload),
    (found) => search.requestSuccess(normalizeMemberRelationList(found)),
    platformFailure(search.requestFailure),
  );
}
