import { act, screen } from '@testing-library/react-native';
import type { FetchedClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedOverviewScreen } from '@/navigation/destinations/classifiedCreation';
import {
  button,
  ok,
  openCreationScreen,
  press,
  routeName,
  settle,
  type CreationOptions,
} from '@test/openCreationScreen';
import { pressBack } from '@test/pressBack';

beforeEach(() => jest.useFakeTimers());

const creation = ClassifiedCreationSlice.actions;
const UPDATE = 'Mettre à jour';
const PUBLISH = 'Publier l’annonce';

const lamp = {
  uuid: 'a1',
  slug: 'lampe',
  category: 'home__furniture',
  type: 'offering',
  ownerType: 'individual',
  title: 'Lampe de bureau',
  description: 'Une lampe en laiton, en parfait état de marche.',
  price: 30,
  currency: 'EUR',
  advantage: 'exclusivity',
  visibility: ['members'],
  location: { address: 'Lyon', latitude: 45.76, longitude: 4.84 },
  publicationStatus: { type: 'published' },
};
const draft = { publicationStatus: { type: 'draft' } };
const unpaid = { publicationStatus: { type: 'pending' }, paymentStatus: { type: 'pending' } };
const sale = { category: 'realestate__sale', ownerType: 'pro', ...unpaid };
const refusing =
  (...paths: string[]) =>
  async (): Promise<any> => ({
    ok: false,
    status: 422,
    data: { violations: paths.map((propertyPath) => ({ propertyPath, title: 'Refusé.' })) },
  });

const edit = (fields: object, options: CreationOptions = {}) =>
  openCreationScreen(
    () => navigateToClassifiedOverviewScreen({ uuid: 'a1' }, { isClassifiedCreation: false, initialRoute: 'HELP' }),
    {
      ...options,
      platform: { getNewClassified: ok({ ...lamp, ...fields }), updateClassified: ok(lamp), ...options.platform },
    },
  );

test.each([
  [{}, UPDATE],
  [draft, PUBLISH],
  [{ ...draft, category: 'realestate__sale', ownerType: 'pro' }, 'Finaliser'],
  [sale, 'Finaliser'],
  [unpaid, PUBLISH],
  [{ ...unpaid, paymentStatus: { type: 'paid' } }, UPDATE],
])('the overview of %j offers "%s"', async (fields, text) => {
  await edit(fields);
  expect(button(text)).toBeOnTheScreen();
});

test('back from its payment, an ad that was edited is online', async () => {
  const { dispatch } = await edit(sale);
  await dispatch(creation.markPastDraft({ uuid: 'a1' }));
  expect(button(UPDATE)).toBeOnTheScreen();
});

test('a failed load is tried again, and nothing is written into the ad that was held before', async () => {
  const getNewClassified = jest.fn(ok(lamp)).mockResolvedValueOnce({ ok: false, status: 500 });
  const earlier = { uuid: 'earlier', category: 'realestate__sale', type: 'offering', ownerType: 'PRO' } as const;
  const { sent, store } = await edit(
    {},
    {
      flags: ['PRO_PROFILE__MANDATORY_AGENCY_CALLS'],
      given: [creation.getClassifiedSuccess({ classified: earlier })],
      platform: { getNewClassified },
    },
  );
  expect(sent(creation.setField)).toEqual([]);
  await press('Réessayer');
  await pressBack();
  expect(button(UPDATE)).toBeEnabled();

  await press('Retour');
  expect([routeName(), store.getState().ClassifiedCreation.item]).toEqual(['HELP', undefined]);
});

test('an ad that was left for the edition of another, through a link, is there again on the way back', async () => {
  const classified = normalizeNewClassifiedResponse({ ...lamp, ...draft } as FetchedClassifiedResponse);
  const getNewClassified = async ({ uuid }: { uuid: string | number }) => ok({ ...lamp, uuid })();
  const { dispatch, store } = await openCreationScreen(() => navigateToClassifiedOverviewScreen(classified), {
    given: [creation.getClassifiedSuccess({ classified })],
    platform: { getNewClassified, updateClassified: ok(lamp) },
  });
  await dispatch(NavigationActions.navigate({ routeName: 'CLASSIFIED_DETAIL' }));
  await dispatch(navigateToClassifiedOverviewScreen({ uuid: 'a2' }, { isClassifiedCreation: false }));
  await settle();
  expect(store.getState().ClassifiedCreation.item?.uuid).toBe('a2');

  await press('Retour');
  await dispatch(NavigationActions.back());
  await settle();
  expect(store.getState().ClassifiedCreation.item?.uuid).toBe('a1');
  expect(button(PUBLISH)).toBeOnTheScreen();
});

test.each([
  ['what giving an edition up puts back outlives the edition of another ad', false],
  ['an ad that was paid for stays as it went online, also after the edition of another', true],
])('%s', async (_, isPaid) => {
  let title = lamp.title;
  const updateClassified = jest.fn(async (ad: { uuid?: string; title?: string }) => {
    if (ad.uuid === 'a1') title = ad.title!;
    return ok({ ...lamp, ...ad })();
  });
  const getNewClassified = async ({ uuid }: { uuid: string | number }) => ok({ ...lamp, uuid, title })();
  const { dispatch } = await edit({}, { platform: { updateClassified, getNewClassified } });
  await dispatch(creation.setField({ title: 'Lampe à ne pas garder' }));
  await dispatch(NavigationActions.navigate({ routeName: 'CLASSIFIED_DETAIL' }));
  if (isPaid) await dispatch(creation.markPastDraft({ uuid: 'a1' }));
  await dispatch(navigateToClassifiedOverviewScreen({ uuid: 'a2' }, { isClassifiedCreation: false }));
  await settle();
  await press('Retour');
  await dispatch(NavigationActions.back());
  await settle();
  expect(title).toBe('Lampe à ne pas garder');

  await press('Fermer');
  await press('Quitter sans sauvegarder');
  expect(title).toBe(isPaid ? 'Lampe à ne pas garder' : lamp.title);
});

const AGENCIES = 'PRO_PROFILE__MANDATORY_AGENCY_CALLS';
const dwelling = {
  propertyType: 'apartment',
  nbPieces: 2,
  nbSquareMeters: 40,
  dpeDate: '>30-06-2021',
  dpe: 'C',
  ges: 'B',
};
const toLet = { category: 'realestate__rent', attributes: { ...dwelling, furnished: true } };
const lease = { rentalContractType: 'furnished_lease', rentalAvailabilityDate: '2031-01-03' };

test.each([
  [[AGENCIES], true],
  [[], false],
] as const)('a draft of a sale is opened to agencies only with the flag: %j', async (flags, isOpen) => {
  const { store } = await edit({ ...draft, category: 'realestate__sale' }, { flags: [...flags] });
  expect(store.getState().ClassifiedCreation.item?.openToAgencyCalls).toBe(isOpen);
});

test.each<[object, CreationOptions['flags']]>([
  [{ ...toLet, attributes: { ...toLet.attributes, ...lease } }, ['TENANT_MATCHING_MVP']],
  [{ category: 'realestate__sale', attributes: { ...dwelling, openToAgencyCalls: false } }, [AGENCIES]],
  [
    { category: 'realestate__share', attributes: { ...dwelling, propertyType: 'commercialPremises', furnished: true } },
    [],
  ],
  [{ category: 'job', ownerType: 'pro' }, ['PRO_PROFILE__BRELLAN_NETWORK_JOB']],
])('looking at an ad that is online changes nothing in it, and it can be updated (%#)', async (fields, flags) => {
  const { sent } = await edit(fields, { flags });
  expect([creation.setField, creation.setFields].flatMap(sent)).toEqual([]);
  await press(UPDATE);
  expect(sent(creation.publishClassifiedRequest)).toHaveLength(1);
});

test.each([
  ['an ad from before the lease was asked for', toLet, UPDATE, 'Type de contrat'],
  ['a draft without a place', { ...draft, location: undefined }, PUBLISH, 'Localisation'],
])('%s leads to the cards that lack something, once it is sent', async (_, fields, text, card) => {
  const { sent } = await edit(fields, { flags: ['TENANT_MATCHING_MVP'] });
  expect(screen.queryByText('Ce champ est obligatoire')).toBeNull();
  await press(text);
  expect(screen.getByLabelText(card)).toHaveTextContent(/Ce champ est obligatoire/);
  expect(sent(creation.publishClassifiedRequest)).toEqual([]);
});

test('a place that was refused from the preview says why on the overview', async () => {
  await edit({}, { platform: { publishClassified: refusing('location') } });
  await press('Aperçu');
  await press(PUBLISH);
  await press('Retour');
  expect(screen.getByLabelText('Localisation')).toHaveTextContent(/Refusé\./);
});

test('an ad of a category that has no fields here is edited on the site', async () => {
  await edit({ category: 'vehicles__planes' });
  expect(routeName()).toBe('EDIT_CLASSIFIED');
  await pressBack();
  expect(routeName()).toBe('HELP');
});

test('a save, a restoration and a publication each drop the ad’s cached details', async () => {
  const { actions, sent, dispatch } = await edit({}, { platform: { publishClassified: ok(lamp) } });
  for (const action of [
    creation.setField({ title: 'Lampe de chevet' }),
    creation.publishClassifiedRequest({ isClassifiedCreation: false }),
    creation.setField({ title: 'Lampe à pied' }),
    creation.resetInitialClassifiedBackupRequest(),
  ]) {
    actions.length = 0;
    await dispatch(action);
    expect(sent(ClassifiedDetailsSlice.actions.remove)).toEqual([{ slug: 'lampe' }]);
  }
});

test.each([
  [['price'], /^Le champ prix n’est pas valide/, true],
  [['price', 'title', 'attributes.dpe'], /^Les champs prix, titre ne sont pas valides/, true],
  [['attributes.dpe'], /^Une erreur est survenue durant la publication/, false],
])('the preview tells of the refusal of %j', async (paths, text, isBlocked) => {
  const { toasts } = await edit({}, { platform: { publishClassified: refusing(...paths) } });
  await press('Aperçu');
  await press(PUBLISH);
  expect(toasts()).toEqual([expect.stringMatching(text)]);
  expect(!!screen.queryByRole('button', { name: PUBLISH, disabled: true })).toBe(isBlocked);
});

test('the preview doesn’t tell of the refusal of another ad, begun over it', async () => {
  const { dispatch, toasts } = await edit({});
  await press('Aperçu');
  await dispatch(creation.reset());
  await dispatch(creation.getClassifiedError({ error: { violations: [{ propertyPath: 'title', title: 'Refusé.' }] } }));
  expect(toasts()).toEqual([]);
});

test.each(['price', 'location.placeId'])('a refused %s blocks the overview and a new preview', async (path) => {
  const { toasts } = await edit({}, { platform: { publishClassified: refusing(path) } });
  await press(UPDATE);
  expect(button(UPDATE)).toBeDisabled();
  await press('Aperçu');
  expect(button(PUBLISH)).toBeDisabled();
  expect(toasts()).toEqual([]);
});

test.each([
  ['attributes.dpe', /^Une erreur est survenue durant la publication/],
  ['visibility', /^Une erreur est survenue durant la publication/],
  ['photos', 'Refusé.'],
])('the overview tells of a refused %s, which no card shows', async (path, text) => {
  const { toasts } = await edit({}, { platform: { publishClassified: refusing(path) } });
  await press(UPDATE);
  expect(toasts()).toEqual([expect.stringMatching(text)]);
});

test.each([[['Fermer', 'Sauvegarder']], [['Retour']]])('leaving by %j repeats a save that was lost', async (way) => {
  const updateClassified = jest.fn(ok(lamp));
  const { dispatch, toasts } = await edit({}, { platform: { updateClassified } });
  updateClassified.mockClear().mockResolvedValueOnce({ ok: false, status: 503 });
  await dispatch(creation.setField({ title: 'Lampe de chevet' }));
  expect(toasts()).toHaveLength(1);

  for (const name of way) await press(name);
  expect(updateClassified).toHaveBeenCalledTimes(2);
  expect(updateClassified).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'Lampe de chevet' }), undefined);
  expect(toasts()).toEqual([]);
});

const rental = { category: 'vacations__rentals', ...unpaid };

test.each([
  ['an unpaid sale', sale, undefined, true],
  ['a paid sale', sale, '/ui/profiles/p1', false],
  ['an unpaid rental', rental, undefined, true],
  ['a paid rental', rental, '/rental-calendar/a1', false],
  ['a free ad', {}, undefined, false],
])('back on the overview of %s, the cross deletes only what is still a draft', async (_, fields, end, isDraft) => {
  const ad = { ...lamp, ...fields };
  const classified = normalizeNewClassifiedResponse(ad as FetchedClassifiedResponse);
  const { dispatch } = await openCreationScreen(() => navigateToClassifiedOverviewScreen(classified), {
    given: [creation.getClassifiedSuccess({ classified })],
    platform: { publishClassified: ok(ad), updateClassified: ok(ad) },
  });
  const overview = routeName();
  await dispatch(creation.publishClassifiedRequest({ isClassifiedCreation: true }));
  await settle();
  expect(routeName()).not.toBe(overview);
  if (end) {
    const { onNavigationStateChange } = screen.getByTestId('web-view', { includeHiddenElements: true }).props;
    await act(async () => onNavigationStateChange({ url: `http://127.0.0.3:1${end}`, loading: false }));
  }
  for (let left = 2; left && routeName() !== overview; left--) await dispatch(NavigationActions.back());
  await settle();

  await press('Fermer');
  expect(!!screen.queryByRole('button', { name: 'Supprimer le brouillon' })).toBe(isDraft);
  expect(routeName()).toBe(isDraft ? overview : 'HOME_CLASSIFIEDS_LIST');
});
