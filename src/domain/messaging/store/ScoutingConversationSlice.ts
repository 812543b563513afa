import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface ScoutingConversation {
  statusType: StatusType;
  error?: Problem;
  conversationId?: string;
  /** The ad. */
  askedFor?: string;
}

type ScoutingMessage = { classifiedId: string; body: string };
export type ScoutingAnswer = ScoutingMessage & { conversationId?: string };

declare module '@/services/catalogue/Answers' {
  interface Answers {
    createScoutingConversation: ScoutingAnswer;
  }
}

const initialState: ScoutingConversation = { statusType: 'IDLE' };

// A message outlives its screen: that of another ad must not take the late answer for its own.
const { pending, resolved, rejected, isPendingFor, statusFor } = request<
  ScoutingConversation,
  Pick<ScoutingMessage, 'classifiedId'>
>({ ownerOf: ({ classifiedId }) => classifiedId });

/** A real-estate professional's first message to the owner of an ad. */
export const ScoutingConversationSlice = createSlice({
  name: 'ScoutingConversation',
  initialState,
  reducers: {
    createScoutingConversationRequest: pending<ScoutingMessage>(),
    createScoutingConversationSuccess: resolved((state, { conversationId }: ScoutingAnswer) => {
      state.conversationId = conversationId;
    }),
    createScoutingConversationFailure: rejected(),
    reset: () => initialState,
  },
  selectors: {
    ...fieldsOf<ScoutingConversation>()('conversationId', 'error'),
    isSending: isPendingFor,
    /** After a failure that is no refusal: the answer alone may have been lost. */
    mayHaveArrived: (state, ad?: string) => statusFor(state, ad) === 'REJECTED' && !state.error?.violations,
  },
});

export const ScoutingConversationSelectors = ScoutingConversationSlice.selectors;
