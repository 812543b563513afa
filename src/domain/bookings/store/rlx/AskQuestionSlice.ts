import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { findEntry } from '@/core/entryIn';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { Period } from '@/ui/calendar/Period';
import type { Question, QuestionTopic } from '../../model/rental/Question';

interface AskQuestion {
  byId: Record<string, Question>;
  /** Of the last question sent, and the ad that it is about. */
  status: StatusType;
  askedAbout?: string;
  /** It follows one that failed, of which the answer alone may have been lost. */
  isRetry?: boolean;
  /** Of the host's last "yes", and the question that it answers. */
  confirmCalendarStatus: StatusType;
  confirmedId?: string;
}

type Subject = { classifiedId: string; topic: QuestionTopic };
type Asked = Subject & { memberId: string };
type NewQuestion = Subject & { message: string; period?: Period };

type QuestionKey = { questionId: string };

const initialState: AskQuestion = { byId: {}, status: 'IDLE', confirmCalendarStatus: 'IDLE' };

// By the time of an answer, the guest may be writing to another host, and a host reading another guest's question.
const questionRequest = request<AskQuestion, Pick<Subject, 'classifiedId'>>({
  status: 'status',
  ownerOf: ({ classifiedId }) => classifiedId,
  askedFor: 'askedAbout',
});
const confirmationRequest = request<AskQuestion, QuestionKey>({
  status: 'confirmCalendarStatus',
  ownerOf: ({ questionId }) => questionId,
  askedFor: 'confirmedId',
});

/** Who asks about what. */
export const askerKeyOf = ({ classifiedId, memberId, topic }: Asked) => `${classifiedId} ${memberId} ${topic}`;

function storeQuestions(state: AskQuestion, questions: Question[]) {
  state.byId = { ...state.byId, ...Object.fromEntries(questions.map((question) => [question.id, question])) };
}

/** Guests' questions to hosts. Messaging binds the workers. */
export const AskQuestionSlice = createSlice({
  name: 'AskQuestion',
  initialState,
  reducers: {
    askQuestionRequest(state, action: PayloadAction<NewQuestion>) {
      state.isRetry = questionRequest.statusFor(state, action.payload.classifiedId) === 'REJECTED';
      questionRequest.pending<NewQuestion>()(state, action);
    },
    askQuestionRejected: questionRequest.rejected(),
    askQuestionSucceed(state, action: PayloadAction<Question>) {
      storeQuestions(state, [action.payload]);
      questionRequest.resolved()(state, action);
    },

    getQuestionsRequest(_state, _: PayloadAction<Asked>) {},
    getQuestionsSucceed: {
      prepare: (payload: Question[], meta?: Asked) => ({ payload, meta }),
      reducer(state, { payload, meta }: PayloadAction<Question[], string, Asked | undefined>) {
        // Once its host has answered, a question is no longer listed.
        for (const held of Object.values(state.byId)) {
          if (meta && askerKeyOf(held) === askerKeyOf(meta)) delete state.byId[held.id];
        }
        storeQuestions(state, payload);
      },
    },

    confirmCalendar: confirmationRequest.pending(),
    denyCalendar(_state, _: PayloadAction<QuestionKey>) {},
    /** Either answer failed. */
    answerCalendarRejected: confirmationRequest.rejected(),
    markQuestionAsAnswered(state, action: PayloadAction<QuestionKey & { conversationId?: string }>) {
      delete state.byId[action.payload.questionId];
      confirmationRequest.resolved()(state, action);
    },
  },
  selectors: {
    isRetry: (state) => !!state.isRetry,
    selectItemById: ({ byId }, id: string | undefined) => findEntry(byId, id),
    selectStatus: (state, classifiedId: string) => questionRequest.statusFor(state, classifiedId),
    selectConfirmCalendarStatus: (state, questionId: string | undefined) =>
      confirmationRequest.statusFor(state, questionId),
    selectByConversationId: ({ byId }, id: string) =>
      Object.values(byId).find(({ conversationId }) => conversationId === id),
    hasMessage: ({ byId }, { topic, classifiedId }: Subject) =>
      Object.values(byId).some((question) => question.topic === topic && question.classifiedId === classifiedId),
  },
});

export const AskQuestionSelectors = AskQuestionSlice.getSelectors(
  (state: { rlx: { AskQuestion: AskQuestion } }) => state.rlx.AskQuestion,
);
