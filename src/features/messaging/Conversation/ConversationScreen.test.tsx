import { getDocumentAsync } from 'expo-document-picker';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import { RealtimeMessagingService } from '@/services/realtime/RealtimeMessagingService';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { INES, openMessaging, wireMessage, type MessagingWorld } from '@test/openMessaging';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

const { actions } = MessagingSlice;
const sendUserTyping = jest.fn();

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Envoyer un message à Inès Roy'), text);
const button = (name: string) => screen.getByRole('button', { name });

async function attach(...names: string[]) {
  const assets = names.map((name) => ({ uri: `file:///${name}`, name, lastModified: 0 }));
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: false, assets });
  fireEvent.press(button('Ajouter une pièce jointe'));
  await wait(500);
  fireEvent.press(screen.getByText('Documents'));
  await wait(500);
}

beforeEach(() => {
  jest.mocked(trackQvlEvent).mockClear();
  jest.spyOn(RealtimeMessagingService, 'getInstance').mockReturnValue({ sendUserTyping } as never);
});

test('the text goes with the first attachment, each other one alone, and the composer starts afresh', async () => {
  const { sent } = await openMessaging({ conversation: { messages: [], expectedReplier: 'me' } });
  type(' \n ');
  expect(button('Envoyer')).toBeDisabled();
  await attach('a.pdf', 'b.pdf', '');
  fireEvent.press(screen.getAllByRole('button', { name: 'Retirer la pièce jointe' })[1]);
  type(' Deux\nlignes ');
  fireEvent.press(screen.getByRole('switch'));
  fireEvent.press(button('Envoyer'));

  const message = (text: string, name: string) => ({
    message: { text, isReplyExpected: true, from: 'me', title: 'Vélo', attachment: { pdfMetadata: { name } } },
  });
  expect(sent(actions.sendMessage)).toMatchObject([message('Deux\nlignes', 'a.pdf'), message('', 'file.pdf')]);
  expect(screen.getAllByText('envoi…')).toHaveLength(2);
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    [
      'messaging - add attachment clicked ',
      { conversation_type: 'member', has_unread_message: false, has_answer_requested: true },
    ],
    [
      'messaging - new message sent',
      {
        conversation_type: 'member',
        answer_requested: true,
        lead_type: 'member',
        new_conversation_created: true,
        has_attachment: true,
      },
    ],
  ]);
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(button('Envoyer')).toBeDisabled();
});

test.each([
  ['a late correction of what was sent', ['Merci'], ''],
  ['a letter typed before the field was emptied', ['Mecrio', 'Mecriou', 'oui'], 'oui'],
  ['the next message, which starts alike', ['M', 'Me', 'Mecri', 'Mecris'], 'Mecris'],
  ['the next message, begun before the field was emptied', ['Mecrim', 'me'], 'me'],
])('after a message was sent, the keyboard brings %s', async (_, [first, ...others], kept) => {
  await openMessaging();
  type('Mecri');
  // A slow phone brings both before it draws the emptied field.
  act(() => {
    fireEvent.press(button('Envoyer'));
    type(first);
  });
  others.forEach(type);
  expect(screen.getByPlaceholderText(/Inès Roy/)).toHaveDisplayValue(kept);
});

test('a pick that fails is told, and one of too many is cut to six', async () => {
  const { sent } = await openMessaging();
  jest.mocked(getDocumentAsync).mockRejectedValueOnce(new Error('No provider'));
  fireEvent.press(button('Ajouter une pièce jointe'));
  await wait(500);
  fireEvent.press(screen.getByText('Documents'));
  await wait(500);
  expect(sent(ToastSlice.actions.pushError)).toHaveLength(1);

  await attach('1', '2', '3', '4');
  await attach('5', '6', '7');
  expect([screen.queryByText('6'), screen.queryByText('7')]).toEqual([expect.anything(), null]);
  expect(sent(ToastSlice.actions.pushInfo)).toEqual([
    { message: { text: 'Vous ne pouvez pas ajouter plus de 6 pièces jointes.' } },
  ]);
});

test('typing is told at once and at most once a second, and a draft waits in its own conversation', async () => {
  const { dispatch, get } = await openMessaging();
  sendUserTyping.mockClear();
  for (const text of ['B', 'Bo', 'Bon']) type(text);
  await wait(1500);
  expect(sendUserTyping.mock.calls).toEqual([['c']]);
  type('Bons');
  expect(sendUserTyping).toHaveBeenCalledTimes(2);

  get.mockResolvedValueOnce({ ok: true, data: { id: 'd', status: 'active', participants: [INES] } });
  await dispatch(navigateToConversation('d'));
  expect(screen.getByPlaceholderText(/Inès Roy/)).toHaveDisplayValue('');
  await dispatch(navigateToConversation('c'));
  expect(screen.getByPlaceholderText(/Inès Roy/)).toHaveDisplayValue('Bons');
});

const arrival = (id: string) => realtimeActions.messageAdded({ message: wireMessage(id), isOwnMessage: false });

/** How far the service was told that the member has read. */
const cursorsOf = ({ post }: Awaited<ReturnType<typeof openMessaging>>) =>
  post.mock.calls.map(([, { data }]) => data?.cursorRead);

test('it is read after a quiet second; a refusal is not tried again until another message comes', async () => {
  const { dispatch, post, sent } = await openMessaging({ conversation: { unreadMessageCount: 1 } });
  const markings = () => sent(actions.requestMarkConversationAsRead).length;
  post.mockResolvedValue({ ok: false, status: 500 });

  await wait(900);
  await dispatch(arrival('Encore'));
  await wait(900);
  expect(markings()).toBe(0);
  for (let second = 0; second < 4; second++) await wait(1000);
  expect(markings()).toBe(1);
  await dispatch(arrival('Et encore'));
  await wait(1000);
  expect(markings()).toBe(2);
});

test('what comes while another screen covers the conversation stays unread until the member is back', async () => {
  const opened = await openMessaging({ conversation: { unreadMessageCount: 1 } });
  const { dispatch, get } = opened;
  await wait(500);
  await dispatch(navigateToSupportMessageAction());
  await dispatch(arrival('Tu es là ?'));
  await wait(1000);
  // After a break of the socket the conversation is read anew, here in vain.
  get.mockResolvedValueOnce({ ok: false, status: 500 });
  await dispatch(realtimeActions.reconnected());
  await wait(1000);
  expect(cursorsOf(opened)).toEqual(['Bonjour']);

  await dispatch(NavigationActions.back());
  await wait(1000);
  expect(cursorsOf(opened)).toEqual(['Bonjour', 'Tu es là ?']);
});

test('what comes behind another application is read by who comes back to it, not by who is led on', async () => {
  const opened = await openMessaging();
  const { dispatch, get } = opened;
  function turnTo(state: AppStateStatus) {
    Object.assign(AppState, { currentState: state });
    act(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, tell]) => tell(state)));
  }
  await wait(1000);
  for (const text of ['Un', 'Deux']) {
    turnTo('background');
    await dispatch(arrival(text));
    await wait(2000);
    turnTo('active');
    await wait(text === 'Un' ? 1000 : 500);
  }
  // The phone slept, and hears of this one as it wakes.
  await dispatch(arrival('Trois'));
  get.mockResolvedValueOnce({ ok: true, data: { id: 'd', status: 'active', participants: [INES] } });
  await dispatch(navigateToConversation('d'));
  await wait(5000);
  expect(cursorsOf(opened)).toEqual(['Bonjour', 'Un']);
});

test('it is not read before what the list does not hold has come', async () => {
  const opened = await openMessaging();
  const { dispatch, get } = opened;
  await wait(1000);
  await dispatch(NavigationActions.back());
  const newest = { id: 'c', status: 'active', participants: [INES], messages: [wireMessage('Trois')] };
  get.mockResolvedValueOnce({ ok: true, data: { conversations: [{ ...newest, unreadMessageCount: 3 }] } });
  await dispatch(actions.requestUpdate());

  get.mockReturnValue(new Promise(() => {}));
  await dispatch(navigateToConversation('c'));
  await dispatch(arrival('Quatre'));
  await wait(2000);
  expect(cursorsOf(opened)).toEqual(['Bonjour']);
});

test('a conversation that does not load offers a retry, and no composer that would lose the text', async () => {
  const { dispatch, get } = await openMessaging();
  get.mockResolvedValueOnce({ ok: false, status: 500 });
  await dispatch(navigateToConversation('d'));
  expect(screen.queryByRole('button', { name: 'Envoyer' })).toBeNull();

  get.mockResolvedValueOnce({ ok: true, data: { id: 'd', status: 'active', messages: [wireMessage('Enfin')] } });
  fireEvent.press(button('Réessayer'));
  await wait(0);
  expect(screen.getByText('Enfin')).toBeOnTheScreen();
});

test('what was written during a break of the socket shows once it is back', async () => {
  const messages = [wireMessage('Avant')];
  const { dispatch } = await openMessaging({ conversation: { messages } });
  messages.unshift(wireMessage('Pendant'));
  await dispatch(realtimeActions.reconnected());
  expect(screen.getByText('Pendant')).toBeOnTheScreen();
});

test('the view is recorded with the latest booking, once the bookings have come', async () => {
  const { dispatch, get } = await openMessaging({ conversation: { flags: ['booking_request'], ad: { id: 'ad' } } });
  const bookings = [
    { uuid: 'later', conversationId: 'c', status: 'approvedUpcoming', createdAt: '2024-05-02T10:00:00Z' },
    { uuid: 'earlier', conversationId: 'c', status: 'declined', createdAt: '2024-05-01T10:00:00Z' },
  ];
  expect(trackQvlEvent).not.toHaveBeenCalled();
  await dispatch(BookingSlice.actions.listBookingsSuccess({ bookings } as never));
  expect(jest.mocked(trackQvlEvent).mock.calls).toMatchObject([
    [
      'messaging - conversation page viewed',
      { conversation_type: 'ad', booking_id: 'later', booking_status_is: 'approved' },
    ],
  ]);

  const other = { id: 'd', status: 'active', participants: [INES], flags: ['booking_request'] };
  get.mockResolvedValueOnce({ ok: true, data: other });
  await dispatch(navigateToConversation('d'));
  jest.mocked(trackQvlEvent).mockClear();
  await dispatch(BookingSlice.actions.listBookingsSuccess({ bookings } as never));
  expect(jest.mocked(trackQvlEvent).mock.calls).toMatchObject([[expect.anything(), { conversation_type: 'member' }]]);
});

describe('the tenant file', () => {
  const { RECO_REZO, RECO_REZO_TENANT_PACK: PACK } = NewFeaturesEnum;
  const files = TenantProfileSlice.actions;
  const about = (ownerId: string, category = 'realestate__rent') =>
    ({ ad: { id: 'ad', ownerId, category } }) as MessagingWorld['conversation'];
  const member = { isPriorityTenant: true };

  test.each<[string, MessagingWorld, boolean]>([
    ['a priority tenant', { conversation: about('ines'), member, flags: [RECO_REZO] }, true],
    ['a flat share', { conversation: about('ines', 'realestate__share'), member, flags: [PACK] }, true],
    ['both flags off', { conversation: about('ines'), member }, false],
    ['another member', { conversation: about('ines'), flags: [PACK] }, false],
    ['a sale', { conversation: about('ines', 'realestate__sale'), member, flags: [PACK] }, false],
  ])('the own one is asked for or not: %s', async (_, world, isAsked) => {
    const { sent } = await openMessaging(world);
    expect(sent(files.requestTenantProfile)).toEqual(isAsked ? [{ memberToId: 'me' }] : []);
  });

  test('the owner reads the correspondent’s by its token, and a link opens it once', async () => {
    const destination = () => navigateToConversation('c', undefined, true);
    const {
      sent,
      dispatch,
      actions: all,
    } = await openMessaging({ conversation: about('me'), flags: [PACK], destination });
    expect(sent(files.requestTenantProfileToken)).toEqual([{ memberToId: 'ines', conversationId: 'c' }]);
    await dispatch(files.requestTenantProfileTokenSuccess({ memberToId: 'ines', token: 'key' }));
    expect(sent(files.requestTenantProfile)).toEqual([{ memberToId: 'ines', token: 'key' }]);

    for (const id of ['first read', 'second read']) {
      const tenantProfile = { recommendations: [{ id }] } as never;
      await dispatch(files.requestTenantProfileSuccess({ memberToId: 'ines', tenantProfile }));
    }
    expect(all.filter((action) => 'routeName' in action && action.routeName === 'TENANT_FILE_SCREEN')).toMatchObject([
      { params: { memberId: 'ines', shareableToken: 'key' } },
    ]);
  });
});

test('a file that has not arrived spins, however long ago its message was sent', async () => {
  const attachment = { type: 'application/pdf', pdfData: { name: 'Bail.pdf' } };
  await openMessaging({ conversation: { messages: [wireMessage('old', { createdAt: '2020-01-01', attachment })] } });
  expect(screen.getByRole('button', { name: /Bail/, busy: true })).toBeDisabled();
  expect(screen.queryByText(/^Échec/)).toBeNull();
});
