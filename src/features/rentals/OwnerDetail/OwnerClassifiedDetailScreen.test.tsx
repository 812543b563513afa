import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { FetchedClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { changeLanguage } from '@/i18n/changeLanguage';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { unanswered } from '@test/renderAdSection';
import { renderScreen } from '@test/renderScreen';
import { route } from '@test/searchScreens';

jest.mock('@/tracking/trackQvlEvent');

const details = ClassifiedDetailsSlice.actions;
const KEYS = { uuid: 'ad', slug: 'villa' };
const ONLINE = { paymentStatus: 'paid', publicationStatus: 'published' };
const UNPAID = { paymentStatus: 'pending', publicationStatus: 'pending' };

const current = (fields: object = {}) =>
  details.newClassifiedSuccess({
    ...KEYS,
    ...ONLINE,
    title: 'Villa',
    category: 'vacations__rentals',
    ...fields,
  } as FetchedClassified);
const older = (fields: object = {}) => details.success({ ...KEYS, ...ONLINE, ...fields } as Classified);
const sees = (text: string) => !!screen.queryByText(text);
const blank = () => ({ default: () => null });

async function openAd(...given: Action[]) {
  const opened = await renderScreen('RLX_OWNER_CLASSIFIED_DETAIL', {
    params: KEYS,
    rows: {
      screens: {
        HELP: blank,
        OPTIONS_CLASSIFIED: blank,
        EDIT_CLASSIFIED_CALENDAR_WEBVIEW: blank,
        IMAGES_BOARD_SCREEN: blank,
        IMAGES_VIEWER_SCREEN: blank,
      },
      hosts: { AD_CREATION_FLOW: blank },
    },
    clients: {
      platform: { getClassified: unanswered, getNewClassified: unanswered, listRentalSubscriptions: unanswered },
      membership: { get: unanswered },
    },
    given: [CurrentUserSlice.actions.updateProfile({ uuid: 'host', vanity: 'antoine', role: 'MEMBER' }), ...given],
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

test('a failed load is asked for again, the ad is counted once, and leaving asks for a rating', async () => {
  const { dispatch, count } = await openAd();
  await dispatch(details.newClassifiedFailure(KEYS));
  fireEvent.press(screen.getByText('Réessayer'));
  expect(count(details.requestNewClassified)).toBe(2);

  await dispatch(current());
  await dispatch(current({ title: 'Mas' }));
  const clicks = jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name === 'ad clicked');
  expect(clicks).toMatchObject([[expect.anything(), { ad_id: -1, ad_uuid: 'ad', is_owner: true }]]);
  expect(clicks[0][1]).not.toHaveProperty('search_id');

  await pressBack();
  expect(count(ReviewAppSlice.actions.askFlagDisplayModal)).toBe(1);
});

test('a return reloads the record and its subscription, and the older record only when the status has changed', async () => {
  const subscribed = details.classifiedRentalSubscriptionSuccess({ ...KEYS, rentalSubscription: {} as never });
  const { dispatch, count } = await openAd(current(UNPAID), older(UNPAID), subscribed);
  await dispatch(NavigationActions.navigate({ routeName: 'HELP' }));
  await dispatch(NavigationActions.back());
  await dispatch(current(UNPAID));
  const nbReadings = [details.requestNewClassified, details.classifiedRentalSubscriptionRequest, details.request].map(
    count,
  );
  expect(nbReadings).toEqual([2, 2, 0]);

  await dispatch(current());
  expect(count(details.request)).toBe(1);
});

const EDITION = {
  name: 'AD_CREATION_FLOW',
  params: { navigationOptions: { isClassifiedCreation: false, initialRoute: 'RLX_OWNER_CLASSIFIED_DETAIL' } },
};

// prettier-ignore
test.each<[string, string, object, removal: string | undefined, moderationStatus?: string]>([
  ['draft', 'Publier mon annonce', EDITION, undefined],
  ['unpublished', 'Republier l’annonce', EDITION, 'Supprimer l’annonce'],
  ['published', 'Mettre en avant', { name: 'OPTIONS_CLASSIFIED' }, 'Mettre l’annonce hors ligne'],
  ['pending', 'Mettre en avant', { name: 'OPTIONS_CLASSIFIED' }, undefined],
  ['pending', 'Modifier', EDITION, undefined, 'rejected'],
  ['pending', 'Calendrier', { name: 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW', params: { classifiedId: 'ad', selectionMode: 'edition' } }, undefined],
])('publication "%s": the footer’s "%s" leads on', async (publicationStatus, button, destination, removal, moderationStatus = 'approved') => {
  await openAd(current({ publicationStatus, moderationStatus }), older({ publicationStatus }));
  expect(['Supprimer l’annonce', 'Mettre l’annonce hors ligne'].find(sees)).toBe(removal);
  await act(async () => fireEvent.press(screen.getByText(button)));
  expect(route()).toMatchObject(destination);
});

test.each([
  ['an archived ad that is unpaid must be paid for first', { ...UNPAID, publicationStatus: 'unpublished' }, true],
  ['what was paid for on the site isn’t paid again', {}, false],
])('%s, once it has been read again', async (_, found, isCharterShown) => {
  const statuses = { ...UNPAID, publicationStatus: 'unpublished' };
  const { dispatch } = await openAd(current(statuses), older(statuses));
  const isShown = () => sees('Charte des Hôtes Avora');
  fireEvent.press(screen.getByText('Publier mon annonce'));
  await wait();
  expect(isShown()).toBe(false);
  await dispatch(current(found));
  await wait();
  expect([isShown(), route()?.name]).toEqual([isCharterShown, 'RLX_OWNER_CLASSIFIED_DETAIL']);
});

test.each([
  [5, 'IMAGES_VIEWER_SCREEN'],
  [6, 'IMAGES_BOARD_SCREEN'],
])('with %i of its eight photos on display, a tap opens %s on those alone', async (nbPhotosToDisplay, name) => {
  const photos = Array.from({ length: 8 }, (_, index) => ({ uri: `https://pictures.test/${index}` }));
  await openAd(current({ photos, nbPhotosToDisplay }), older());
  await act(async () => fireEvent.press(screen.getByTestId('carousel-page-0', { includeHiddenElements: true })));
  expect(route()).toMatchObject({ name, params: { images: photos.slice(0, nbPhotosToDisplay) } });
});

test('a bare ad draws no empty section; an empty list of equipment counts; failed reviews say so', async () => {
  const { dispatch } = await openAd(current(), older());
  const titles = ['Caractéristiques', 'Description', 'Localisation', 'Conditions de réservation', 'Avis'];
  await dispatch(ReviewsSlice.actions.requestAdReviewsFailure({ adId: 'ad' }));
  expect([...titles, 'Réessayer'].filter(sees)).toEqual(['Localisation', 'Avis', 'Réessayer']);

  await dispatch(current({ equipments: [] }));
  expect(['Caractéristiques', 'Non renseigné'].every(sees)).toBe(true);
});
