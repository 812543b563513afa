import type { Action } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { toHundredths } from '@/core/hundredths';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedPeriodsSlice } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { UserClassifiedsSelectors, UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import type { AccountName } from '@sandbox/accounts';
import { findAd } from '@sandbox/ads/ads';
import { toCurrentAd } from '@sandbox/ads/toCurrentAd';
import { memberOf } from '@sandbox/members/members';
import { UNPAID_RENTAL } from '@sandbox/publishing/hostRentals.seed';
import { withSandbox } from '@sandbox/withSandbox';
import { flagsOn, type FlagName } from '@test/flagsOn';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import { makeReadingsOld } from './readAgain';

const sandbox = withSandbox();
afterEach(() => jest.restoreAllMocks());
const creation = ClassifiedCreationSlice.actions;
const periods = ClassifiedPeriodsSlice.actions;
const { getClassifiedSuccess, getClassifiedError, publishClassifiedError } = creation;

const DRAFT_RENTAL = 'pied-a-terre-aux-chartrons';
const ARMCHAIR = 'fauteuil-en-velours';
const PUBLISHED_RENTAL = 'chalet-au-pied-des-pistes';
const FLAT = 'deux-pieces-sur-jardin-pres-du-chateau';
const REFUSED = 'Cette annonce a été refusée par la modération.';

const sofa: NewClassified = {
  category: 'home__furniture',
  type: 'offering',
  ownerType: 'INDIVIDUAL',
  title: 'Canapé en velours',
};
const euros = (price: string) => ({ price: { price, currency: 'EUR' } });
const location = {
  provider: 'local',
  id: '',
  name: 'Lyon',
  infos: '',
  radius: 0,
  coordinate: { latitude: 45.76, longitude: 4.84 },
} as const;

/** A member at a seeded ad, or at a new draft. */
async function writing(account: AccountName, ad: string | NewClassified, flag?: FlagName) {
  const member = await signedInStore(sandbox, account);
  const { store, run, actions } = member;
  flagsOn(flag).forEach(store.dispatch);
  const load = (uuid?: string) =>
    run(creation.getClassifiedRequest({ classified: { uuid } }), creation.setClassifiedBackup, getClassifiedError);
  if (typeof ad === 'string') await load(keysOfAd(ad).uuid);
  else await run(creation.createClassifiedRequest({ classified: ad }), getClassifiedSuccess, getClassifiedError);

  const state = () => store.getState().ClassifiedCreation;
  const uuid = state().item?.uuid;
  return {
    ...member,
    state,
    change: (...changes: NewClassified[]) => changes.forEach((change) => store.dispatch(creation.setField(change))),
    publish: (isClassifiedCreation = true) =>
      run(
        creation.publishClassifiedRequest({ isClassifiedCreation }),
        getClassifiedSuccess,
        getClassifiedError,
        publishClassifiedError,
      ),
    reloaded: async () => (await load(uuid)).ClassifiedCreation.item,
    routes: () => actions.flatMap(({ routeName }) => (routeName as string | undefined) ?? []),
  };
}

const sent = async (method: string, path: string) =>
  (await sandbox.requests(path)).filter((one) => one.method === method);
const saves = async () => (await sent('PUT', 'v2/ads')).filter(({ path }) => !path.endsWith('publish'));
const onSave = (fault: object) => sandbox.fault({ path: 'v2/ads/', method: 'PUT', ...fault });

test('a new draft opens its first step, and a refused one is told', async () => {
  const { actions, state } = await writing('member', sofa);
  expect(state().item).toMatchObject({ ...sofa, publicationStatus: 'draft' });
  expect(actions.find(({ routeName }) => routeName)).toMatchObject({
    routeName: 'AD_CREATION_FLOW',
    params: { step: { title: 'Décrivez votre annonce' }, initialClassified: sofa },
  });

  // The first screen shows it at the title, which a recruiting space has left behind.
  const classified = { ...sofa, title: 'Écrire à moi@example.com' };
  const refused = await writing('member', classified);
  expect(refused.state()).toMatchObject({ statusType: 'REJECTED', violations: { title: expect.any(String) } });
  expect(refused.toasts()).toEqual([]);
  await refused.run(creation.createClassifiedRequest({ classified, source: 'pro_profile' }), getClassifiedError);
  expect(refused.toasts()).toEqual(['Le titre ne peut contenir ni adresse e-mail ni lien.']);
  await sandbox.fault({ path: 'v2/ads', method: 'POST', status: 500, times: 1 });
  const failed = await writing('member', sofa);
  expect(failed.toasts()).toEqual(['Une erreur est survenue lors de la création de votre annonce']);
});

test('quick changes go one save at a time, and arrive although the member has left', async () => {
  const { change, store, reloaded } = await writing('member', sofa);
  await onSave({ delay: 150, times: 1 });
  change(euros('10'), euros('20'), { title: 'Canapé en lin lavé' });
  store.dispatch(creation.reset());

  expect(await reloaded()).toMatchObject({ ...euros('20'), title: 'Canapé en lin lavé' });
  expect((await saves()).map(({ query }) => query.validate)).toEqual(['price', 'price,title']);
});

test('a renamed ad has its new title in the owner’s list, as soon as it is saved', async () => {
  const { change, store, state, until } = await writing('seller', ARMCHAIR);
  const { vanity } = memberOf('seller');
  const row = { uuid: state().item!.uuid!, slug: ARMCHAIR, title: 'Fauteuil en velours', nbVisits: 3 };
  store.dispatch(UserClassifiedsSlice.actions.listSuccess({ vanity, items: [row], page: 1, nbResults: 1 }));
  const held = () => UserClassifiedsSelectors.classifieds(store.getState(), vanity)[0];
  change({ title: 'Fauteuil en velours bleu' });
  store.dispatch(creation.reset());
  await until(() => held().title === 'Fauteuil en velours bleu');
  expect(held()).toMatchObject({ nbVisits: 3, price: 140 });
});

test('a refusal shows on its card, unless the value has been replaced, and holds no other field back', async () => {
  const { change, state, until, toasts, reloaded } = await writing('member', sofa);
  change(euros('99999999'), euros('20'), { title: 'Écrire à moi@example.com' });
  await until(() => state().violations?.title);
  expect([Object.keys(state().violations!), toasts()]).toEqual([['title'], []]);

  change({ advantage: 'discount' });
  expect(await reloaded()).toMatchObject({ advantage: 'discount' });
});

test('a rental’s defaults reach its calendar, and no answer undoes a change', async () => {
  const { change, state, until, actions, reloaded } = await writing('host', DRAFT_RENTAL);
  actions.length = 0;
  change({ defaultPrice: 85 }, { defaultMinimumNights: 4 }, { title: 'Deux-pièces aux Chartrons' });
  await until(() => actions.filter(getClassifiedSuccess.match).length === 2);

  const changed = { defaultPrice: 85, defaultMinimumNights: 4, title: 'Deux-pièces aux Chartrons' };
  expect(state().item).toMatchObject(changed);
  change({ nbBedrooms: 2 });
  expect(await reloaded()).toMatchObject(changed);
  const bodies = (await sent('PATCH', '/calendar')).map(({ body }) => body);
  expect(bodies).toEqual([{ defaultPriceNight100: 8500 }, { defaultMinNights: 4 }]);
});

test('a rental let by the week keeps that price, and its calendar gets a seventh of it', async () => {
  const { change, reloaded, until, state, store } = await writing('host', DRAFT_RENTAL);
  change({ defaultPriceType: 'week' }, { defaultPrice: 700 }, { defaultPrice: 650 });
  expect(await reloaded()).toMatchObject({ defaultPriceType: 'week', defaultPrice: 650, defaultPricePerNight: 92.86 });
  store.dispatch(creation.setFields({ defaultPriceType: 'day' }));
  expect(await reloaded()).toMatchObject({ defaultPrice: 650 });
  await until(() => state().item);
  const bodies = (await sent('PATCH', '/calendar')).map(({ body }) => body);
  expect(bodies.at(0)).toEqual({ defaultPriceNight100: 1357 });
  expect(bodies.slice(-2)).toEqual([{ defaultPriceNight100: 9286 }, { defaultPriceNight100: 65000 }]);
});

test.each([
  ['hours after the ad was read', (now: number) => void jest.spyOn(Date, 'now').mockReturnValue(now + 10 * 3600_000)],
  ['after a return to the application', makeReadingsOld],
  ['after a change of its calendar', () => periods.updateCalendarDefaultsSucceed(keysOfAd(ARMCHAIR))],
  ['after a visit to its calendar', () => periods.classifiedPeriodsClear(keysOfAd(ARMCHAIR))],
])('a save %s keeps what was changed there, or doesn’t leave', async (_, happen) => {
  const { change, until, state, toasts, store } = await writing('seller', ARMCHAIR);
  const action = happen(Date.now());
  if (action) store.dispatch(action);
  const reading = { path: `v2/ads/${state().item?.uuid}`, method: 'GET', times: 1 };
  await sandbox.fault({ ...reading, abort: true });
  change({ title: 'Fauteuil en velours bleu' });
  await until(() => toasts().length);
  expect(await saves()).toEqual([]);

  const onSite = { ...toCurrentAd(findAd(ARMCHAIR)!, memberOf('seller')), description: 'Retapissé cet hiver.' };
  await sandbox.fault({ ...reading, status: 200, body: onSite });
  change(euros('130'));
  await until(() => state().item?.description === onSite.description && !toasts().length);
  const expected = { title: 'Fauteuil en velours bleu', price: 130, description: 'Retapissé cet hiver.' };
  expect((await saves()).map(({ body }) => body)).toMatchObject([expected]);
});

test('a lease is sent once it is whole', async () => {
  const { change, reloaded } = await writing('member', { ...sofa, category: 'realestate__rent' });
  change({ rentalContractType: 'sublease' }, { rentalAvailabilityDate: '2031-01-03' });
  await reloaded();
  const bodies = (await sent('PATCH', 'rental_details')).map(({ body }) => body);
  expect(bodies).toEqual([{ contractType: 'sublease', availabilityDate: '2031-01-03' }]);
});

test('a failure that names no field is told once, and the next save makes up for it', async () => {
  const { change, state, until, toasts, reloaded } = await writing('host', PUBLISHED_RENTAL);
  await sandbox.fault({
    path: '/calendar',
    method: 'PATCH',
    status: 409,
    body: { detail: 'Calendrier occupé.' },
    times: 1,
  });
  change({ defaultMinimumNights: 6 });
  await until(() => state().violations?.global);
  expect(toasts()).toEqual(['Calendrier occupé.']);

  change({ nbBedrooms: 2 });
  await until(() => !state().violations?.global);
  expect(await reloaded()).toMatchObject({ defaultMinimumNights: 6 });
  expect((await saves()).map(({ query }) => query.validate)).toEqual([undefined, undefined]);
});

test.each([
  [1, 'RESOLVED', ['ADD_CREATION_SUCCESS_SCREEN'], 0],
  [2, 'REJECTED', [], 1],
])('after %i lost saves a publication ends %s', async (times, statusType, expected, nbToasts) => {
  const { change, publish, state, routes, toasts } = await writing('member', sofa);
  await onSave({ abort: true, times });
  change({ ...euros('20'), location });
  await publish();
  expect([state().statusType, routes(), toasts().length]).toEqual([statusType, expected, nbToasts]);
  expect(await sent('PUT', '/publish')).toHaveLength(expected.length);
});

const flat = {
  ...sofa,
  category: 'realestate__rent',
  propertyType: 'apartment',
  nbSquareMeters: 40,
  ...euros('900'),
  location,
} as const;
const proFlat = { ...flat, ownerType: 'PRO' } as const;

test.each<[string, AccountName, string | NewClassified, boolean, FlagName?]>([
  ['ADD_CREATION_SUCCESS_SCREEN', 'host', PUBLISHED_RENTAL, false, undefined],
  ['EDIT_RLX_CLASSIFIED_PAYMENT', 'host', DRAFT_RENTAL, false, undefined],
  ['PRO_UPSELL_WEBVIEW', 'professional', proFlat, true, undefined],
  // Nothing is known here of her profile, nor of its plan.
  ['ADD_CREATION_SUCCESS_SCREEN', 'proCustomPlan', proFlat, true, undefined],
  ['EDIT_CLASSIFIED_PAYMENT', 'proUnsubscribed', proFlat, true, undefined],
  ['EDIT_CLASSIFIED_PAYMENT', 'proUnsubscribed', proFlat, false, 'TENANT_MATCHING_MVP'],
  ['TENANT_FEE_PAYER_SELECTION_SCREEN', 'member', flat, true, 'TENANT_MATCHING_MVP'],
  ['ADD_CREATION_SUCCESS_SCREEN', 'member', flat, true, undefined],
])('a publication leads to %s (%s, %#)', async (route, account, ad, isCreation, flag) => {
  await sandbox.control('allowances', { account: 'professional', propertyQuota: 0 });
  const { publish, routes, store } = await writing(account, ad, flag);
  store.dispatch(CurrentUserSlice.actions.updateProfile({ role: 'MEMBER' }));
  await publish(isCreation);
  expect(routes()).toEqual([route]);
});

test.each<[string, AccountName, string | NewClassified, string[], string[]]>([
  ['fields', 'member', sofa, ['price', 'location'], []],
  ['the whole ad', 'seller', 'paire-de-sabres-d-apparat', ['global'], [REFUSED]],
])('a publication refused for %s', async (_, account, ad, refused, told) => {
  const { publish, state, toasts, routes } = await writing(account, ad);
  await publish();
  expect([Object.keys(state().violations!), toasts(), routes()]).toEqual([refused, told, []]);
});

test('a double press publishes once', async () => {
  const { store, publish, reloaded } = await writing('member', flat);
  store.dispatch(creation.publishClassifiedRequest({ isClassifiedCreation: true }));
  await publish();
  await reloaded();
  expect(await sent('PUT', '/publish')).toHaveLength(1);
});

describe('quitting an edition', () => {
  const quit = [creation.resetInitialClassifiedBackupRequest(), creation.reset()];

  test('puts the ad back after the save that is under way, and drops the others', async () => {
    const { change, state, store, reloaded } = await writing('host', PUBLISHED_RENTAL);
    const { title } = state().item!;
    await onSave({ delay: 150, times: 1 });
    change({ title: 'Un tout autre titre' }, { nbBedrooms: 9 });
    quit.forEach(store.dispatch);
    expect(await reloaded()).toMatchObject({ title });
    expect(await saves()).toHaveLength(2);
  });

  test('tells of a failure, and sends nothing without a change', async () => {
    const { change, store, toasts, state, reloaded } = await writing('host', PUBLISHED_RENTAL);
    quit.forEach(store.dispatch);
    await reloaded();
    expect(await saves()).toEqual([]);

    change({ nbBedrooms: 9 });
    await waitFor(async () => expect(await saves()).toHaveLength(1));
    await onSave({ abort: true });
    quit.forEach(store.dispatch);
    await waitFor(() => expect(toasts()).toHaveLength(1));
    expect([state().statusType, (await saves()).length]).toEqual(['IDLE', 2]);
  });

  const letByWeek = { defaultPriceType: 'week', defaultPrice: 700 } as const;

  // prettier-ignore
  test.each<[string, AccountName, string, NewClassified, NewClassified, NewClassified]>([
    ['a rent', 'seller', FLAT, euros('105'), {}, euros('105')],
    ['a week’s price', 'host', PUBLISHED_RENTAL, letByWeek, { defaultPrice: 1400 }, { ...letByWeek, defaultPricePerNight: 100 }],
  ])('leaves %s as it was published', async (_, account, slug, published, typed, expected) => {
    const { publish, store, reloaded } = await writing(account, slug);
    store.dispatch(creation.setFields(published));
    await publish(false);
    store.dispatch(creation.setFields(typed));
    quit.forEach(store.dispatch);
    expect(await reloaded()).toMatchObject(expected);
  });

  test('leaves a rental at the price at which it was paid for', async () => {
    const { change, publish, state, store, reloaded } = await writing('host', DRAFT_RENTAL);
    change({ defaultPrice: 120 });
    await publish(false);
    store.dispatch(creation.markPastDraft({ uuid: state().item!.uuid! }));
    change({ defaultPrice: 150 });
    quit.forEach(store.dispatch);
    expect(await reloaded()).toMatchObject({ defaultPrice: 120 });
  });

  test('undoes a price that only arrived after the payment', async () => {
    const { change, until, state, toasts, store, reloaded } = await writing('host', DRAFT_RENTAL);
    const { uuid, defaultPrice } = state().item!;
    await onSave({ abort: true, times: 1 });
    change({ defaultPrice: 150 });
    await until(() => toasts().length);
    store.dispatch(creation.markPastDraft({ uuid: uuid! }));
    change({ title: 'Pied-à-terre aux Quinconces' });
    await waitFor(async () => expect(await saves()).toHaveLength(2));
    quit.forEach(store.dispatch);
    expect(await reloaded()).toMatchObject({ defaultPrice });
  });

  test.each([
    ['what was typed while it was being published', { delay: 300 }, '105'],
    ['what couldn’t be published', { status: 500 }, '890'],
  ])('undoes %s', async (_, fault, rent) => {
    const { change, publish, store, reloaded } = await writing('seller', FLAT);
    await sandbox.fault({ path: '/publish', method: 'PUT', ...fault });
    change(euros('105'));
    const publication = publish(false);
    await waitFor(async () => expect(await sent('PUT', '/publish')).toHaveLength(1));
    change(euros('120'));
    await publication;
    quit.forEach(store.dispatch);
    expect(await reloaded()).toMatchObject(euros(rent));
  });

  // The servers give back what this phone has saved, unless the site has changed it since.
  const SOUGHT_RENTAL = { category: 'vacations__rentals', type: 'looking_for' };
  // prettier-ignore
  test.each<[string, string, object, NewClassified, object, object]>([
    ['keeps a price from the site', ARMCHAIR, {}, { title: 'Un autre titre' }, { title: 'Un autre titre', price: 99 },
      { title: findAd(ARMCHAIR)!.title, price: 99 }],
    ['keeps a rent from the site with its charges', FLAT, {}, { rentalCharge: 75 }, { price: 950, attributes: { rentalCharge: 100 } },
      { price: 950, attributes: { rentalCharge: 100 } }],
    ['puts charges back', FLAT, {}, { rentalCharge: 75 }, { attributes: { rentalCharge: 75 } },
      { price: 890, attributes: { rentalCharge: 60 } }],
    ['puts the budget for a holiday back', ARMCHAIR, { ...SOUGHT_RENTAL, price: 200, attributes: { defaultPrice: 200 } },
      { defaultPrice: 150 }, { ...SOUGHT_RENTAL, price: 150, attributes: { defaultPrice: 150 } }, { attributes: { defaultPrice: 200 } }],
  ])('%s', async (_, slug, before, change, since, expected) => {
    const ad = toCurrentAd(findAd(slug)!, memberOf('seller'));
    const path = { path: `v2/ads/${ad.uuid}`, method: 'GET' };
    await sandbox.fault({ ...path, body: { ...ad, ...before }, times: 1 });
    const { store } = await writing('seller', slug);
    store.dispatch(creation.setFields(change));
    await waitFor(async () => expect(await saves()).toHaveLength(1));
    makeReadingsOld();
    await sandbox.fault({ ...path, body: { ...ad, ...since } });
    quit.forEach(store.dispatch);
    await waitFor(async () => expect(await saves()).toHaveLength(2));
    expect((await saves())[1].body).toMatchObject(expected);
  });

  const details = async () => (await sent('PATCH', '/public/classified')).map(({ body }) => body);
  /** Changes an ad that had these attributes, and gives the change up after a moment in another application. */
  async function giveUp(
    account: AccountName,
    slug: string,
    attributes: object,
    change: NewClassified,
    refusal?: object,
  ) {
    const ad = toCurrentAd(findAd(slug)!, memberOf(account));
    const body = { ...ad, attributes: { ...ad.attributes, ...attributes } };
    await sandbox.fault({ path: `v2/ads/${ad.uuid}`, method: 'GET', body, times: 1 });
    const { store, toasts, until } = await writing(account, slug);
    store.dispatch(creation.setFields(change));
    await waitFor(async () => expect(await details()).toHaveLength(1));
    makeReadingsOld();
    if (refusal) await sandbox.fault({ path: '/calendar', method: 'PATCH', ...refusal });
    quit.forEach(store.dispatch);
    await waitFor(async () => expect(await saves()).toHaveLength(2));
    return { toasts, until };
  }

  const CALENDAR = { path: '/calendar', method: 'GET' };
  const mistake = { defaultPrice: 70, defaultPriceType: 'day' } as const;
  const lease = { rentalContractType: 'mobility_lease', rentalAvailabilityDate: '2031-01-03' } as const;

  // prettier-ignore
  test.each<[string, object, object, NewClassified, object[]]>([
    ['the price of a night and the minimum stay', {}, { defaultPriceNight100: 36_050, defaultMinNights: 5 },
      { ...mistake, defaultMinimumNights: 1 }, [{ defaultPriceNight100: 36_050, defaultMinNights: 5 }]],
    ['the night’s own price of an ad by the week', { defaultPriceType: 'week', defaultPrice: 700 },
      { defaultPriceNight100: 11_000 }, mistake, [{ defaultPriceNight100: 11_000 }]],
    ['its number', { registrationNumber: '7508' }, { defaultPriceNight100: 38_000 }, { registrationNumber: '7510' }, [{ registrationNumber: '7508' }]],
    ['nothing where nothing was', { defaultPriceType: 'week', defaultPrice: 700 }, { defaultPriceNight100: null },
      { ...mistake, registrationNumber: '7510' }, []],
  ])('gives a rental’s calendar back %s', async (_, attributes, body, change, expected) => {
    await sandbox.fault({ ...CALENDAR, body });
    const { toasts } = await giveUp('host', PUBLISHED_RENTAL, attributes, change);
    expect([(await details()).slice(1), toasts()]).toEqual([expected, []]);
    expect((await saves())[1].body).toMatchObject({ attributes });
  });

  test('gives a rental’s calendar back its price although it couldn’t be read since the change', async () => {
    await sandbox.fault({ ...CALENDAR, body: { defaultPriceNight100: 36_050 }, times: 1 });
    const { run, state, store, toasts } = await writing('host', PUBLISHED_RENTAL);
    store.dispatch(creation.setFields(mistake));
    await waitFor(async () => expect(await details()).toHaveLength(1));
    makeReadingsOld();
    await sandbox.fault({ ...CALENDAR, status: 503 });
    const reading = { uuid: state().item!.uuid!, isClassifiedCreation: false, after: 'an absence' } as const;
    await run(creation.readAgainRequest(reading), creation.readAgainSuccess);
    quit.forEach(store.dispatch);
    await waitFor(async () => expect(await saves()).toHaveLength(2));
    expect([await details(), toasts()]).toEqual([
      [{ defaultPriceNight100: 7000 }, { defaultPriceNight100: 36_050 }],
      [],
    ]);
  });

  const aNight = (defaultPrice: number) => ({ defaultPrice, defaultPriceType: 'day' }) as const;
  const rental = { uuid: keysOfAd(UNPAID_RENTAL).uuid, isClassifiedCreation: false, after: 'an absence' } as const;
  const reading = creation.readAgainRequest(rental);
  const savingTitle = creation.setField({ title: 'Un tout autre titre' });

  // Of two changes, the second never reaches the calendar.
  test.each<[string, NewClassified[], number, Action, boolean, number]>([
    ['a price that was set elsewhere', [aNight(70)], 300, reading, true, 300],
    ['one that is still being read', [aNight(70)], 300, reading, false, 300],
    ['one that a save is still reading', [aNight(70)], 300, savingTitle, false, 300],
    ['the former price after two mistakes', [aNight(70), aNight(80)], 70, reading, true, 240],
    [
      'the former price when its unit was changed and back',
      [{ defaultPriceType: 'week' }, { defaultPriceType: 'day' }],
      34.29,
      reading,
      true,
      240,
    ],
  ])('goes back to %s', async (_, changes, calendarPrice, reader, isRead, expected) => {
    await sandbox.fault({ ...CALENDAR, body: { defaultPriceNight100: 24_000 }, times: 1 });
    await sandbox.fault({ ...CALENDAR, body: { defaultPriceNight100: toHundredths(calendarPrice) } });
    const { store, state, until, reloaded } = await writing('host', UNPAID_RENTAL);
    for (const [index, change] of changes.entries()) {
      if (index) await sandbox.fault({ path: '/calendar', method: 'PATCH', status: 500, times: 1 });
      store.dispatch(creation.setFields(change));
      await waitFor(async () => expect(await details()).toHaveLength(index + 1));
    }
    makeReadingsOld();
    store.dispatch(reader);
    if (isRead) await until(() => state().nbReadings);
    quit.forEach(store.dispatch);
    await reloaded();
    expect((await details()).at(-1)).toEqual({ defaultPriceNight100: toHundredths(expected) });
    expect((await saves()).at(-1)?.body).toMatchObject({ attributes: { defaultPrice: expected } });
    // None of an edition that was given up.
    expect(await saves()).toHaveLength(changes.length + 1);
  });

  test.each([
    [{ rentalAvailabilityDate: '2030-05-01' }, { contractType: 'unfurnished_lease', availabilityDate: '2030-05-01' }],
    [{}, { contractType: 'unfurnished_lease' }],
  ])('puts back what there was of a lease (%#)', async (attributes, expected) => {
    const { toasts } = await giveUp('seller', FLAT, attributes, lease);
    expect([(await details()).slice(1), toasts()]).toEqual([[expected], []]);
  });

  test.each([
    ['couldn’t be read', { ...CALENDAR, status: 503 }, undefined, 1],
    ['refuses', { ...CALENDAR, delay: 0 }, { status: 409, body: { detail: 'Calendrier occupé.' } }, 2],
  ])('is told as failed when the calendar %s', async (_, fault, refusal, nbRequests) => {
    await sandbox.fault(fault);
    const { toasts, until } = await giveUp('host', PUBLISHED_RENTAL, {}, mistake, refusal);
    await until(() => toasts().length);
    expect(await details()).toHaveLength(nbRequests);
  });
});
