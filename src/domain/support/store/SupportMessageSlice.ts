import { createSlice } from '@reduxjs/toolkit';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { SupportMessageTopic } from '../model/SupportMessageTopics';

interface SupportMessage {
  statusType: StatusType;
  error?: string;
  /** The form that waits for its result. */
  askedFor?: string;
}

type FormKey = { formId: string };

interface SupportRequest extends FormKey {
  topic: SupportMessageTopic;
  message: string;
  conversation?: { id: string };
  classifiedId?: string;
  /** Makes it the report of a review. */
  reviewId?: string;
}

const initialState: SupportMessage = { statusType: 'IDLE' };
// A sending outlives the form that made it: the next form must not take that result for its own.
const { pending, resolved, rejected, statusFor } = request<SupportMessage, FormKey>({
  ownerOf: ({ formId }) => formId,
});

/** The message that is on its way to the moderators. */
export const SupportMessageSlice = createSlice({
  name: 'SupportMessage',
  initialState,
  reducers: {
    request: pending<SupportRequest>(),
    success: resolved(),
    failure: rejected(),
  },
  selectors: { statusFor },
});

export const SupportMessageSelectors = SupportMessageSlice.selectors;
