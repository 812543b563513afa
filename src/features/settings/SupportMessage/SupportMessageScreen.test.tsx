import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { NavigationActions } from '@/navigation/actions';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteParams } from '@/navigation/RouteParams';
import { Text } from '@/theme/Text';
import { renderScreen } from '@test/renderScreen';

beforeEach(() => jest.useFakeTimers());

type Params = RouteParams['SUPPORT_MESSAGE'];

const LETTER = 'Cher modérateur,';
const MESSAGE = 'Ceci me paraît suspect.';
const SENT: ApiResponse = { ok: true };
const REFUSED: ApiResponse = { ok: false, problem: 'CLIENT_ERROR', data: { title: 'Refusé' } };

const field = () => screen.getByLabelText('Message');
const button = () => screen.getByRole('button', { name: 'Envoyer' });
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
const send = () => act(async () => fireEvent.press(button()));
const route = () => navigationRef.getCurrentRoute();

/** The form over the help screen, with servers that answer when the test says so. */
async function openForm(params: Params = { defaultTopic: 'other' }) {
  const waiting: ((answer: ApiResponse) => void)[] = [];
  const server = jest.fn((..._: unknown[]) => new Promise<any>((answer) => waiting.push(answer)));
  const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
  const { dispatch } = await renderScreen('HELP', {
    clients: { platform: { sendSupportMessage: server }, membership: { post: server } },
    rows: {
      hosts: { CLASSIFIEDS: elsewhere },
      screens: { HELP: elsewhere, CONVERSATION_SCREEN: elsewhere, BOOKING_DETAIL: elsewhere },
    },
  });
  await dispatch(navigateToSupportMessageAction(params));
  return { dispatch, server, answer: (answer: ApiResponse) => act(async () => waiting.shift()!(answer)) };
}

const booking = { uuid: 'b1' } as Params['reportedBooking'];
const conversation = { id: 'c1' } as Params['reportedConversation'];

test.each<[Params, object]>([
  [{}, { name: 'CLASSIFIEDS' }],
  [{ reportedClassifiedId: 'a1', reportedConversation: conversation }, { name: 'HELP' }],
  [{ reportedConversation: conversation }, { name: 'CONVERSATION_SCREEN', params: { conversationId: 'c1' } }],
  [{ reportedBooking: booking }, { name: 'BOOKING_DETAIL', params: { initialBooking: booking } }],
  [{ reportedReviewId: 'r1' }, { name: 'HELP' }],
])('once %j is sent, the caller is told and the screen leaves for %j', async (reported, next) => {
  const onSuccessCallback = jest.fn(() => route()?.name);
  const { dispatch, answer } = await openForm({ defaultTopic: 'other', ...reported, onSuccessCallback });
  await type(MESSAGE);
  await send();
  expect(button()).toBeDisabled();
  expect(field().props.editable).toBe(false);

  await answer(SENT);
  expect(route()).toMatchObject(next);
  expect(onSuccessCallback.mock.results).toMatchObject([{ value: 'SUPPORT_MESSAGE' }]);
  await dispatch(NavigationActions.back());
  expect(route()?.name).not.toBe('SUPPORT_MESSAGE');
});

test.each([
  ['', 'Ce champ est obligatoire'],
  ['Oui', 'Votre message est trop court'],
  ['    court   ', undefined],
])('the message %j is not sent', async (message, error) => {
  const { server } = await openForm();
  expect(button()).toBeDisabled();
  await type('a');
  await type(message);
  await send();

  expect(server).not.toHaveBeenCalled();
  expect(field().props['aria-invalid']).toBe(true);
  expect(screen.queryByRole('alert')?.props.children).toBe(error);
});

test.each([
  ['stripe_account', 'Location de vacances - Modification du compte Stripe'],
  ['constructor', 'Autre'],
])('the given topic %s is locked and sent as it is, and its letter must be changed', async (topic, label) => {
  const { server } = await openForm({ defaultTopic: topic as Params['defaultTopic'], defaultMessage: LETTER });
  expect(screen.getByRole('button', { name: new RegExp(`^Sujet de votre message, ${label}`) })).toBeDisabled();
  await type(MESSAGE);
  await type(LETTER);
  expect(button()).toBeDisabled();

  await type(MESSAGE);
  await send();
  expect(server.mock.calls).toEqual([[{ topic, message: MESSAGE }]]);
});

test('late results of forms that were left are told, but not taken for the present form’s', async () => {
  const { dispatch, answer } = await openForm();
  for (let left = 0; left < 2; left++) {
    await type(MESSAGE);
    await send();
    await dispatch(NavigationActions.back());
    await dispatch(navigateToSupportMessageAction({ defaultTopic: 'other' }));
  }

  await type('Un tout autre message.');
  await answer(SENT);
  await send();
  await answer(REFUSED);
  expect(screen.getByText('Refusé')).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('Un tout autre message.');
  expect(button()).toBeDisabled();

  await answer(SENT);
  expect(route()?.name).toBe('CLASSIFIEDS');
});

test('a form that another screen covered closes once the member is back, if its message was sent', async () => {
  const { dispatch, answer } = await openForm({ defaultTopic: 'review-report', reportedReviewId: 'r1' });
  await type(MESSAGE);
  await send();
  await dispatch(navigateToConversation('c1'));
  await answer(SENT);
  expect(route()?.name).toBe('CONVERSATION_SCREEN');
  await dispatch(NavigationActions.back());
  expect(route()?.name).toBe('HELP');
});

test('a second report that reaches the open screen keeps nothing of the first', async () => {
  const { dispatch, server } = await openForm({ defaultTopic: 'review-report', reportedReviewId: 'r1' });
  await dispatch(navigateToSupportMessageAction({ defaultTopic: 'classified', reportedClassifiedId: 'a1' }));
  await type(MESSAGE);
  await send();
  expect(server.mock.calls).toEqual([[{ topic: 'classified', message: MESSAGE, classified: 'a1' }]]);
});
