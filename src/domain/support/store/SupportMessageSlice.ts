import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { SupportMessageTopic } from '../model/SupportMessageTopics';

interface SupportMessage {
  statusType: StatusType;
  error?: string;
  /** The form that waits for its result. */
  formId?: string;
}

type OfForm = { formId: string };

interface Sending extends OfForm {
  topic: SupportMessageTopic;
  message: string;
  conversation?: { id: string };
  classifiedId?: string;
  /** Makes it the report of a review. */
  reviewId?: string;
}

const initialState: SupportMessage = { statusType: 'IDLE' };
const { pending, isPending } = request<SupportMessage>();
// A sending outlives the form that made it: the next form must not take that result for its own.
const { resolved, rejected } = requestAt((state: SupportMessage, { formId }: OfForm) =>
  state.formId === formId ? [state] : [],
);

/** The message that is on its way to the moderators. */
export const SupportMessageSlice = createSlice({
  name: 'SupportMessage',
  initialState,
  reducers: {
    request: pending((state, { formId }: Sending) => {
      state.formId = formId;
    }),
    success: resolved(),
    failure: rejected(),
    clear: () => initialState,
  },
  selectors: { ...fieldsOf<SupportMessage>()('error', 'statusType'), isFetching: isPending },
});

export const SupportMessageSelectors = SupportMessageSlice.selectors;
