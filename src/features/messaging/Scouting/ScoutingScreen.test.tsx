import { act, fireEvent, screen } from '@testing-library/react-native';
import { LegacyClassifiedDetailSlice } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import { ClassifiedConversationSlice } from '@/domain/classified/store/details/relatedRecordSlices';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { ScoutingConversationSlice } from '@/domain/messaging/store/ScoutingConversationSlice';
import { NavigationActions, StackActions } from '@/navigation/actions';
import { navigateToScoutingScreen } from '@/navigation/destinations/classifiedManagement';
import { navigationRef } from '@/navigation/navigationRef';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/domain/pros/hooks/useCurrentProProfile', () => ({ useCurrentProProfile: () => ({ id: 'p1' }) }));
beforeEach(() => jest.useFakeTimers());

const type = 'real_estate_scouting';
const AD = { slug: 'maison', uuid: 'a1', title: 'Maison' };

const button = () => screen.getByText('Envoyer', { includeHiddenElements: true });
const sheets = () => [/déjà été contacté à 3 reprises/, /ne vous reste plus/].map((text) => !!screen.queryByText(text));

/** The ad isn't held at first, and its contacts come after the credit. */
async function open(credit: number | 'fails' | 'late', nbContacts = 0, ad: object = AD, get?: () => Promise<any>) {
  const options = { ok: true, data: { items: [{ type, total: credit === 'late' ? 4 : credit }] } };
  const getUsedOptions = jest.fn(async (_: object): Promise<any> => ({
    ok: true,
    data: { items: [{ type: 'booster' }, ...Array(nbContacts).fill({ type })] },
  }));
  const createScoutingConversation = jest.fn(async (_: object): Promise<any> => ({
    ok: false,
    data: { message: 'Pas de réseau' },
  }));
  const getProProfileOptions = jest.fn(async (): Promise<any> => {
    if (credit === 'late') await new Promise((end) => setTimeout(end, 5000));
    return credit === 'fails' ? { ok: false } : options;
  });
  const { dispatch } = await renderScreen('SCOUTING_SCREEN', {
    params: { slug: AD.slug },
    rows: { screens: { CONVERSATION_SCREEN: () => ({ default: () => null }) } },
    clients: {
      platform: {
        getClassified: () => new Promise<never>(() => {}),
        getProProfileOptions,
        getUsedOptions,
        createScoutingConversation,
      },
      messaging: { get },
    },
  });
  expect(button()).toBeDisabled();
  expect(getUsedOptions).not.toHaveBeenCalled();
  await dispatch(LegacyClassifiedDetailSlice.actions.set(ad as typeof AD));
  return { create: createScoutingConversation, getCredit: getProProfileOptions, dispatch };
}

test.each([
  [1, 2, [false, false]],
  [0, 2, [false, true]],
  [5, 3, [true, false]],
  [0, 3, [true, false]],
])('a credit of %d, and %d contacts on the ad', async (credit, nbContacts, shown) => {
  await open(credit, nbContacts);
  expect(sheets()).toEqual(shown);
  if (shown.includes(true)) expect(button()).toBeDisabled();
  else expect(button()).toBeEnabled();
});

test('a credit that didn’t load is no empty credit', async () => {
  await open('fails');
  expect(sheets()).toEqual([false, false]);
  expect(screen.getByRole('button', { name: 'Réessayer' })).toBeOnTheScreen();
});

test('nothing is said of a credit that is on its way', async () => {
  await open('late');
  expect(screen.queryByText(/Mandat restante/)).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('4 Piges Mandat restantes')).toBeOnTheScreen();
  expect(button()).toBeEnabled();
});

test('thirty characters go as typed, and a lost connection is told and keeps them', async () => {
  const { create } = await open(1);
  const field = () => screen.getByLabelText('Message (Obligatoire)');
  const body = 'Bonjour'.padEnd(30);
  await act(async () => fireEvent.changeText(field(), body.slice(0, 29)));
  await act(async () => fireEvent.press(button()));
  expect(screen.getByText('30 caractères minimum')).toBeOnTheScreen();

  await act(async () => fireEvent.changeText(field(), body));
  await act(async () => fireEvent.press(button()));
  expect(create.mock.calls).toEqual([[{ body, classifiedId: 'a1' }]]);
  expect(screen.getByText('Pas de réseau')).toBeOnTheScreen();
  expect(field().props.value).toBe(body);
});

const route = () => navigationRef.getCurrentRoute();
const field = () => screen.queryByLabelText('Message (Obligatoire)');

test('an agent who has already written gets the conversation, and no form before that is known', async () => {
  const get = jest.fn(async (): Promise<object> => ({ ok: false, status: 500 }));
  await open(1, 0, { ...AD, user: { uuid: 'owner' } }, get);
  expect(field()).toBeNull();
  get.mockResolvedValue({ ok: true, data: { conversations: [{ id: 'c1' }] } });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Réessayer' })));
  expect(route()).toMatchObject({ name: 'CONVERSATION_SCREEN', params: { conversationId: 'c1' } });
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain('"name":"SCOUTING_SCREEN"');
});

const OWNED = { ...AD, user: { uuid: 'owner' } };
const noneListed = async () => ({ ok: true, data: { conversations: [] } });
const begun = MessagingSlice.actions.conversationSuccess({
  conversation: { id: 'c1', classified: { id: 'a1' }, correspondant: { uuid: 'owner' }, messages: [] } as never,
});

test('nor is a second one paid for while the service doesn’t list the first', async () => {
  const { dispatch } = await open(1, 0, OWNED, noneListed);
  expect(field()).toBeOnTheScreen();
  await dispatch(begun);
  expect(route()).toMatchObject({ name: 'CONVERSATION_SCREEN', params: { conversationId: 'c1' } });
});

test.each([
  ['has arrived', [{ id: 'c1' }], { nbSent: 1, nbCreditsRead: 2, name: 'CONVERSATION_SCREEN' }],
  ['never left', [], { nbSent: 2, nbCreditsRead: 1, name: 'SCOUTING_SCREEN' }],
])('a failed letter is paid for again only once it is known that it %s', async (_, conversations, expected) => {
  let answer: object = { ok: true, data: { conversations: [] } };
  const get = () => new Promise((end) => setTimeout(() => end(answer), 100));
  const { create, getCredit } = await open(2, 0, OWNED, get);
  await wait();
  const text = 'Bonjour'.padEnd(30);
  await act(async () => fireEvent.changeText(field()!, text));
  async function send() {
    await act(async () => fireEvent.press(button()));
    await wait();
  }
  answer = { ok: false };
  await send();
  await send();
  expect([create.mock.calls.length, field()?.props.value]).toEqual([1, text]);

  answer = { ok: true, data: { conversations } };
  await send();
  const [nbSent, nbCreditsRead] = [create, getCredit].map(({ mock }) => mock.calls.length);
  expect({ nbSent, nbCreditsRead, name: route()?.name }).toEqual(expected);
});

test('a letter that took the last credit is found before its agent is told that none is left', async () => {
  const get = jest.fn(noneListed);
  const { getCredit, dispatch } = await open(1, 0, OWNED, get);
  await act(async () => fireEvent.changeText(field()!, 'Bonjour'.padEnd(30)));
  await act(async () => fireEvent.press(button()));
  getCredit.mockResolvedValue({ ok: true, data: { items: [{ type, total: 0 }] } });
  const found = { ok: true, data: { conversations: [{ id: 'c1' }] } };
  get.mockReturnValue(new Promise((end) => setTimeout(() => end(found as never), 100)));
  await dispatch(StackActions.replace({ routeName: 'SCOUTING_SCREEN', params: { slug: AD.slug } }));
  expect([field(), ...sheets()]).toEqual([null, false, false]);
  await wait();
  expect(route()?.name).toBe('CONVERSATION_SCREEN');
});

test('whoever comes back from the conversation finds the way to it in place of the form', async () => {
  const { create, dispatch } = await open(2, 0, OWNED, noneListed);
  let answer = (_: object) => {};
  create.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await act(async () => fireEvent.changeText(field()!, 'Bonjour'.padEnd(30)));
  await act(async () => fireEvent.press(button()));
  // The socket is faster.
  await dispatch(begun);
  await act(async () => answer({ ok: true, data: { conversationId: 'c1' } }));
  expect(route()?.name).toBe('CONVERSATION_SCREEN');
  await dispatch(NavigationActions.back());
  expect([route()?.name, field()]).toEqual(['SCOUTING_SCREEN', null]);
  // The service lists it neither for the ad nor in the inbox yet.
  const request = { isBackgroundRefresh: false };
  await dispatch(
    ClassifiedConversationSlice.actions.classifiedConversationSuccess({ classifiedId: AD.uuid }),
    MessagingSlice.actions.conversationListSuccess({ conversationList: [], request }),
  );
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Voir la conversation' })));
  expect(route()?.name).toBe('CONVERSATION_SCREEN');

  await dispatch(
    ClassifiedConversationSlice.actions.forgetConversation({ conversationId: 'c1' }),
    NavigationActions.back(),
  );
  expect(field()?.props.value).toBe('');
});

test('a letter that is found late to have arrived leaves its agent where they are by then', async () => {
  const { dispatch } = await open(2, 0, OWNED, noneListed);
  await act(async () => fireEvent.changeText(field()!, 'Bonjour'.padEnd(30)));
  await act(async () => fireEvent.press(button()));
  await dispatch(NavigationActions.navigate({ routeName: 'HELP' }));
  await dispatch(begun);
  expect(route()?.name).toBe('HELP');
  await dispatch(NavigationActions.back());
  expect(route()).toMatchObject({ name: 'CONVERSATION_SCREEN', params: { conversationId: 'c1' } });
});

test('the late answer about another ad leads nowhere', async () => {
  const { dispatch } = await open(1);
  const answered = async (classifiedId: string) => {
    const answer = { classifiedId, conversationId: 'c1', body: '' };
    await dispatch(ScoutingConversationSlice.actions.createScoutingConversationSuccess(answer));
    return navigationRef.getCurrentRoute()?.name;
  };
  expect(await answered('another')).toBe('SCOUTING_SCREEN');
  expect(await answered(AD.uuid)).toBe('CONVERSATION_SCREEN');
});

test('a letter on its way is not paid for again after one about another ad', async () => {
  const { create, dispatch } = await open(5, 0, AD, noneListed);
  create.mockImplementation(({ classifiedId }: any) => {
    const answer = { ok: true, data: { classifiedId, conversationId: classifiedId } };
    return new Promise((end) => setTimeout(end, classifiedId === AD.uuid ? 9000 : 0, answer));
  });
  async function send() {
    await act(async () => fireEvent.changeText(field()!, 'Bonjour'.padEnd(30)));
    await act(async () => fireEvent.press(screen.getByText('Envoyer')));
    await wait();
  }
  await send();
  await dispatch(LegacyClassifiedDetailSlice.actions.set({ ...AD, slug: 'villa', uuid: 'a2' }));
  await dispatch(navigateToScoutingScreen('villa'));
  await wait();
  await send();
  expect(route()?.name).toBe('CONVERSATION_SCREEN');
  await dispatch(NavigationActions.back());
  await dispatch(NavigationActions.back());
  expect(screen.getByRole('button', { name: 'Envoyer' })).toBeDisabled();
  await wait(9000);
  expect(route()?.params).toMatchObject({ conversationId: AD.uuid });
});
