import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { NewReviewRequest } from '../model/ReviewRequest';

type Failure = { error?: Problem };
type MemberKey = Pick<NewReviewRequest, 'vanity'>;

interface LastRequest extends Partial<Pick<NewReviewRequest, 'memberId' | 'vanity' | 'status'>> {
  proProfileId?: string;
  statusType: StatusType;
  /** The vanity of the member who was asked. The sheet may be open for another one by the time of the answer. */
  askedFor?: string;
  /** Of the last failure, also after a later success: go by `statusType`. */
  error?: Failure;
}

const initialState: LastRequest = { statusType: 'IDLE' };
const { pending, resolved, rejected, statusFor } = request<LastRequest, MemberKey>({
  clearedBy: [],
  ownerOf: ({ vanity }) => vanity,
});

/** The last request for a review that the professional sent. */
export const ProProfileReviewRequestSlice = createSlice({
  name: 'ProProfileReviewRequest',
  initialState,
  reducers: {
    requestReview: pending((state, { memberId, vanity, status, profileId }: NewReviewRequest) => {
      Object.assign(state, { memberId, vanity, status, proProfileId: profileId });
    }),
    requestReviewSuccess: resolved(),
    requestReviewFailure: rejected(({ error }: MemberKey & Failure) => ({ error })),
  },
  selectors: { ...fieldsOf<LastRequest>()('statusType', 'error', 'memberId', 'proProfileId'), statusFor },
});

export const proProfileReviewRequestSelector = ProProfileReviewRequestSlice.selectors;
