import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request, requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface ScoutingConversation {
  statusType: StatusType;
  error?: Problem;
  conversationId?: string;
  classifiedId?: string;
}

type ScoutingMessage = { classifiedId: string; body: string };
export type ScoutingAnswer = ScoutingMessage & { conversationId?: string };

declare module '@/services/catalogue/Answers' {
  interface Answers {
    createScoutingConversation: ScoutingAnswer;
  }
}

const initialState: ScoutingConversation = { statusType: 'IDLE' };

const { pending } = request<ScoutingConversation>();
// A message outlives its screen: that of another ad must not take the late answer for its own.
const { resolved, rejected } = requestAt(
  (state: ScoutingConversation, { classifiedId }: Pick<ScoutingMessage, 'classifiedId'>) =>
    state.classifiedId === classifiedId ? [state] : [],
);

/** A real-estate professional's first message to the owner of an ad. */
export const ScoutingConversationSlice = createSlice({
  name: 'ScoutingConversation',
  initialState,
  reducers: {
    createScoutingConversationRequest: pending((state, { classifiedId }: ScoutingMessage) => {
      state.classifiedId = classifiedId;
    }),
    createScoutingConversationSuccess: resolved((state, { conversationId }: ScoutingAnswer) => {
      state.conversationId = conversationId;
    }),
    createScoutingConversationFailure: rejected(),
    reset: () => initialState,
  },
  selectors: {
    ...fieldsOf<ScoutingConversation>()('conversationId', 'error'),
    status: (state, classifiedId?: string) => (state.classifiedId === classifiedId ? state.statusType : 'IDLE'),
  },
});

export const ScoutingConversationSelectors = ScoutingConversationSlice.selectors;
