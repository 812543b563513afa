import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { api } from './api';
import { create } from './platformClient';

const sandbox = withSandbox();
const platform = create();

let store: ReturnType<typeof startStore>['store'];
beforeEach(() => void ({ store } = startStore({ sandbox })));

const RELATIONS = '/api/v2/membership/relations';
const wider = { uuid: 'u', price: 5, note: 'not sent' };

// One case for each way in which a row or a function shapes its request.
test.each<[string, () => Promise<unknown>, { query?: object; body?: object }?]>([
  [`GET ${RELATIONS}/a%2F..%3F_b`, () => platform.getMemberRelation({ memberId: 'a/..?', relatedMemberId: 'b' })],
  ['GET /api/v2/ads/%252E%252E/phone_number', () => platform.getPhoneNumber({ slug: '..' })],
  ['DELETE /api/v2/ad_searches/7', () => platform.deleteSearch(7)],
  ['POST /api/v2/bookings/u/approve', () => platform.approveBooking(wider)],
  ['POST /api/v2/accounts', platform.createStripeAccount, { body: {} }],
  ['PUT /api/v2/price_alerts/u', () => platform.updatePriceAlert(wider), { body: { price: 5 } }],
  ['GET /api/v2/profiles/p', () => platform.getProProfile({ id: 'p' }), { query: { id: 'p' } }],
  ['GET /api/v2/members/v/referrers', () => platform.getSponsors({ vanity: 'v', page: 2 }), { query: { page: '2' } }],
  [
    'DELETE /api/v2/profile_bookmarks/b',
    () => platform.removeProfileBookmark({ profileBookmarkId: 'b' }),
    { query: { profileBookmarkId: 'b' } },
  ],
  [
    'GET /api/v2/price_alerts',
    () => platform.listPriceAlert({ classified: '/a&b=c' }),
    { query: { classified: '/a&b=c' } },
  ],
  [
    'GET /api/v2/invoices',
    () => platform.getInvoices({ profileId: 'p' }),
    { query: { order: 'desc', profileId: 'p' } },
  ],
  ['GET /api/v2/referrals', () => platform.getPendingReferees(), { query: { type: 'pending_referees' } }],
  ['GET /api/v2/referrals', () => platform.getPendingReferees({ type: 'own' }), { query: { type: 'own' } }],
  [
    `GET ${RELATIONS}`,
    () => platform.getPendingSponsorships({ status: 'own', ids: ['a'] }),
    { query: { status: 'PENDING', direction: 'OUT', ids: ['a'] } },
  ],
  [
    `POST ${RELATIONS}`,
    () => platform.acceptSponsorship({ relationId: 'r', relationship: undefined }),
    { body: { relationId: 'r', action: 'ACCEPT', relationship: '' } },
  ],
  [
    'POST /api/v2/ads',
    () => platform.createClassified({ title: 't' }, ['title', 'price']),
    { query: { validate: 'title,price' }, body: { title: 't' } },
  ],
  ['PUT /api/v2/ads', () => platform.updateClassified({ title: 't' }), { body: { title: 't' } }],
  ['PUT /api/v2/ads/u', () => platform.updateClassified(wider), { body: wider }],
  ['POST /api/v2/reviews', () => platform.reviewProProfile({ rating: 5 }), { body: { rating: 5 } }],
  ['PUT /api/v2/reviews/r', () => platform.reviewProProfile({ id: 'r' }), { body: { id: 'r' } }],
  [
    'PUT /api/v2/members/v',
    () => platform.updateUser({ 'Content-Type': 'application/ld+json' }, { vanity: 'v', imageUrl: 'i' }),
    { body: { vanity: 'v', imageUrl: 'i' } },
  ],
  ['GET /membership/public/members/m/stats', () => platform.getMemberStatistics('m')],
  [
    'GET /vacation/public/classifieds/c',
    () => platform.getVacationClassified('c'),
    { query: { expand: 'details,ownerDetails,location,photos' } },
  ],
  ['GET /vacation/public/questions', () => platform.getQuestions({ memberId: 'm' }), { query: { memberFromId: 'm' } }],
  [
    'POST /vacation/public/questions',
    () => platform.createQuestion({ classifiedId: 'c', topic: 't' }),
    { body: { classifiedId: 'c', topic: 't', start: null, end: null } },
  ],
  [
    'POST /vacation/public/questions',
    () =>
      platform.createQuestion({
        classifiedId: 'c',
        topic: 't',
        period: { start: '2030-07-01', end: new Date(2030, 6, 8, 23, 30) },
      }),
    { body: { classifiedId: 'c', topic: 't', start: '2030-07-01', end: '2030-07-08' } },
  ],
  [
    'PATCH /vacation/public/classified/c/calendar',
    () => platform.updateCalendarDefaults({ classifiedId: 'c', defaultPricePerNight: 19.99 }),
    { body: { defaultPriceNight100: 1999 } },
  ],
  [
    'PATCH /vacation/public/classified/c/calendar',
    () => platform.updateCalendarDefaults({ classifiedId: 'c', defaultPricePerNight: 0, defaultMinimumNights: 2 }),
    { body: { defaultMinNights: 2 } },
  ],
])('%s (case %#)', async (...[line, call, expected]) => {
  await call();
  const [{ method, path, query, body }] = await sandbox.requests();
  const { appVersion: _, appOrigin: __, ...own } = query;
  expect({ line: `${method} ${path}`, query: own, body }).toEqual({ line, query: {}, ...expected });
});

test.each<[string, () => Promise<unknown>, object]>([
  ['the current format', () => platform.getBooking({ uuid: 'u' }), { ok: false, data: { title: 'EMPTY_DATA' } }],
  ['the older format', () => platform.getClassified({ slug: 's' }), { ok: false, data: { success: false } }],
  ['the professional format', platform.getJobs, { ok: false, data: { violations: [] } }],
  ['the vacation service', platform.getPendingBookingInvites, { ok: false, status: 0, data: { title: 'EMPTY_DATA' } }],
  ['no format', () => platform.deleteClassified({ uuid: 'u' }), { ok: true, status: 200, data: undefined }],
  ['equipment, of which there may be none', () => platform.getEquipments('c'), { ok: true, data: [] }],
])('an empty 200 for %s', async (_, call, expected) => {
  await sandbox.fault({ path: '/', status: 200 });
  expect(await call()).toMatchObject(expected);
});

test.each([
  [
    { title: 'Gone', status: 404, detail: 'Sold', type: 'x' },
    { title: 'Gone', type: 404, detail: 'Sold' },
  ],
  [
    { title: 'Taken', status: 409 },
    { title: 'Taken', type: 409, detail: '' },
  ],
  [undefined, { title: 'Unknown error caught', type: 'Unknown', detail: '' }],
])('a failure of the vacation service with the body %j takes the platform’s shape', async (body, expected) => {
  await sandbox.fault({ path: 'vacation', status: 404, body });
  const { status, data } = await platform.getEquipments('c');
  expect([status, data]).toEqual([404, expected]);
});

describe('the list of bookings', () => {
  async function list(count: number, filters = {}) {
    store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: await sandbox.signIn('empty') }));
    await sandbox.control('bookings', { account: 'empty', count });
    return platform.listBookings(filters);
  }

  test.each([
    [45, {}, 45, [undefined, '2']],
    [30, {}, 30, [undefined]],
    [45, { page: 2, itemsPerPage: 20 }, 25, ['2', '3']],
    [45, { itemsPerPage: 0 }, 0, [undefined]],
  ])('of %i, asked with %j, is one list of %i', async (count, filters, length, pages) => {
    const { data } = await list(count, filters);
    expect(new Set((data as { uuid: string }[]).map(({ uuid }) => uuid)).size).toBe(length);
    expect((await sandbox.requests('bookings')).map(({ query }) => query.page)).toEqual(pages);
  });

  test.each([
    ['repeats itself', [{ uuid: 'a' }], 2],
    ['is empty', [], 1],
  ])('ends at a page that %s, whatever the total says', async (_, data, nbPages) => {
    const get = jest.spyOn(api, 'get').mockResolvedValue({ ok: true, headers: { 'total-items': '900' }, data });
    expect((await platform.listBookings()).data).toEqual(data);
    expect(get).toHaveBeenCalledTimes(nbPages);
    get.mockRestore();
  });

  test('is the failure of its second page', async () => {
    await sandbox.fault({ path: 'bookings', delay: 1, times: 1 });
    await sandbox.fault({ path: 'bookings', status: 503, body: { title: 'Down' } });
    expect(await list(45)).toMatchObject({ ok: false, status: 503, data: { title: 'Down' } });
  });
});
