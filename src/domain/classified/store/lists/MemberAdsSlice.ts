import { createSlice } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { withPage } from '@/core/paging';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Classified } from '../../model/records/Classified';
import { followFavorites } from './followFavorites';

interface Entry {
  status?: StatusType;
  error?: string;
  ads?: Classified[];
  total?: number;
}
type MemberAds = Record<string, Entry>;
interface Key {
  memberId: string;
}

const initialState: MemberAds = {};
const { pending, resolved, rejected } = requestAt((state: MemberAds, { memberId }: Key) => [entryIn(state, memberId)], {
  status: 'status',
});

const ofMember =
  <Field extends keyof Entry>(field: Field) =>
  (state: MemberAds, { memberId }: Key): Entry[Field] | undefined =>
    state[memberId]?.[field];

/** A member's first ads and how many there are, by their id at the membership service. */
export const MemberAdsSlice = createSlice({
  name: 'MemberAds',
  initialState,
  reducers: {
    requestMemberAds: pending(),
    requestMemberAdsSuccess: resolved((entry, { ads, total }: Key & { ads: Classified[]; total: number }) => {
      entry.ads = withPage(undefined, ads, 1, 'uuid');
      entry.total = total;
    }),
    requestMemberAdsFailure: rejected(),
  },
  extraReducers: (builder) => followFavorites(builder, (members) => Object.values(members).map(({ ads }) => ads)),
  selectors: {
    requestMemberAdsStatus: ofMember('status'),
    requestMemberAdsError: ofMember('error'),
    memberAds: ofMember('ads'),
    totalMemberAds: ofMember('total'),
  },
});

export const MemberAdsSelectors = MemberAdsSlice.selectors;
