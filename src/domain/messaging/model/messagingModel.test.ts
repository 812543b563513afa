/*
 * Checks how what the messaging API sends is turned into the records that the app holds: whole
 * conversations, single attachments, and the short ad of a conversation reopened as an ad. The
 * conversation cases need a signed-in member, since the result depends on whose side it is read
 * from. Each table gives wire input beside the whole or partial record expected of it.
 */
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { startStore } from '@test/startStore';
import type { MessagingApiConversation } from './Conversation';
import { ConversationClassifiedHelpers } from './ConversationClassifiedHelpers';
import { normalizeMessage, type MessagingApiAttachment } from './Message';
import { normalizeConversation } from './normalizeConversation';

/**
 * A null text stands in every message by default, so that each test that uses one also covers a
 * message without words.
 */
const wireMessage = (id: string, createdAt = '2024-05-03T10:00:00Z') => ({
  id,
  createdAt,
  text: null,
  authorUserId: 'you',
  conversationId: 'c',
});

const bare = { id: 'c', createdAt: '2024-05-01T08:00:00Z' };

// The other member is found by comparing ids with that of the profile in the store, so 'me' has to
// be there before a conversation is normalized.
beforeEach(() => startStore().store.dispatch(CurrentUserSlice.actions.updateProfile({ uuid: 'me' })));

test('a conversation is read from the member’s side, oldest message first', () => {
  // The empty id and the member's own come first among the participants, and the own cursor first
  // among the cursors, so taking the first of either would fail.
  const wire = {
    ...bare,
    status: 'active',
    title: 'Table',
    other: 'kept',
    unreadMessageCount: 2,
    participants: [
      { id: '' },
      { id: 'me' },
      // Some members have no last name.
      { id: 'you', firstName: 'Marc', fullName: null as never, pictureUrl: 'face', referrerCount: 4 },
    ],
    messages: [wireMessage('second', '2024-05-04T10:00:00Z'), wireMessage('first')],
    flags: ['unheard_of'],
    expectedReplier: 'me',
    ad: { id: 'ad', pictureUrl: 'photo', formattedPrice: '450 €', ownerId: 'me', isOnlineBookingActivated: true },
    cursorsRead: [
      { userId: 'me', cursorRead: 'first' },
      { userId: 'you', cursorRead: 'second' },
    ],
  };
  // Messages arrive newest first: updatedAt is the date of 'second', 4 May, although 'second' ends
  // up last in the list.
  expect(normalizeConversation(wire)).toEqual({
    ...bare,
    status: 'active',
    isActive: true,
    title: 'Table',
    other: 'kept',
    updatedAt: '2024-05-04T10:00:00Z',
    nbUnreadMessages: 2,
    correspondant: { uuid: 'you', vanity: '', firstName: 'Marc', picture: 'face', nbSponsors: 4 },
    messages: ['first', 'second'].map((id) => expect.objectContaining({ id, text: '', from: 'you' })),
    flags: ['unheard_of'],
    expectedReplierId: 'me',
    classified: { ...wire.ad, picture: 'photo', price: '450 €', owner: 'me', onlineBookingActivated: true },
    cursorRead: 'second',
  });
});

// Absent, empty and null fields must give the same record. The middle row has only the member's
// own cursor, which is not to be taken for the other's.
test.each<Partial<MessagingApiConversation>>([
  {},
  { status: 'disabled', participants: [{ id: 'me' }], cursorsRead: [{ userId: 'me', cursorRead: 'm' }], messages: [] },
  { title: null, participants: null, messages: null, flags: null, expectedReplier: null, ad: null, cursorsRead: null },
])('%j is an inactive conversation with nobody', (fields) => {
  expect(normalizeConversation({ ...bare, ...fields })).toEqual({
    ...bare,
    status: fields.status,
    title: '',
    isActive: false,
    updatedAt: bare.createdAt,
    correspondant: { vanity: '' },
    nbUnreadMessages: 0,
    messages: [],
    flags: [],
  });
});

const imageData = { width: 4, height: 3, blurHash: 'L0' };
const pdfData = { name: 'bail.pdf' };

// An attachment is an image or a pdf only when its exact type and the matching metadata are both
// there; otherwise it is 'other' and its metadata is left out. A null url is dropped as well, and
// so is the upload address.
test.each<[MessagingApiAttachment, object | undefined]>([
  [
    { type: 'image/png', url: 'u', imageData },
    { type: 'image', mime: 'image/png', url: 'u', imageMetadata: imageData },
  ],
  [
    { type: 'application/pdf', url: null, pdfData, uploadUrl: 'secret' },
    { type: 'pdf', mime: 'application/pdf', pdfMetadata: pdfData },
  ],
  [{ type: 'image/png', pdfData }, { type: 'other' }],
  [{ type: 'application/pdf' }, { type: 'other' }],
  [{ type: 'APPLICATION/PDF', pdfData }, { type: 'other' }],
  [
    { type: 'video/mp4', url: 'u', imageData },
    { type: 'other', url: 'u' },
  ],
])('the attachment %j', (attachment, expected) => {
  expect(normalizeMessage({ ...wireMessage('m'), attachment }).attachment).toEqual(expected);
});

// The amount is read out of a formatted price: spaces between digits go, narrow ones included, and
// so do the decimals, so '1 350,50 €' gives '1350'. A price without digits gives none.
test.each([
  ['120 € / nuit', '120'],
  ['1\u202f350,50\u00a0€', '1350'],
  ['Gratuit', undefined],
  [undefined, undefined],
])('a short ad at %s opens as an ad', (price, amount) => {
  const short = { id: 'ad', price, picture: 'photo', owner: 'you', ownerId: 'you', currency: 'EUR' };
  const ad = ConversationClassifiedHelpers.toNewClassified(short);
  expect(ad).toMatchObject({ uuid: 'ad', imageUrl: 'photo', ownerId: 'you' });
  expect([ad.owner, ad.price?.price]).toEqual([undefined, amount]);
});
