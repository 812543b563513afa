import { act, fireEvent, screen } from '@testing-library/react-native';
import { parseISO } from 'date-fns/parseISO';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { QuestionTopic } from '@/domain/bookings/model/rental/Question';
import type { RlxClassified } from '@/domain/bookings/model/rental/RlxClassified';
import { NavigationActions } from '@/navigation/actions';
import { navigateToRLXContactForm, navigateToRLXContactFunnel } from '@/navigation/destinations/messaging';
import { navigationRef } from '@/navigation/navigationRef';
import { NetworkSlice } from '@/services/connectivity/NetworkSlice';
import type { Period } from '@/ui/calendar/Period';
import { renderScreen } from '@test/renderScreen';
import { toLongPeriodDateString } from './toLongPeriodDateString';

beforeEach(() => jest.useFakeTimers());

const classified = { id: 'a1', owner: { id: 'h', firstName: 'Antoine', fullName: 'Antoine Morel' } } as RlxClassified;
const stay = (start: string, end: string) => ({ start: parseISO(start), end: parseISO(end) });

const button = () => screen.getByRole('button', { name: 'Envoyer' });
const send = () => act(async () => fireEvent.press(button()));
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('Votre message'), text));
const errors = () => screen.queryAllByText(/^N’oubliez pas/).map(({ props }) => props.children);

async function openForm(topic: QuestionTopic, period?: Period, asked: QuestionTopic[] = []) {
  let answer: (response: unknown) => void;
  const createQuestion = jest.fn((_: object) => new Promise<any>((resolve) => (answer = resolve)));
  const getQuestions = jest.fn(async (query: { topic?: string }): Promise<any> => ({
    ok: true,
    data: asked.filter((one) => one === query.topic).map((one) => ({ id: one, topic: one })),
  }));
  const blank = () => ({ default: () => null });
  const { dispatch } = await renderScreen('HELP', {
    clients: { platform: { createQuestion, getQuestions } },
    rows: { screens: { HELP: blank, RLX_CONTACT_MEMBER_FUNNEL__INTRODUCTION: blank } },
    given: [CurrentUserSlice.actions.updateProfile({ uuid: 'me', vanity: 'me' })],
  });
  await dispatch(navigateToRLXContactFunnel({ classified }), navigateToRLXContactForm({ classified, period, topic }));
  return { dispatch, createQuestion, getQuestions, answer: (response: object) => act(async () => answer(response)) };
}

test('the missing dates are told once there is a message, of which a space is enough', async () => {
  const { createQuestion } = await openForm('other');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /^Sujet du message/ })));
  await act(async () => fireEvent.press(screen.getByText('Disponibilités')));
  expect(screen.queryByText('Sélectionnez les dates')).toBeNull();

  await send();
  expect(errors()).toEqual(['N’oubliez pas d’écrire votre message']);
  await type(' ');
  expect(errors()).toEqual(['N’oubliez pas de sélectionner les dates de séjour souhaitées']);
  await send();
  expect(createQuestion).not.toHaveBeenCalled();
});

test.each<[QuestionTopic, boolean]>([
  ['calendar', true],
  ['other', false],
])('an earlier question about "%s" keeps another from being sent, and says so', async (topic, hasCard) => {
  await openForm(topic, stay('2026-08-03', '2026-08-10'), [topic]);
  expect(button()).toBeDisabled();
  expect(!!screen.queryByText(/^Vous avez déjà posé une question à Antoine/)).toBe(hasCard);
  expect(!screen.queryByText(/^Vous avez déjà écrit à Antoine/)).toBe(hasCard);
  expect(!screen.queryByLabelText('Votre message')).toBe(hasCard);
});

test('once the host has answered, the guest may ask about other dates', async () => {
  const asked: QuestionTopic[] = ['calendar'];
  const { dispatch } = await openForm('calendar', undefined, asked);
  expect(button()).toBeDisabled();
  expect(screen.queryByText('Sélectionnez les dates')).toBeNull();
  asked.pop();
  await dispatch(NavigationActions.back(), navigateToRLXContactForm({ classified, topic: 'calendar' }));
  expect(screen.getByText('Sélectionnez les dates')).toBeOnTheScreen();
  expect(screen.getAllByLabelText('Votre message', { includeHiddenElements: true })).not.toEqual([]);
});

test.each([
  ['at once', 0],
  ['when the network is back', 2],
  ['by the next press', 2],
])('a question of which only the answer was lost is found %s, and isn’t sent again', async (moment, nbLostReadings) => {
  const asked: QuestionTopic[] = [];
  const { dispatch, createQuestion, getQuestions, answer } = await openForm('other', undefined, asked);
  await type('Un lit de bébé ?');
  await send();
  asked.push('other');
  const lost = { ok: false, problem: 'NETWORK_ERROR', data: { title: 'Pas de réseau' } };
  for (let count = 0; count < nbLostReadings; count++) getQuestions.mockResolvedValueOnce(lost);
  await answer(lost);
  if (moment === 'by the next press') await send();
  if (moment === 'when the network is back') {
    await dispatch(NetworkSlice.actions.setNetworkStatus(false));
    await dispatch(NetworkSlice.actions.setNetworkStatus(true));
  }
  expect(screen.getByText(/^Vous avez déjà écrit à Antoine/)).toBeOnTheScreen();
  expect(screen.queryByText('Pas de réseau')).toBeNull();
  expect(button()).toBeDisabled();
  expect(createQuestion).toHaveBeenCalledTimes(1);
});

test('the hidden dates go along, and a guest who has left meanwhile is told but not moved', async () => {
  const period = stay('2026-08-03', '2026-08-10');
  const { dispatch, createQuestion, answer } = await openForm('other', period);
  await type('Un lit de bébé ?');
  await send();
  expect(createQuestion.mock.calls).toEqual([
    [{ classifiedId: 'a1', topic: 'other', message: 'Un lit de bébé ?', period }],
  ]);
  expect(button()).toBeDisabled();

  await dispatch(NavigationActions.navigate({ routeName: 'HELP' }));
  await answer({ ok: true, data: { id: 'q', topic: 'other' } });
  expect(screen.getByText('Message envoyé au propriétaire')).toBeOnTheScreen();
  expect(navigationRef.getCurrentRoute()?.name).toBe('HELP');
});

test.each([
  ['2026-08-03', '2026-08-08', 'lun. 03 - sam. 08 août 2026'],
  ['2026-07-31', '2026-08-08', 'ven. 31 juillet - sam. 08 août 2026'],
  ['2026-12-30', '2027-01-02', 'mer. 30 décembre 2026 - sam. 02 janvier 2027'],
])('%s to %s reads "%s"', (start, end, text) => {
  expect(toLongPeriodDateString(stay(start, end))).toBe(text);
});
