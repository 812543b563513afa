/*
 * Exercises ads over HTTP from draft to payment, against the sandbox that `testedSandbox`
 * provides. Most tests sign in through `as`, create an ad from a small set of fields, then publish
 * or pay, and compare the answer with a partial expected state. Flags and allowances are set
 * before the step that depends on them, since they decide whether an ad goes online or waits.
 */
import { isRoute } from '@/links/routes/isRoute';
import type { WebRouteId } from '@/links/routes/WebRouteId';
import type { AccountName } from '@sandbox/accounts';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { gazetteer } from '@sandbox/places/gazetteer';

const { sandbox, call } = testedSandbox();

/**
 * Builds a location as a client would send it from the first place of this kind in Lyon. The
 * city's own entry has no street, which the rental test relies on.
 */
function inLyon(kind: string) {
  const { name, latitude, longitude, googleId } = gazetteer.find((one) => one.kind === kind && one.city === 'Lyon')!;
  return { address: name, latitude, longitude, placeId: googleId };
}

/**
 * The default ad: `create` starts from these fields, and those that a test passes replace them.
 */
const sofa = { category: 'home__furniture', type: 'offering', title: 'Canapé trois places', price: 300 };
const flat = { category: 'realestate__rent', attributes: { propertyType: 'apartment', nbSquareMeters: 40 } };
const stay = {
  category: 'vacations__rentals',
  attributes: { nbBedrooms: 0, nbSleepingPlaces: 2, defaultPrice: 80, propertyType: 'home', residenceType: 'other' },
};
/**
 * `ownerType` makes the ad professional, as `editedAd` derives `pro` from it.
 */
const proFlat = { ...flat, ownerType: 'pro' };
const proJob = { category: 'job__full_time', ownerType: 'pro' };

/**
 * Binds the calls to one member's token. `create` has only the title validated, so a test may
 * start from a draft that lacks a price or a place.
 */
async function as(account: AccountName) {
  const token = await sandbox.signIn(account);
  const put = (path: string, body: object) => call(`/api/v2/ads/${path}`, { token, method: 'PUT', body });
  const create = async (fields: object = {}) =>
    (await call('/api/v2/ads?validate=title', { token, body: { ...sofa, location: inLyon('house'), ...fields } })).data;
  const read = async (key: string) => (await call(`/api/v2/ads/${key}`, { token })).data;
  return { token, put, create, read };
}

/**
 * Gives `undefined` when the answer has no violations, so an accepted request can't pass for a
 * refused one.
 */
const refused = ({ data }: { data: { violations?: { propertyPath: string }[] } }) =>
  data.violations?.map(({ propertyPath }) => propertyPath);

test('a draft is checked on the named fields, a publication on all, and a free ad is listed at once', async () => {
  const { put, create, read } = await as('member');
  const draft = await create({ price: undefined, location: undefined });
  expect(draft).toMatchObject({ slug: 'canape-trois-places', status: 'draft', smsNotificationEnabled: false });
  expect((await create()).slug).toBe('canape-trois-places-2');

  const faulty = { ...draft, title: 'Canapé', phoneNumber: '+33612' };
  // The title is faulty as well, but only the named field is reported.
  expect(refused(await put(`${draft.uuid}?validate=phoneNumber`, faulty))).toEqual(['phoneNumber']);
  // The refused edition hasn't reached the stored ad.
  expect((await read(draft.uuid)).title).toBe(sofa.title);
  // This one is saved, faults included, because `advantage` alone is checked. The status sent
  // along is ignored: `editedAd` keeps the ad's own.
  expect((await put(`${draft.uuid}?validate=advantage`, { ...faulty, status: 'published' })).data.status).toBe('draft');
  // Publication checks the stored ad in full, so it finds the two faults just saved along with the
  // price and location missing since creation.
  expect(refused(await put(`${draft.uuid}/publish`, {}))).toEqual(['title', 'price', 'phoneNumber', 'location']);

  await put(draft.uuid, { ...sofa, location: inLyon('house') });
  await put(`${draft.uuid}/publish`, {});
  const { data: listed } = await call(`/api/v2/ads?perPage=1000&dateTo=@${Math.floor(Date.now() / 1000) - 60}`);
  expect(listed).toContainEqual(expect.objectContaining({ uuid: draft.uuid, city: 'Lyon', price: 300 }));
  // The ad is online by now, so `validate` no longer narrows the check, and the missing location
  // is refused.
  expect(refused(await put(`${draft.uuid}?validate=advantage`, sofa))).toEqual(['location']);
});

test('only its owner changes, publishes or pays for an ad', async () => {
  const { uuid } = await (await as('member')).create(flat);
  const { token, put } = await as('host');
  // Edition, publication, rental details and payment each look the ad up through `ownAd`, hence
  // the same 403.
  const answers = await Promise.all([
    put(uuid, sofa),
    put(`${uuid}/publish`, {}),
    call(`/long-term-rentals/public/classifieds/${uuid}/rental_details`, { token, method: 'PATCH', body: {} }),
    call(`/ui/classified-package/${uuid}/offers?end=published`, { token, body: {} }),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([403, 403, 403, 403]);
});

test('a rental needs a street, but the address that it had may stay or come back', async () => {
  const { put, read } = await as('host');
  const chalet = await read((await read('chalet-au-pied-des-pistes')).uuid);
  // Sends the chalet back with the attributes of `stay`, whose `defaultPrice` of 80 becomes the
  // price.
  const moveTo = (location: object) => put(chalet.uuid, { ...chalet, attributes: stay.attributes, location });

  expect(refused(await moveTo(inLyon('city')))).toEqual(['location.placeId']);
  // The same house without its place is refused as long as the ad hasn't had that address.
  expect(refused(await moveTo({ ...inLyon('house'), placeId: undefined }))).toEqual(['location.placeId']);
  expect((await moveTo(inLyon('house'))).data).toMatchObject({ city: 'Lyon', price: 80 });
  // Now the address is the current one. It is recognised by its text and coordinates, so the place
  // may be left out.
  expect((await moveTo({ ...inLyon('house'), placeId: undefined })).status).toBe(200);
  // The first address returns with its city from those the ad has had. The 7 nights survive
  // because the attributes sent hold no minimum stay, and the ad's own is then kept.
  expect((await moveTo(chalet.location)).data).toMatchObject({ city: 'Megève', attributes: { defaultMinNights: 7 } });
});

// An offered rental ignores the 4 nights of the body, and a new draft has none to keep. An
// exchange takes them.
test.each([
  ['exchange', 4],
  ['offering', undefined],
])('the minimum stay of a rental of type "%s", sent in its own body, becomes %j', async (type, defaultMinNights) => {
  const { create, read } = await as('member');
  const { uuid } = await create({ ...stay, type, defaultMinimumNights: 4 });
  expect((await read(uuid)).attributes.defaultMinNights).toBe(defaultMinNights);
});

const online = { status: 'published' };
const unpaid = { status: 'waiting_for_payment', paymentStatus: { type: 'pending' } };
const overQuota = { publicationStatus: { context: { removedReason: 'subscriptionQuotaReached' } } };

// Each list holds the outcomes of as many new ads, published one after the other by the same
// account. The order matters for job ads: two use up the credits, and the third has to wait.
test.each<[string, AccountName, object, object[]]>([
  ['an individual’s flats', 'member', flat, [online]],
  ['a subscriber’s flats', 'professional', proFlat, [online, online]],
  ['flats without a subscription', 'proUnsubscribed', proFlat, [unpaid]],
  ['job ads, of which two are paid for', 'professional', proJob, [online, online, unpaid]],
  ['a super host’s rental', 'host', stay, [{ ...unpaid, mustHaveSecureBooking: true }]],
])('publishing %s', async (_, account, fields, outcomes) => {
  // Without this flag a new job ad would go online without using a credit.
  await sandbox.setFlags({ 'professional-profile__jobs_individuals_mandatory': true });
  const { put, create } = await as(account);
  for (const outcome of outcomes) {
    expect((await put(`${(await create(fields)).uuid}/publish`, {})).data).toMatchObject(outcome);
  }
});

test.each<[string, AccountName, object, object]>([
  ['a plan', 'proUnsubscribed', proFlat, { propertyQuota: 5 }],
  ['a credit', 'professional', proJob, { jobAds: 1 }],
])('an ad that awaits its payment owes nothing once %s has put it online', async (_, account, fields, allowances) => {
  await sandbox.setFlags({ 'professional-profile__jobs_individuals_mandatory': true });
  // Takes away the seeded credits, so that the job ad of `professional` has to wait at first.
  await sandbox.control('allowances', { account, jobAds: 0 });
  const { put, create } = await as(account);
  const publish = async ({ uuid }: { uuid: string }) => (await put(`${uuid}/publish`, {})).data;
  const ad = await create(fields);
  expect(await publish(ad)).toMatchObject(unpaid);

  // With the flag off, only the pending payment still sends the job ad through the credits.
  await sandbox.setFlags({ 'professional-profile__jobs_individuals_mandatory': false });
  await sandbox.control('allowances', { account, ...allowances });
  const published = await publish(ad);
  // Both are looked at because the plan removes the payment status while the credit turns it into
  // `paid`.
  expect([published.status, published.paymentStatus?.type]).not.toContain('pending');
  expect(published).toMatchObject(online);
});

test('a quota stops one ad more, and no update', async () => {
  await sandbox.control('allowances', { account: 'proNew', propertyQuota: 1 });
  const { put, create } = await as('proNew');
  const [first, second] = [await create(proFlat), await create(proFlat)];
  const publish = async ({ uuid }: { uuid: string }) => (await put(`${uuid}/publish`, {})).data;
  // The third call publishes the first ad again. That is an update, let through before the quota
  // is looked at, although the quota of 1 is full.
  expect([await publish(first), await publish(second), await publish(first)]).toMatchObject([
    online,
    overQuota,
    online,
  ]);
});

test('rental details are checked, then kept in the ad', async () => {
  const { token, create, read } = await as('member');
  const { uuid } = await create(flat);
  const patch = (availabilityDate: string) =>
    call(`/long-term-rentals/public/classifieds/${uuid}/rental_details`, {
      token,
      method: 'PATCH',
      body: { contractType: 'sublease', availabilityDate },
    });
  // The first date lacks its zeros and the second doesn't exist. The contract type is valid, so
  // the date alone causes the 422.
  expect([(await patch('2031-1-3')).status, (await patch('2031-02-30')).status]).toEqual([422, 422]);
  await patch('2031-01-03');
  expect((await read(uuid)).attributes).toMatchObject({
    rentalContractType: 'sublease',
    rentalAvailabilityDate: '2031-01-03',
  });
});

test.each<[string, string, WebRouteId]>([
  ['/ui/classified-package/{uuid}/offers', 'published', 'next__ui__create-classified__uuid__publish'],
  ['/ui/classified-package/{uuid}/offers', 'profile', 'next__ui__profiles__profileId'],
  ['/ui/classified-package/{uuid}/offers', 'plan', 'next__ui__profiles__profileId__plan__real_estate'],
  ['/ui/classified-package/{uuid}/offers/job', 'dashboard', 'next__ui__profiles__profileId__dashboard'],
  ['/uk/post/{slug}/options', 'bought', 'qox_app_ad_show'],
])('paying at %s puts the ad online, and "%s" leads to %s', async (page, end, route) => {
  const { token, put, create, read } = await as('proUnsubscribed');
  const { uuid, slug } = await create(proFlat);
  // Without a subscription the flat now waits for payment, which is the state that the page has to
  // settle.
  await put(`${uuid}/publish`, {});

  const address = `${sandbox.origin}${page.replace('{uuid}', uuid).replace('{slug}', slug)}?end=${end}`;
  // The redirect isn't followed, because its `location` header is what the test reads.
  const { headers } = await fetch(address, {
    method: 'POST',
    headers: { 'x-session-token': token },
    redirect: 'manual',
  });
  expect(isRoute(route, headers.get('location')!)).toBe(true);
  expect(await read(uuid)).toMatchObject({ ...online, paymentStatus: { type: 'paid' } });
});
