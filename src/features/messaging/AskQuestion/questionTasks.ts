import { put, select } from 'typed-redux-saga';
import type { ApiResponse, Problem } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { normalizeBooking } from '@/domain/bookings/model/booking/normalizeBooking';
import { normalizeQuestion } from '@/domain/bookings/model/rental/Question';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { AskQuestionSelectors, AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { escapeMarkup } from '@/i18n/escapeMarkup';
import { navigateBackToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { routeInFront } from '@/navigation/routeInFront';
import type { RouteParams } from '@/navigation/RouteParams';
import { askAndTell, BRIEF_MS, withdrawFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { QuestionResponse } from '@/services/vacation/vacationAnswers';
import { vacationFailureText } from '@/services/vacation/vacationFailureText';
import { trackEvent } from '@/tracking/trackEvent';
import { t } from './texts';

const { actions } = AskQuestionSlice;

type Action<Name extends keyof typeof actions> = ReturnType<(typeof actions)[Name]>;

const questionFailureText = (problem?: Problem, status?: number) => escapeMarkup(vacationFailureText(problem, status));
const questionToast = (classifiedId: string) => ({
  toast: `question about ${classifiedId}`,
  text: questionFailureText,
});

/** The guest may have left while the question was on its way, and there may then be no ad to go back to. */
function isAskingAbout(classifiedId: string) {
  const route = routeInFront();
  const params = route?.params as RouteParams['RLX_CONTACT_MEMBER_FUNNEL'] | undefined;
  return !!route?.name.startsWith('RLX_CONTACT_MEMBER_FUNNEL') && params?.classified.id === classifiedId;
}

export function* askQuestion(platform: PlatformClient, { payload }: Action<'askQuestionRequest'>) {
  const { classifiedId, topic, period, message } = payload;
  yield* trackEvent('question to host - write question - filled', { question_topic: topic });
  const member = yield* select(CurrentUserSelectors.currentUser);
  if (!member) {
    yield* put(actions.askQuestionRejected({ classifiedId }));
    throw new Error('Invalid state');
  }

  const memberId = member.uuid ?? '';
  const asked = { classifiedId, topic, memberId };
  const isRetry = yield* select(AskQuestionSelectors.isRetry);

  /** The host has the question if only the answer to the last press was lost. The form then says so. */
  let hadArrived = false;
  async function sendOnce(): Promise<ApiResponse<QuestionResponse>> {
    const earlier = isRetry ? await platform.getQuestions(asked) : undefined;
    if (earlier && !earlier.ok) return earlier;
    const [data] = earlier?.data ?? [];
    hadArrived = !!data;
    return data ? { ok: true, data } : platform.createQuestion({ classifiedId, topic, period, message });
  }
  yield* askAndTell(questionToast(classifiedId), sendOnce, {
    success: (answer) => [
      actions.askQuestionSucceed({ ...normalizeQuestion(answer), classifiedId, memberId }),
      !hadArrived && ToastSlice.actions.pushValidation({ message: { text: t('flash.questionSent') } }),
      !hadArrived && isAskingAbout(classifiedId) && navigateBackToRLXClassifiedDetail(),
    ],
    // Unless the service refuses, the host may have it all the same.
    failure: (_, status = 500) => [
      actions.askQuestionRejected({ classifiedId }),
      status >= 500 && actions.getQuestionsRequest(asked),
    ],
  });
}

export function* getQuestions(platform: PlatformClient, { payload }: Action<'getQuestionsRequest'>) {
  const { classifiedId, memberId } = payload;
  if (!(yield* select(CurrentUserSelectors.currentUser))) throw new Error('Invalid state');

  yield* ask(() => platform.getQuestions(payload), {
    success: (list) => [
      // It did arrive: nothing is left to try again.
      list.length > 0 && withdrawFailure(questionToast(classifiedId)),
      actions.getQuestionsSucceed(
        list.map((one) => ({ ...normalizeQuestion(one), memberId, classifiedId })),
        payload,
      ),
    ],
    failure: () => [],
  });
}

/** It covers the card that asks. */
const answerToast = (questionId: string) => ({
  toast: `answer to ${questionId}`,
  text: questionFailureText,
  duration: BRIEF_MS,
});

function* buildMarkAsAnswered(questionId: string) {
  const question = yield* select((state) => AskQuestionSelectors.selectItemById(state, questionId));
  return actions.markQuestionAsAnswered({ conversationId: question?.conversationId, questionId });
}

export function* confirmCalendar(platform: PlatformClient, { payload: { questionId } }: Action<'confirmCalendar'>) {
  const markAsAnswered = yield* buildMarkAsAnswered(questionId);
  async function confirmAndReadBooking() {
    const confirmed = await platform.confirmCalendar(questionId);
    return confirmed.ok ? platform.getBooking({ uuid: confirmed.data!.booking.bookingId }) : confirmed;
  }
  yield* askAndTell(answerToast(questionId), confirmAndReadBooking, {
    success: (booking) => [BookingSlice.actions.setBooking({ booking: normalizeBooking(booking) }), markAsAnswered],
    failure: () => actions.answerCalendarRejected({ questionId }),
  });
}

export function* denyCalendar(platform: PlatformClient, { payload: { questionId } }: Action<'denyCalendar'>) {
  const markAsAnswered = yield* buildMarkAsAnswered(questionId);
  yield* askAndTell(answerToast(questionId), () => platform.denyCalendar(questionId), {
    success: () => markAsAnswered,
    failure: () => actions.answerCalendarRejected({ questionId }),
  });
}
