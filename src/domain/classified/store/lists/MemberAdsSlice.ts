import { createSlice } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { withPage } from '@/core/paging';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Classified } from '../../model/records/Classified';
import { followFavorites } from './followFavorites';

interface MemberEntry {
  status?: StatusType;
  error?: string;
  ads?: Classified[];
  total?: number;
}
type MemberAds = Record<string, MemberEntry>;
interface MemberKey {
  memberId: string;
}

const initialState: MemberAds = {};
const { pending, resolved, rejected } = requestAt(
  (state: MemberAds, { memberId }: MemberKey) => [entryIn(state, memberId)],
  {
    status: 'status',
  },
);

const memberField =
  <Field extends keyof MemberEntry>(field: Field) =>
  (state: MemberAds, { memberId }: MemberKey): MemberEntry[Field] | undefined =>
    state[memberId]?.[field];

/** A member's first ads and how many there are, by their id at the membership service. */
export const MemberAdsSlice = createSlice({
  name: 'MemberAds',
  initialState,
  reducers: {
    requestMemberAds: pending(),
    requestMemberAdsSuccess: resolved((entry, { ads, total }: MemberKey & { ads: Classified[]; total: number }) => {
      entry.ads = withPage(undefined, ads, 1, 'uuid');
      entry.total = total;
    }),
    requestMemberAdsFailure: rejected(),
  },
  extraReducers: (builder) => followFavorites(builder, (members) => Object.values(members).map(({ ads }) => ads)),
  selectors: {
    requestMemberAdsStatus: memberField('status'),
    requestMemberAdsError: memberField('error'),
    memberAds: memberField('ads'),
    totalMemberAds: memberField('total'),
  },
});

export const MemberAdsSelectors = MemberAdsSlice.selectors;
