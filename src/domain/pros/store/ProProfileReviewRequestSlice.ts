import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { NewReviewRequest } from '../model/ReviewRequest';

type Failure = { error?: Problem };

interface LastRequest extends Partial<Pick<NewReviewRequest, 'memberId' | 'vanity' | 'status'>> {
  proProfileId?: string;
  statusType: StatusType;
  /** Of the last failure, also after a later success: go by `statusType`. */
  error?: Failure;
}

const initialState: LastRequest = { statusType: 'IDLE' };
const { pending } = request<LastRequest>({ clearedBy: [] });
// The sheet may be open for another member by the time of the answer.
const { resolved, rejected } = requestAt(
  (state: LastRequest, { vanity }: Pick<NewReviewRequest, 'vanity'>) => (state.vanity === vanity ? [state] : []),
  { clearedBy: [] },
);

/** The last request for a review that the professional sent. */
export const ProProfileReviewRequestSlice = createSlice({
  name: 'ProProfileReviewRequest',
  initialState,
  reducers: {
    requestReview: pending((state, { memberId, vanity, status, profileId }: NewReviewRequest) => {
      Object.assign(state, { memberId, vanity, status, proProfileId: profileId });
    }),
    requestReviewSuccess: resolved(),
    requestReviewFailure: rejected(({ error }: Pick<NewReviewRequest, 'vanity'> & Failure) => ({ error })),
  },
  selectors: fieldsOf<LastRequest>()('statusType', 'error', 'memberId', 'proProfileId'),
});

export const proProfileReviewRequestSelector = ProProfileReviewRequestSlice.selectors;
