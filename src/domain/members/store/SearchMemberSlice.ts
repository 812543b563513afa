import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { User } from '@/core/member/User';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import { normalizeUserList, type PlatformMember } from '../model/normalizeUser';

const initialState = {
  hasNoMemberFound: false,
  members: [] as User[],
  nbResults: 0,
  statusText: '',
  statusType: 'IDLE' as StatusType,
};
type SearchMember = typeof initialState;

const { pending, resolved, rejected, isPending } = request<SearchMember>({
  error: 'statusText',
  none: '',
  clearedBy: ['RESOLVED'],
});

/** One search of the directory. What it found stays until a later one succeeds. */
export const SearchMemberSlice = createSlice({
  name: 'SearchMember',
  initialState,
  reducers: {
    request: pending<{ terms: string }>(),
    requestSuccess: resolved((state, found: PlatformMember[]) => {
      state.members = normalizeUserList(found);
      state.nbResults = found.length;
      state.hasNoMemberFound = !found.length;
    }),
    requestFailure: rejected((text: string) => text),
    updateUserSponseeStatus({ members }, { payload }: PayloadAction<string>) {
      const member = members.find(({ vanity }) => vanity === payload);
      if (member) member.isMySponsee = true;
    },
  },
  selectors: {
    ...fieldsOf<SearchMember>()('hasNoMemberFound', 'members', 'nbResults', 'statusText', 'statusType'),
    isFetching: isPending,
  },
});

export const SearchMemberSelectors = SearchMemberSlice.selectors;
