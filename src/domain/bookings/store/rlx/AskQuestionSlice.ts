import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { heldIn } from '@/core/entryIn';
import type { StatusType } from '@/core/StatusType';
import type { Period } from '@/ui/calendar/Period';
import type { Question, QuestionTopic } from '../../model/rental/Question';

interface AskQuestion {
  byId: Record<string, Question>;
  /** Of the last question sent. */
  status: StatusType;
  askedAbout?: string;
  confirmCalendarStatus: StatusType;
}

type Subject = { classifiedId: string; topic: QuestionTopic };
type Asked = Subject & { message: string; period?: Period };

const initialState: AskQuestion = { byId: {}, status: 'IDLE', confirmCalendarStatus: 'IDLE' };

function hold(state: AskQuestion, questions: Question[]) {
  state.byId = { ...state.byId, ...Object.fromEntries(questions.map((question) => [question.id, question])) };
}

/** Guests' questions to hosts. Messaging binds the workers. */
export const AskQuestionSlice = createSlice({
  name: 'AskQuestion',
  initialState,
  reducers: {
    askQuestionRequest(state, { payload }: PayloadAction<Asked>) {
      state.status = 'PENDING';
      state.askedAbout = payload.classifiedId;
    },
    /** Names its ad, or else is the end of a confirmation or a denial that failed. */
    askQuestionRejected(state, { payload }: PayloadAction<Pick<Subject, 'classifiedId'> | undefined>) {
      if (payload && payload.classifiedId !== state.askedAbout) return;
      state.status = 'REJECTED';
      if (state.confirmCalendarStatus === 'PENDING') state.confirmCalendarStatus = 'REJECTED';
    },
    askQuestionSucceed(state, { payload }: PayloadAction<Question>) {
      hold(state, [payload]);
      // The guest may be writing to the host of another ad by now.
      if (payload.classifiedId === state.askedAbout) state.status = 'RESOLVED';
    },

    getQuestionsRequest(_state, _: PayloadAction<Subject & { memberId: string }>) {},
    getQuestionsSucceed: (state, { payload }: PayloadAction<Question[]>) => hold(state, payload),

    confirmCalendar(state, _: PayloadAction<{ questionId: string }>) {
      state.confirmCalendarStatus = 'PENDING';
    },
    denyCalendar(_state, _: PayloadAction<{ questionId: string }>) {},
    markQuestionAsAnswered(state, { payload }: PayloadAction<{ conversationId?: string; questionId: string }>) {
      delete state.byId[payload.questionId];
      state.confirmCalendarStatus = 'RESOLVED';
    },
  },
  selectors: {
    selectItemById: ({ byId }, id: string | undefined) => heldIn(byId, id),
    selectStatus: (state, classifiedId: string) => (state.askedAbout === classifiedId ? state.status : 'IDLE'),
    selectConfirmCalendarStatus: (state) => state.confirmCalendarStatus,
    selectByConversationId: ({ byId }, id: string) =>
      Object.values(byId).find(({ conversationId }) => conversationId === id),
    hasMessage: ({ byId }, { topic, classifiedId }: Subject) =>
      Object.values(byId).some((question) => question.topic === topic && question.classifiedId === classifiedId),
  },
});

export const AskQuestionSelectors = AskQuestionSlice.getSelectors(
  (state: { rlx: { AskQuestion: AskQuestion } }) => state.rlx.AskQuestion,
);
