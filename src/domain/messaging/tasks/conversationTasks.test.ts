import { createConversationRequest } from '@/core/createConversationRequest';
import { BookingSelectors, BookingSlice } from '@/domain/bookings/store/BookingSlice';
import {
  ClassifiedConversationSelectors,
  ClassifiedConversationSlice,
} from '@/domain/classified/store/details/relatedRecordSlices';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { navigationRef } from '@/navigation/navigationRef';
import { findAd } from '@sandbox/ads/ads';
import { findBooking } from '@sandbox/bookings/bookings';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { memberUuid } from '@sandbox/members/members';
import { conversationsOf, nbUnreadOf } from '@sandbox/messaging/conversations';
import { seededConversationId } from '@sandbox/messaging/conversations.seed';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { messaging } from '../feature';
import { MessagingSelectors as selectors, MessagingSlice } from '../store/MessagingSlice';

const sandbox = withSandbox();
const { actions } = MessagingSlice;
const { listBookingsRequest, listBookingsSuccess } = BookingSlice.actions;
const me = memberUuid('member');

async function opened(name: Parameters<typeof seededConversationId>[0]) {
  const app = await signedInStore(sandbox);
  const conversationId = seededConversationId(name);
  await app.run(actions.requestConversation({ conversationId }), actions.fullClassifiedSuccess);
  return { ...app, conversationId, item: () => selectors.conversationById(app.store.getState(), conversationId) };
}

test('the list comes page by page with its bookings, and the unread total only grows', async () => {
  const { run } = await signedInStore(sandbox);
  let state = await run(actions.requestConversationList(), listBookingsSuccess);
  expect(selectors.conversationList(state)).toHaveLength(20);
  const { conversationId } = findBooking(seededBookingUuid('sent'))!;
  expect(BookingSelectors.bookingsByConversationId(state, conversationId)).not.toEqual([]);

  while (selectors.hasMoreItems(state)) {
    state = await run(actions.requestConversationList(selectors.nextPage(state)), listBookingsRequest);
  }
  const all = conversationsOf(me);
  expect(selectors.conversationList(state)).toHaveLength(all.length);
  expect(messaging.tabBar!.messagingUnreadCount!(state)).toBe(all.reduce((sum, one) => sum + nbUnreadOf(me, one), 0));

  state = await run(actions.requestUpdate(), listBookingsRequest);
  expect(selectors.conversationList(state)).toHaveLength(all.length);
  const queries = (await sandbox.requests('/messaging/public')).map(({ query }) => Object.keys(query));
  expect(queries).toEqual([[], ['nextPageToken'], ['nextPageToken'], []]);
});

test.each([
  [{ status: 200, body: {} }, 'RESOLVED', []],
  [{ status: 200 }, 'REJECTED', [expect.stringContaining('code 200')]],
  [{ status: 503, body: { title: 'Fermé', detail: '<b>tôt' } }, 'REJECTED', ['Fermé\n<\u2060b>tôt']],
])('a list that answers %j', async (fault, status, told) => {
  const { run, toasts, actions: seen } = await signedInStore(sandbox, 'pending');
  await sandbox.fault({ path: '/conversations', ...fault });
  const ends = [actions.conversationListSuccess, actions.conversationListFailure];
  const state = await run(actions.requestConversationList(), ...ends);
  expect([selectors.requestStatusType(state), toasts()]).toEqual([status, told]);
  // What refreshes by itself tells nothing, and keeps quiet over whatever screen is in front.
  if (status === 'REJECTED') await run(actions.requestUpdate(), ...ends);
  expect(toasts()).toEqual([]);
  expect(seen.filter(listBookingsRequest.match)).toEqual([]);
});

test('a conversation brings its bookings, then its ad, and disturbs no other', async () => {
  const { store, actions: seen, until } = await signedInStore(sandbox);
  const ids = [findBooking(seededBookingUuid('sent'))!.conversationId!, seededConversationId('unread')];
  await sandbox.fault({ path: '/v2/ads/', delay: 100 });
  for (const conversationId of ids) store.dispatch(actions.requestConversation({ conversationId }));
  await until((state) => ids.every((id) => selectors.fullClassifiedById(state, id)?.description));

  const start = seen.findIndex(
    (one) => actions.conversationSuccess.match(one) && one.payload.conversation.id === ids[0],
  );
  expect(seen.slice(start + 1, start + 3)).toEqual([
    listBookingsRequest({ filters: { conversationId: ids[0] } }),
    expect.objectContaining({ type: actions.requestFullClassified.type }),
  ]);
  expect(seen.filter(listBookingsRequest.match)).toHaveLength(1);
});

test('another member’s conversation is a failure that is told', async () => {
  const { run, toasts } = await signedInStore(sandbox, 'host');
  const conversationId = seededConversationId('unread');
  const state = await run(actions.requestConversation({ conversationId }), actions.conversationFailure);
  const error = 'Cette conversation n’existe pas.';
  expect(selectors.conversationStateById(state, conversationId)).toEqual({ requestStatusType: 'REJECTED', error });
  expect(toasts()).toEqual([error]);
});

test('an answer that is no conversation ends the request too', async () => {
  const { run } = await signedInStore(sandbox);
  const conversationId = seededConversationId('unread');
  await sandbox.fault({ path: conversationId, body: {} });
  const state = await run(
    actions.requestConversation({ conversationId }),
    actions.conversationSuccess,
    actions.conversationFailure,
  );
  expect(selectors.conversationStateById(state, conversationId)?.requestStatusType).toBe('REJECTED');
});

test('reading shows at once, is undone in silence when it fails, and never names an unsent message', async () => {
  const { store, run, until, toasts, item, conversationId: id } = await opened('unread');
  const newest = selectors.lastMessageById(store.getState(), id)!;
  await sandbox.fault({ path: `${id}/m`, status: 500, times: 2 });
  const message = { ...newest, id: 'local', from: me, title: '', isReplyExpected: false } as never;
  await run(actions.sendMessage({ conversationId: id, message }), actions.messageSentFailure);

  store.dispatch(actions.requestMarkConversationAsRead({ id }));
  expect(item()?.nbUnreadMessages).toBe(0);
  await until(() => item()?.nbUnreadMessages === 3);

  await run(actions.requestMarkConversationAsRead({ id }), actions.conversationListSuccess);
  expect(item()?.nbUnreadMessages).toBe(0);
  expect((await sandbox.requests('mark_as_read')).at(-1)?.body).toEqual({ cursorRead: newest.id });
  expect(toasts()).toEqual([]);
});

test('a request for a reply is withdrawn at once, and comes back when that fails', async () => {
  const { store, run, until, toasts, item, conversationId } = await opened('responseRequested');
  await sandbox.fault({ path: 'cancel_expected_replier', abort: true, times: 1 });
  // A double tap sends once, or the second press would undo the way back.
  for (let press = 0; press < 2; press++) store.dispatch(actions.requestCancelExpectedReplier({ conversationId }));
  expect(item()?.expectedReplierId).toBeUndefined();
  await until(() => item()?.expectedReplierId === me);
  expect(await sandbox.requests('cancel_expected_replier')).toHaveLength(1);
  expect(toasts()).toEqual(['Problème de connexion Internet. Veuillez réessayer ultérieurement.']);

  await run(actions.requestCancelExpectedReplier({ conversationId }), actions.cancelExpectedReplierSuccess);
  await run(actions.requestConversation({ conversationId }), actions.fullClassifiedSuccess);
  expect(item()?.expectedReplierId).toBeUndefined();
});

test('of two conversations deleted together, the one that is refused stays', async () => {
  const { store, run, until, toasts } = await signedInStore(sandbox);
  await run(actions.requestConversationList(), listBookingsSuccess);
  const [gone, kept] = [seededConversationId('deactivated'), seededConversationId('unread')];
  await sandbox.fault({ path: `${kept}/hide`, status: 500 });
  for (const conversationId of [gone, kept]) store.dispatch(actions.requestDeleteConversation({ conversationId }));
  await until((state) => !selectors.conversationStateById(state, gone) && toasts().length === 1);

  const state = await run(actions.requestConversationList(), listBookingsSuccess);
  expect(selectors.conversationById(state, gone)).toBeUndefined();
  expect(selectors.conversationStateById(state, kept)).toMatchObject({ deleteStatusType: 'REJECTED', item: {} });
});

test('an ad has no conversation until one is created; it is then opened, and found again until it is deleted', async () => {
  const { store, run, actions: seen } = await signedInStore(sandbox);
  const { uuid: classifiedId, owner } = findAd('commode-louis-philippe-en-noyer')!;
  const ofAd = ClassifiedConversationSlice.actions;
  async function lookUp() {
    const asked = ofAd.requestClassifiedConversation({ classifiedId, ownerId: owner.uuid });
    return ClassifiedConversationSelectors.conversation(
      await run(asked, ofAd.classifiedConversationSuccess),
      classifiedId,
    );
  }
  expect(await lookUp()).toBeUndefined();

  const state = await run(
    createConversationRequest({ classifiedId, correspondantId: owner.uuid }),
    actions.conversationSuccess,
  );
  const [{ id, classified, correspondant }] = selectors.conversationList(state);
  expect([classified?.id, correspondant.uuid]).toEqual([classifiedId, owner.uuid]);
  expect(seen).toContainEqual(navigateToConversation(id));
  const posted = (await sandbox.requests('/conversations')).find(({ method }) => method === 'POST');
  expect(posted?.body).toEqual({ title: '', participantIds: [me, owner.uuid], adId: classifiedId });
  expect((await lookUp())?.id).toBe(id);

  const justBegun = { classifiedId, conversation: { id, isJustBegun: true } };
  store.dispatch(ofAd.classifiedConversationSuccess(justBegun));
  await run(actions.requestDeleteConversation({ conversationId: id }), ofAd.forgetConversation);
  expect(await lookUp()).toBeUndefined();
});

describe('a conversation that is created late', () => {
  afterEach(() => void jest.restoreAllMocks());

  test('opens only for who still stands there, and for who has come back and pressed again', async () => {
    const { store, until, actions: seen } = await signedInStore(sandbox);
    const route = jest.spyOn(navigationRef, 'getCurrentRoute');
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'dispatch').mockImplementation();
    const standOn = (key: string) => route.mockReturnValue({ key, name: 'CLASSIFIED_DETAIL' });
    const { uuid: classifiedId, owner } = findAd('commode-louis-philippe-en-noyer')!;
    const press = () => store.dispatch(createConversationRequest({ classifiedId, correspondantId: owner.uuid }));
    const opened = () => seen.filter(({ type }) => type === navigateToConversation('').type);

    standOn('ad');
    press();
    standOn('home');
    await until((state) => selectors.conversationList(state).length === 1);
    expect(opened()).toEqual([]);

    await sandbox.fault({ path: '/conversations', method: 'POST', delay: 300, times: 1 });
    standOn('ad, again');
    press();
    standOn('ad, a third time');
    press();
    await until(() => opened().length === 1);
  });
});

test('a conversation that can’t be created is told, and nothing opens', async () => {
  const { store, until, toasts, actions: seen } = await signedInStore(sandbox);
  store.dispatch(createConversationRequest({ correspondantId: 'nobody' }));
  await until(() => toasts().includes('Ce membre n’existe pas.'));
  expect(seen.map(({ type }) => type)).not.toContain(navigateToConversation('').type);
});
