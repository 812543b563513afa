import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { MemberRelation } from '../model/MemberRelation';

interface StoredRelation {
  /** Stays while it is asked for again. */
  memberRelation?: MemberRelation;
  error?: string;
  statusType?: StatusType;
  /** The HTTP status of the last failure. */
  errorCode?: number;
}

type Relations = Record<string, StoredRelation>;
type RelationKey = { relatedMemberId: string };

const { pending, resolved } = requestAt((relations: Relations, { relatedMemberId }: RelationKey) => [
  entryIn(relations, relatedMemberId),
]);

/** What stands between the signed-in member and others, by the other's uuid: their screens may lie over one another. */
export const MemberRelationSlice = createSlice({
  name: 'MemberRelation',
  initialState: {} as Relations,
  reducers: {
    requestMemberRelation: pending(),
    memberRelationSuccess: resolved((entry, { memberRelation }: RelationKey & { memberRelation: MemberRelation }) => {
      entry.memberRelation = memberRelation;
    }),
    memberRelationFailure(relations, { payload }: PayloadAction<RelationKey & { error: string; errorCode?: number }>) {
      const { relatedMemberId, ...failure } = payload;
      Object.assign(entryIn(relations, relatedMemberId), { statusType: 'REJECTED' }, failure);
    },
  },
  selectors: { relationWith: findEntry<StoredRelation> },
});

export const MemberRelationSelectors = MemberRelationSlice.selectors;
