import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

type ScoutingMessage = { classifiedId: string; body: string };
export type ScoutingAnswer = ScoutingMessage & { conversationId?: string };

declare module '@/services/catalogue/Answers' {
  interface Answers {
    createScoutingConversation: ScoutingAnswer;
  }
}

/** By ad: a message outlives its screen, and one about another may leave meanwhile. */
type ScoutingConversations = Record<string, { statusType: StatusType; error?: Problem }>;

const { pending, resolved, rejected, isPending } = requestAt(
  (state: ScoutingConversations, { classifiedId }: Pick<ScoutingMessage, 'classifiedId'>) => [
    entryIn(state, classifiedId),
  ],
);

/** A real-estate professional's first message to the owner of an ad. */
export const ScoutingConversationSlice = createSlice({
  name: 'ScoutingConversation',
  initialState: {} as ScoutingConversations,
  reducers: {
    createScoutingConversationRequest: pending<ScoutingMessage>(),
    createScoutingConversationSuccess: resolved<ScoutingAnswer>(),
    createScoutingConversationFailure: rejected(),
  },
  selectors: {
    isSending: (state, ad?: string) => isPending(findEntry(state, ad)),
    /** After a failure that is no refusal: the answer alone may have been lost. */
    mayHaveArrived(state, ad?: string) {
      const { statusType, error } = findEntry(state, ad) ?? {};
      return statusType === 'REJECTED' && !error?.violations;
    },
  },
});

export const ScoutingConversationSelectors = ScoutingConversationSlice.selectors;
