import { createAction } from '@reduxjs/toolkit';
import { call, delay, put } from 'typed-redux-saga';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { startStore } from '@test/startStore';
import { every, family, first, latest, latestFor, outlivingLogout, quiet, type Binding } from './bindings';
import { logger } from './logger';
import { CurrentUserSlice } from './member/CurrentUserSlice';

const question = createAction<number>('test/question');
const otherQuestion = createAction<number>('test/otherQuestion');
const answer = createAction<number>('answer');

function* answerSlowly({ payload }: { payload: number }) {
  yield* delay(100);
  yield* put(answer(payload));
}

function start(...bindings: Binding[]) {
  const { store, actions } = startStore({ rows: { bindings } });
  const answers = () => actions.filter(answer.match).map(({ payload }) => payload);
  return { dispatch: store.dispatch, answers };
}

beforeEach(() => jest.useFakeTimers());

test.each([
  ['latest', latest, [3]],
  ['every', every, [1, 2, 3]],
  ['first', first, [1]],
  ['quiet', quiet, [3]],
] as const)('three quick actions of one row under "%s"', async (_, kind, expected) => {
  const { dispatch, answers } = start(kind([question, otherQuestion], answerSlowly));
  for (const action of [question(1), otherQuestion(2), question(3)]) dispatch(action);
  await jest.advanceTimersByTimeAsync(800);
  expect(answers()).toEqual(expected);
});

test('"latestFor" replaces only the run about the same thing', async () => {
  const { dispatch, answers } = start(latestFor(question, ({ payload }) => payload % 10, answerSlowly));
  for (const action of [question(11), question(12), question(21)]) dispatch(action);
  await jest.advanceTimersByTimeAsync(800);
  expect(answers()).toEqual([12, 21]);
});

test('a quiet row waits 600 ms, and its run is not stopped by the next action', async () => {
  const { dispatch, answers } = start(quiet(question, answerSlowly));
  dispatch(question(1));
  await jest.advanceTimersByTimeAsync(699);
  expect(answers()).toEqual([]);
  dispatch(question(2));
  await jest.advanceTimersByTimeAsync(700);
  expect(answers()).toEqual([1, 2]);
});

const askServer = (_platform: unknown, action: { payload: number }) => answerSlowly(action);

test.each([
  ['with a client', every(question, askServer, 'platform'), [3]],
  ['waiting for quiet', quiet(question, askServer, 'platform'), [3]],
  ['meant to outlive it', outlivingLogout(every(question, askServer, 'platform')), [1, 2, 3]],
  ['without a client', every(question, answerSlowly), [1, 2, 3]],
])('a logout, and a worker %s', async (_, binding, expected) => {
  const { dispatch, answers } = start(binding);
  for (const action of [question(1), question(2), CurrentUserSlice.actions.logoutSuccess()]) dispatch(action);
  await jest.advanceTimersByTimeAsync(800);
  dispatch(question(3));
  await jest.advanceTimersByTimeAsync(800);
  expect(answers()).toEqual(expected);
});

test('a family hears each of its actions once, also those that a worker dispatches by itself', () => {
  const heard: string[] = [];
  const { dispatch } = start(
    every(question, () => void dispatch(otherQuestion(2))),
    every(family('test/'), ({ type }) => void heard.push(type)),
  );
  for (const action of [question(1), { type: 'Test/other' }]) dispatch(action);
  expect(heard).toEqual([question.type, otherQuestion.type]);
});

test('an action that a worker has put is heard again when another dispatches it in its first step', () => {
  const kept = answer(1);
  const heard = jest.fn();
  function* putIt() {
    yield* put(kept);
  }
  const { dispatch } = start(
    every(question, putIt),
    every(otherQuestion, () => void dispatch(kept)),
    every(answer, heard),
  );
  for (const action of [question(1), otherQuestion(2)]) dispatch(action);
  expect(heard).toHaveBeenCalledTimes(2);
});

test('an escaped error gives two reports, the task stack first, and stops no worker', async () => {
  const reports: unknown[] = [];
  jest.spyOn(logger, 'error').mockImplementation();
  jest.spyOn(errorReporting, 'captureMessage').mockImplementation((message) => reports.push(message));
  jest.spyOn(errorReporting, 'captureException').mockImplementation((error) => reports.push(error));
  const error = new Error('first run');
  function* fragile({ payload }: ReturnType<typeof question>) {
    yield* call(() => payload === 1 && Promise.reject(error));
    yield* put(answer(payload * 10));
  }

  const { dispatch, answers } = start(latest(question, fragile), every(question, answerSlowly));
  for (const number of [1, 2]) {
    dispatch(question(number));
    await jest.advanceTimersByTimeAsync(200);
  }
  expect(reports).toEqual([expect.stringContaining('fragile'), error]);
  expect(answers()).toEqual([1, 20, 2]);
});
