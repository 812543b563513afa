/*
 * Builds the initial state, reducers and selectors of a member search, for `createSlice` to
 * complete with a name. A request carries the terms without storing them, and its success replaces
 * the previous results as a whole.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

/** A slice of one search of the directory, but for its name. What it found stays until a later one succeeds. */
export function memberSearch<Found, Member extends { vanity: string; isMySponsee: boolean }>(
  toMembers: (found: Found[]) => Member[],
) {
  // `hasNoMemberFound` starts false, which tells "not searched yet" from a search that found
  // nobody, although both have 0 results.
  const initialState = {
    hasNoMemberFound: false,
    members: [] as Member[],
    nbResults: 0,
    statusText: '',
    statusType: 'IDLE' as StatusType,
  };
  type Search = typeof initialState;

  const { pending, resolved, rejected, isPending } = request<Search>({
    error: 'statusText',
    none: '',
    clearedBy: ['RESOLVED'],
  });

  return {
    initialState,
    reducers: {
      request: pending<{ terms: string; memberId?: string }>(),
      requestSuccess: resolved((state, found: Found[]) => {
        state.members = toMembers(found);
        // Counts what the service found, whatever number of members `toMembers` makes of it.
        state.nbResults = found.length;
        state.hasNoMemberFound = !found.length;
      }),
      requestFailure: rejected((text: string) => text),
      updateUserSponseeStatus({ members }: Search, { payload }: PayloadAction<string>) {
        // The payload is a vanity. A member who isn't among the results is passed over.
        const member = members.find(({ vanity }) => vanity === payload);
        if (member) member.isMySponsee = true;
      },
    },
    selectors: {
      ...fieldsOf<Search>()('hasNoMemberFound', 'members', 'nbResults', 'statusText', 'statusType'),
      isFetching: isPending,
    },
  };
}
