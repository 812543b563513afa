import { startStore } from '@test/startStore';
import type { Question } from '../../model/rental/Question';
import { AskQuestionSelectors as questions, AskQuestionSlice } from './AskQuestionSlice';

const { actions, reducer } = AskQuestionSlice;

const question = (id: string, topic: Question['topic']): Question => ({
  id,
  topic,
  classifiedId: 'villa',
  memberId: 'camille',
  conversationId: `about ${id}`,
  period: {},
});

test('questions add up, are found by ad and topic or by conversation, and leave once answered', () => {
  const { store } = startStore();
  store.dispatch(actions.askQuestionSucceed(question('dates', 'calendar')));
  expect(questions.hasMessage(store.getState(), { classifiedId: 'villa', topic: 'other' })).toBe(false);

  store.dispatch(actions.getQuestionsSucceed([question('dog', 'other')]));
  expect(questions.selectByConversationId(store.getState(), 'about dates')?.id).toBe('dates');

  store.dispatch(actions.markQuestionAsAnswered({ questionId: 'dates', conversationId: 'about dates' }));
  const has = (topic: Question['topic']) => questions.hasMessage(store.getState(), { classifiedId: 'villa', topic });
  expect([has('calendar'), has('other')]).toEqual([false, true]);
});

test.each([
  [actions.confirmCalendar, 'dates', 'REJECTED'],
  [actions.confirmCalendar, 'other dates', 'PENDING'],
  [actions.denyCalendar, 'dates', 'IDLE'],
])('after a failed answer, %s of %s is %s', (request, questionId, status) => {
  const asked = reducer(undefined, request({ questionId }));
  const after = reducer(asked, actions.answerCalendarRejected({ questionId: 'dates' }));
  expect(AskQuestionSlice.selectors.selectConfirmCalendarStatus({ AskQuestion: after }, questionId)).toBe(status);
});
