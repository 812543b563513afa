import { BookingSelectors } from '@/domain/bookings/store/BookingSlice';
import { AskQuestionSelectors, AskQuestionSlice } from '@/domain/bookings/store/rlx/AskQuestionSlice';
import { SMALL_RENTALS } from '@sandbox/bookings/rentals.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { OPEN_QUESTION as questionId } from '@sandbox/contacts/contacts.seed';
import { memberUuid } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';

const sandbox = withSandbox();
const { actions } = AskQuestionSlice;

async function hostWithQuestion() {
  const host = await signedInStore(sandbox, 'host');
  const about = { classifiedId: keysOfAd(SMALL_RENTALS.mill).uuid, memberId: memberUuid('member') };
  await host.run(actions.getQuestionsRequest({ ...about, topic: 'calendar' }), actions.getQuestionsSucceed);
  const question = () => AskQuestionSelectors.selectItemById(host.store.getState(), questionId);
  expect(question()).toMatchObject({ ...about, period: { start: inDays(30), end: inDays(34) } });
  return { ...host, question };
}

test('a confirmation brings the invitation for those nights; the guest can’t give it, nor the host twice', async () => {
  const guest = await signedInStore(sandbox);
  await guest.run(actions.confirmCalendar({ questionId }), actions.answerCalendarRejected);
  expect(guest.toasts()).toEqual(['Seul l’hôte peut répondre à cette question.']);

  const { run, question, toasts } = await hostWithQuestion();
  const { conversationId } = question()!;
  const state = await run(actions.confirmCalendar({ questionId }), actions.markQuestionAsAnswered);
  const [booking] = BookingSelectors.bookingsByConversationId(state, conversationId);
  expect(booking).toMatchObject({ status: 'draft', startedAt: inDays(30), inviteExpiresAt: expect.any(String) });
  expect(new Date(booking.endedAt).getDate()).toBe(Number(inDays(34).slice(8)));
  expect(question()).toBeUndefined();

  await run(actions.denyCalendar({ questionId }), actions.answerCalendarRejected);
  expect(toasts()).toEqual(['Vous avez déjà répondu à cette question.']);
});

test.each(['/confirm_calendar', '/v2/bookings/'])('when %s fails, it is told and the question stays', async (path) => {
  const { run, question, toasts } = await hostWithQuestion();
  await sandbox.fault({ path, status: 500 });
  const state = await run(actions.confirmCalendar({ questionId }), actions.answerCalendarRejected);
  expect(AskQuestionSelectors.selectConfirmCalendarStatus(state, questionId)).toBe('REJECTED');
  expect(question()).toBeDefined();
  expect(toasts()).toHaveLength(1);
});
