import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { normalizeRlxClassifiedResponse } from '@/domain/bookings/model/rental/normalizeRlxClassified';
import type { RlxClassifiedResponse } from '@/domain/bookings/model/rental/RlxClassified';
import { BookingCreationSlice } from '@/domain/bookings/store/BookingCreationSlice';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { ClassifiedsSlice } from '@/domain/bookings/store/rlx/ClassifiedsSlice';
import { EquipmentsSlice } from '@/domain/bookings/store/rlx/EquipmentsSlice';
import { TripSlice } from '@/domain/bookings/store/TripSlice';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { SavedClassifiedSlice } from '@/domain/classified/store/lists/SavedClassifiedSlice';
import { ProfileInfoSlice } from '@/domain/members/store/ProfileInfoSlice';
import { AdvertisingSlice } from '@/domain/promotions/store/AdvertisingSlice';
import type { Review } from '@/domain/reviews/model/Review';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { NavigationActions } from '@/navigation/actions';
import { navigateToBookingCreationFlow, navigateToNextStep } from '@/navigation/destinations/bookings';
import { navigateToEquipments, navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import type { RouteParams } from '@/navigation/RouteParams';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { flag } from '@test/flagsOn';
import { wait } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { linesOnScreen, unanswered } from '@test/renderAdSection';
import { renderScreen } from '@test/renderScreen';
import { route } from '@test/searchScreens';

jest.mock('@/tracking/trackQvlEvent');

const { getClassified, getClassifiedSuccess, getClassifiedFailed } = ClassifiedsSlice.actions;
const { fetchEquipments, fetchEquipmentsSuccess, fetchEquipmentsFailed } = EquipmentsSlice.actions;
const details = ClassifiedDetailsSlice.actions;
const reviews = ReviewsSlice.actions;

const OPERATIONS = ['getVacationClassified', 'getEquipments', 'getAdvertisings', 'addFavoriteClassified'];
const CARD = {
  uuid: 'ad',
  slug: 'villa',
  title: 'Villa',
  category: 'vacations__rentals',
  type: 'offering',
} as Classified;
const VILLA: RlxClassifiedResponse = {
  id: 'ad',
  slug: 'villa',
  title: 'Villa',
  status: 'published',
  photos: ['https://pictures.test/0'],
  hasOnlinePayment: true,
  location: { city: 'Biarritz', zip: '64200', alpha2CountryCode: 'FR', latitude: 43.48, longitude: -1.56 },
  owner: { id: 'host', firstName: 'Antoine', fullName: 'Antoine Roy' },
  details: { nbSleepingPlaces: 1, nbBedrooms: 2 },
};

interface World {
  /** Laid over the villa, which the cache holds. `null`: it holds nothing. */
  ad?: Partial<RlxClassifiedResponse> | null;
  member?: Partial<User>;
  params?: Partial<RouteParams['RLX_CLASSIFIED_DETAIL']>;
  given?: Action[];
}

const arrives = (ad?: World['ad']) => getClassifiedSuccess(normalizeRlxClassifiedResponse({ ...VILLA, ...ad }));
const sees = (text: string | RegExp) => !!screen.queryByText(text);
const recorded = (name: string) => jest.mocked(trackQvlEvent).mock.calls.filter(([event]) => event === name);
const linesFrom = (first: string, count: number) =>
  linesOnScreen().slice(linesOnScreen().indexOf(first)).slice(0, count);

async function openRental({ ad, member, params, given = [] }: World = {}) {
  const opened = await renderScreen('RLX_CLASSIFIED_DETAIL', {
    params: { uuid: 'ad', slug: 'villa', ...params },
    clients: {
      platform: Object.fromEntries(OPERATIONS.map((name) => [name, unanswered])),
      messaging: { get: unanswered },
      membership: { get: unanswered },
      vacation: { get: unanswered },
    },
    given: [
      CurrentUserSlice.actions.updateProfile({
        uuid: 'me',
        vanity: 'camille',
        role: 'MEMBER',
        locale: 'fr',
        ...member,
      }),
      ...(ad === null ? [] : [arrives(ad)]),
      ...given,
    ],
  });
  await wait();
  const count = ({ type }: { type: string }) => opened.actions.filter((action) => action.type === type).length;
  return { ...opened, count };
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await changeLanguage('fr');
});

test('a poorer record is shown, but only the complete one is counted, and once', async () => {
  const params = { trackingParams: { origin: 'search_map' } };
  const { dispatch, count } = await openRental({ ad: null, params, given: [details.success(CARD)] });
  expect([sees('Villa'), count(getClassified), recorded('ad clicked')]).toEqual([true, 1, []]);

  await dispatch(arrives({ labels: ['special offer'] }));
  expect(sees('Biarritz, France · 1 voyageur · 2 chambres')).toBe(true);

  // A screen above lays its own record over ours: asked again at the return, not before.
  await dispatch(navigateToEquipments({ uuid: 'ad' }));
  await dispatch(details.success(CARD));
  expect(count(getClassified)).toBe(1);
  await dispatch(NavigationActions.back());
  expect(count(getClassified)).toBe(2);
  await dispatch(arrives());
  expect(recorded('ad clicked').map(([, properties]) => properties)).toStrictEqual([
    {
      ad_category: 'vacations__rentals',
      ad_type: 'offering',
      ad_id: -1,
      ad_uuid: 'ad',
      ad_city: 'Biarritz',
      ad_zip: '64200',
      ad_booking_option: true,
      discount_type: 'special_offer',
      is_owner: false,
      origin: 'search_map',
    },
  ]);
});

test('a held rental is not asked for again, and leaving it is a moment for a rating', async () => {
  const { count } = await openRental();
  await pressBack();
  expect([getClassified, ReviewAppSlice.actions.askFlagDisplayModal].map(count)).toEqual([0, 1]);
});

test('one that has been held for long is read again when it opens, and stays on screen meanwhile', async () => {
  const { dispatch, count } = await openRental();
  await pressBack();
  jest.setSystemTime(Date.now() + 6 * 60_000);
  const params = { uuid: 'ad', slug: 'villa' };
  await dispatch(NavigationActions.navigate({ routeName: 'RLX_CLASSIFIED_DETAIL', params }));
  expect(count(getClassified)).toBe(1);
  await dispatch(getClassifiedFailed({ id: 'ad', error: 'Down' }));
  expect([sees('Villa'), sees('Réessayer')]).toEqual([true, false]);
});

test('only a missing rental is called withdrawn; any other failure can be tried again', async () => {
  const { dispatch, count } = await openRental({ ad: null });
  await dispatch(getClassifiedFailed({ id: 'ad', error: 'Down' }));
  expect(sees(/n’est plus en ligne/)).toBe(false);
  fireEvent.press(screen.getByText('Réessayer'));
  expect(count(getClassified)).toBe(2);
  await dispatch(getClassifiedFailed({ id: 'ad', error: 'Gone', isNotFound: true }));
  expect([sees(/n’est plus en ligne/), sees('Vérifier la disponibilité')]).toEqual([true, false]);
});

test.each<[string, World, string[]]>([
  ['a member', {}, ['Sélectionnez les dates']],
  ['the host, who has just paid for the ad', { member: { uuid: 'host' } }, ['Sélectionnez les dates']],
  ['a paused ad', { ad: { status: 'paused' } }, ['Annonce en pause']],
  ['a pending member', { ad: { status: 'paused' }, member: { isPending: true } }, ['Annonce réservée aux membres']],
  ['no online payment', { ad: { hasOnlinePayment: false } }, []],
  ['no record yet', { ad: null }, []],
])('what rises when the calendar is asked for: %s', async (_, world, sheets) => {
  await openRental({ ...world, params: { isCalendarDisplayed: true } });
  expect(['Sélectionnez les dates', 'Annonce en pause', 'Annonce réservée aux membres'].filter(sees)).toEqual(sheets);
});

test.each([
  ['it is', 'ad', 2, false],
  ['it isn’t', 'ad', 1, true],
  ['a stay elsewhere is', 'barn', 2, true],
])(
  'back from the booking, the calendar is there unless the stay is paid for: %s',
  async (_, adUuid, lastStep, isThere) => {
    const { dispatch } = await openRental({ params: { isCalendarDisplayed: true } });
    const booking = { uuid: 'stay', status: 'draft', startedAt: '2031-05-03', endedAt: '2031-05-09' };
    const draft = { ...booking, classified: { uuid: adUuid } } as Booking;
    await dispatch(BookingCreationSlice.actions.setBookingSuccess({ booking: draft }), navigateToBookingCreationFlow());
    await dispatch(navigateToNextStep({ step: lastStep }));
    await wait();
    for (let step = lastStep; step < 3; step++) await pressBack();
    await wait();
    expect([route()?.name, sees('Sélectionnez les dates')]).toEqual(['RLX_CLASSIFIED_DETAIL', isThere]);

    // Asked for once more from a screen that lies on the rental.
    await dispatch(navigateToEquipments({ uuid: 'ad' }));
    await dispatch(navigateToRLXClassifiedDetail({ uuid: 'ad', slug: 'villa', isCalendarDisplayed: true }));
    await wait();
    expect(sees('Sélectionnez les dates')).toBe(true);
  },
);

test('a host who looks at the guests’ calendar keeps it, though a request comes', async () => {
  const { dispatch } = await openRental({ member: { uuid: 'host' }, params: { isCalendarDisplayed: true } });
  await dispatch(navigateToEquipments({ uuid: 'ad' }));
  const bookings = [{ uuid: 'stay', status: 'sent', classified: { uuid: 'ad' } } as Booking];
  await dispatch(BookingSlice.actions.listBookingsSuccess({ bookings }));
  await dispatch(NavigationActions.back());
  await wait();
  expect([route()?.name, sees('Sélectionnez les dates')]).toEqual(['RLX_CLASSIFIED_DETAIL', true]);
});

test.each<[string, World, string[]]>([
  ['a rental', {}, ['Vérifier la disponibilité']],
  ['the record of a card', { ad: null, given: [details.success({ ...CARD, isSecureBookingActivated: true })] }, []],
  ['no record yet', { ad: null }, []],
  ['a paused ad', { ad: { status: 'paused' } }, []],
  ['no online payment', { ad: { hasOnlinePayment: false } }, ['Contacter l’hôte']],
])('the footer of %s', async (_, world, buttons) => {
  await openRental(world);
  expect(['Vérifier la disponibilité', 'Contacter l’hôte'].filter(sees)).toEqual(buttons);
});

test('a host who follows a link to their own rental finds their own ad, at its reviews if it leads there', async () => {
  const params = { shouldScrollToReviews: true };
  const { dispatch } = await openRental({ ad: null, member: { uuid: 'host' }, params });
  await dispatch(arrives());
  await wait();
  expect(route()).toMatchObject({
    name: 'RLX_OWNER_CLASSIFIED_DETAIL',
    params: { uuid: 'ad', slug: 'villa', shouldScrollToReviews: true },
  });
});

const TAPPED: Partial<Classified> = {
  ...CARD,
  user: { vanity: 'antoine' } as User,
  thumbnail: 'https://pictures.test/0',
  city: 'Biarritz',
  country: 'FR',
  attributes: { nbSleepingPlaces: 4, nbBedrooms: 2 },
  hasDiscount: true,
};
const ALL_OF_CARD = ['photo', 'Offre spéciale', 'Villa', 'Biarritz, France · 4 voyageurs · 2 chambres'];

test.each<[string, Partial<Classified>, World, string[]]>([
  ['as it was tapped', {}, {}, ALL_OF_CARD],
  ['without a picture', { thumbnail: undefined }, {}, ALL_OF_CARD.slice(1)],
  ['without attributes', { attributes: null as never }, {}, [...ALL_OF_CARD.slice(0, 3), 'Biarritz, France']],
  ['of another rental', { uuid: 'other' }, {}, []],
  ['of the member’s own rental', {}, { member: { vanity: 'antoine' } }, []],
])('what shows while the rental loads, and does nothing: the card %s', async (_, card, world, shown) => {
  const { dispatch } = await openRental({ ad: null, ...world, params: { classified: { ...TAPPED, ...card } } });
  const photo = () => screen.queryByTestId('images-carousel') && 'photo';
  expect([photo(), ...linesOnScreen().slice(0, linesOnScreen().indexOf('L’hôte'))].filter(Boolean)).toEqual(shown);
  expect(screen.getByRole('button', { name: 'Poser une question' })).toBeDisabled();

  await dispatch(arrives({ title: 'Mas', photos: [], location: { city: 'Florac' } }));
  expect([photo(), ...linesFrom('Mas', 2)]).toEqual([null, 'Mas', 'Florac · 1 voyageur · 2 chambres']);
  expect(sees('Offre spéciale')).toBe(false);
});

test('a search leaves a record that knows neither the town nor the offer: the card tells them', async () => {
  await openRental({
    ad: null,
    given: [details.success(CARD)],
    params: { classified: { ...TAPPED, title: 'Cabane' } },
  });
  expect(linesFrom('Offre spéciale', 3)).toEqual(ALL_OF_CARD.slice(1));
});

test('the heart waits for the record, and is that of the card', async () => {
  const bookmarks = SavedClassifiedSlice.actions.success({
    items: [{ ...CARD, isStarred: true }],
    page: 1,
    lastPage: 1,
  });
  const { dispatch } = await openRental({ ad: null, given: [bookmarks] });
  const heart = () => screen.getByLabelText('Favoris');
  fireEvent.press(heart());
  expect(recorded('ad - added to favorites')).toEqual([]);
  await dispatch(arrives());
  expect(heart()).toBeSelected();
});

test.each([
  [5, 'vacation booking - photo carousel viewed', 'IMAGES_VIEWER_SCREEN'],
  [6, 'vacation booking - photo galery viewed', 'IMAGES_BOARD_SCREEN'],
])('a tap on one of %i photos', async (length, event, routeName) => {
  const photos = Array.from({ length }, (_, index) => `https://pictures.test/${index}`);
  const { actions } = await openRental({ ad: { photos } });
  fireEvent.press(screen.getByTestId('carousel-page-0', { includeHiddenElements: true }));
  await wait();
  expect(recorded(event)).toHaveLength(1);
  expect(actions).toContainEqual(expect.objectContaining({ routeName }));
});

test.each([
  [false, 'Hôte d’Exception'],
  [true, 'Coup de cœur voyageurs'],
])('tags keep their order, and an unknown label has none (favourite label: %s)', async (isOn, first) => {
  const labels = ['special offer', 'eco', 'exclusivity', 'urgent', 'super host'];
  await openRental({ ad: { labels }, given: [flag('RLX__TRAVELERS_FAVORITE_LABEL', isOn)] });
  expect(linesFrom(first, 5)).toEqual([first, 'Urgent', 'Exclusivité QVL', 'Offre spéciale', 'Villa']);
});

test('the owner’s line outlives a failed summary, and writes the mean with a point', async () => {
  const { dispatch, count } = await openRental();
  const { requestProfileInfo, requestProfileInfoFailure, requestProfileInfoSuccess } = ProfileInfoSlice.actions;
  await dispatch(requestProfileInfoFailure({ id: 'host', error: 'Down' }));
  expect([screen.getAllByText('Antoine Roy').length, count(requestProfileInfo)]).toEqual([2, 1]);
  const profileInfo = { reviews: { averageRating: 4.67, total: 3 } } as never;
  await dispatch(requestProfileInfoSuccess({ id: 'host', profileInfo }));
  expect(sees('4.67 (3 avis)')).toBe(true);
});

test('equipment: a failure is retried, six are shown by rank, and the full list asks for nothing', async () => {
  const { dispatch, count } = await openRental();
  await dispatch(fetchEquipmentsFailed({ id: 'ad', error: 'Down' }));
  fireEvent.press(screen.getByText('Réessayer'));

  const group = (category: string, ranks: Record<string, number>) => ({
    category,
    equipments: Object.entries(ranks).map(([name, position]) => ({ name, position })),
  });
  const six = [
    group('outdoors', { garden: 3, 'swimming pool': 2, sauna: 4 }),
    group('laundry', { dryer: 6, 'washing machine': 3 }),
    group('others', { 'free wifi': 1 }),
  ];
  const shown = ['Équipements', 'Wifi gratuit', 'Piscine', 'Jardin', 'Lave-linge', 'Sèche-linge'];
  await dispatch(fetchEquipmentsSuccess({ id: 'ad', equipments: six }));
  expect(linesFrom('Équipements', 7)).toEqual([...shown, 'Localisation']);
  await dispatch(fetchEquipmentsSuccess({ id: 'ad', equipments: [...six, group('roof', { balcony: 7 })] }));
  expect(linesFrom('Équipements', 7)).toEqual([...shown, 'Voir les autres équipements']);

  fireEvent.press(screen.getByText('Voir les autres équipements'));
  await wait();
  expect(linesFrom('Extérieur', 5)).toEqual(['Extérieur', 'Piscine', 'Jardin', 'Buanderie', 'Lave-linge']);
  expect([count(fetchEquipments), recorded('vacation booking - equipment popup viewed').length]).toEqual([2, 1]);
});

const booked = (status: Booking['status']) =>
  TripSlice.actions.setTrip({ booking: { uuid: 'stay', status, classified: { uuid: 'ad' } } as Booking });

test.each<[string, World, boolean]>([
  ['a place', {}, true],
  ['a request that waits', { given: [booked('sent')] }, true],
  ['an accepted stay', { given: [booked('approvedUpcoming')] }, false],
  ['no coordinates', { ad: { location: { city: 'Florac' } } }, false],
  ['a coordinate of 0', { ad: { location: { latitude: 43, longitude: 0 } } }, false],
  ['the flag off', { given: [flag('CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY', false)] }, false],
])('the exact address is promised, with %s', async (_, world, isPromised) => {
  await openRental(world);
  expect([sees('Localisation'), sees(/L’adresse exacte/)]).toEqual([true, isPromised]);
});

describe('reviews', () => {
  const talked = details.classifiedConversationSuccess({ classifiedId: 'ad', conversation: { id: '7' } });
  const review: Review = {
    id: '',
    type: 'classic',
    category: 'ad',
    status: 'accepted',
    rating: 5,
    text: 'Parfait.',
    createdAt: '2024-03-05T10:00:00Z',
    memberFrom: { uuid: 'guest', firstName: 'Inès', lastName: 'Roy', fullName: 'Inès Roy', hasPicture: false },
  };
  const written = (length: number) =>
    reviews.requestAdReviewsSuccess({
      adId: 'ad',
      reviews: Array.from({ length }, (_, index) => ({ ...review, id: `${index}` })),
    });

  test.each<[Action[], RegExp]>([
    [[written(0)], /La location de Antoine n’a pas encore d’avis/],
    [[written(0), talked], /Soyez le premier membre à parler de votre séjour chez Antoine/],
  ])('only who has written to the host is asked for the first (%#)', async (given, title) => {
    const { count } = await openRental({ given });
    expect(sees(title)).toBe(true);
    expect([reviews.requestAdReviews, details.requestClassifiedConversation].map(count)).toEqual([0, 1]);
  });

  test.each([3, 4])('of %i, three are shown', async (length) => {
    await openRental({ given: [written(length)] });
    expect(screen.getAllByText('Parfait.')).toHaveLength(3);
    expect([sees(`5,0 · ${length} avis`), sees('Voir tous les avis')]).toEqual([true, length > 3]);
  });

  test('those of an earlier day stay while they are read again', async () => {
    const held = written(3);
    held.payload.loadedAt = 0;
    const { count } = await openRental({ given: [held] });
    expect([count(reviews.requestAdReviews), screen.getAllByText('Parfait.').length]).toEqual([1, 3]);
  });

  test('a failure is not told as "no reviews"', async () => {
    const { dispatch, count } = await openRental();
    await dispatch(reviews.requestAdReviewsFailure({ adId: 'ad', error: 'Down' }));
    expect(sees(/pas encore d’avis/)).toBe(false);
    fireEvent.press(screen.getByText('Réessayer'));
    expect(count(reviews.requestAdReviews)).toBe(2);
  });
});

test('what the host left out, or wrote unreadably, is "not specified"', async () => {
  const stay = { arrivalTime: '09:30:00', departureTime: '25h', residenceType: 'secondary', displayDate: 'soon' };
  await openRental({ ad: { details: { ...stay, towels: { isIncluded: true } } } });
  const valueOf = (name: string) => linesFrom(name, 2)[1];
  expect(
    ['Heure d’arrivée', 'Heure de départ', 'Type de bien', 'Draps inclus', 'Serviettes incluses'].map(valueOf),
  ).toEqual(['09:30', 'Non renseigné', 'Secondaire', 'Non renseigné', 'Oui']);
  expect([sees(/Annonce publiée/), sees(/Numéro d’enregistrement/)]).toEqual([false, false]);
  expect(sees('Biarritz, France')).toBe(true);
});

test.each<[string, World, number]>([
  ['a French member', {}, 1],
  ['an English member', { member: { locale: 'en_GB' } }, 0],
  ['an ad that is not online', { ad: { status: 'draft' } }, 0],
])('partners are asked for once at most: %s', async (_, world, requests) => {
  const { dispatch, count } = await openRental(world);
  await dispatch(AdvertisingSlice.actions.requestAdvertisingsSuccess({ advertisings: [] }));
  expect(count(AdvertisingSlice.actions.requestAdvertisings)).toBe(requests);
});
