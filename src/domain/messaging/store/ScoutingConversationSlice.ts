import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface ScoutingConversation {
  statusType: StatusType;
  error?: Problem;
  conversationId?: string;
}

type ScoutingMessage = { classifiedId: string; body: string };
export type ScoutingAnswer = ScoutingMessage & { conversationId?: string };

declare module '@/services/catalogue/Answers' {
  interface Answers {
    createScoutingConversation: ScoutingAnswer;
  }
}

const initialState: ScoutingConversation = { statusType: 'IDLE' };

const { pending, resolved, rejected } = request<ScoutingConversation>();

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
  selectors: { ...fieldsOf<ScoutingConversation>()('conversationId', 'error'), status: (state) => state.statusType },
});

export const ScoutingConversationSelectors = ScoutingConversationSlice.selectors;
