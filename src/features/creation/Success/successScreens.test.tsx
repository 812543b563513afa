import { fireEvent, screen } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import {
  navigateToClassifiedCreationSuccessScreen,
  navigateToClassifiedRLXCreationSuccessScreen,
} from '@/navigation/destinations/classifiedCreation';
import { navigationRef } from '@/navigation/navigationRef';
import { ok, openCreationScreen, press, routeName, settle, type CreationOptions } from '@test/openCreationScreen';
import { pressBack } from '@test/pressBack';

beforeEach(() => jest.useFakeTimers());

const holding = (ad: NewClassified) => [
  ClassifiedCreationSlice.actions.getClassifiedSuccess({
    classified: { uuid: 'a1', slug: 'gite', category: 'home__furniture', type: 'offering', ...ad },
  }),
];
const SEE = 'Voir l’annonce';

test.each<[NewClassified, CreationOptions['flags'], string[], string]>([
  [{ isPro: true }, [], ['Mettre en avant', SEE], 'CLASSIFIED_DETAIL'],
  [{ isPro: true }, ['PRO_PROFILE_BOOSTER'], [SEE], 'CLASSIFIED_DETAIL'],
  [{ category: 'vacations__rentals' }, [], ['Mettre à jour votre calendrier'], 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW'],
])('%j with %j offers %j, and leaves for %s', async (ad, flags, buttons, route) => {
  const app = await openCreationScreen(navigateToClassifiedCreationSuccessScreen, { flags, given: holding(ad) });
  await pressBack();
  expect(screen.getAllByText(/^(Mettre|Voir) /).map(({ props }) => props.children)).toEqual(buttons);
  await press(buttons.at(-1)!);
  expect([routeName(), app.store.getState().ClassifiedCreation.item]).toEqual([route, undefined]);
  expect(app.sent(ReviewAppSlice.actions.askFlagDisplayModal)).toHaveLength(1);
});

test('a payment’s thanks are about the ad that was paid for, and read its renewal anew', async () => {
  const paid = { uuid: 'paid', slug: 'mas', category: 'vacations__rentals', type: 'offering' } as const;
  const listRentalSubscriptions = jest.fn(ok([{ isActive: true, expiredAt: '2031-03-09T10:00:00Z' }]));
  await openCreationScreen(() => navigateToClassifiedRLXCreationSuccessScreen(paid), {
    given: [...holding({}), ClassifiedDetailsSlice.actions.classifiedRentalSubscriptionSuccess(paid)],
    platform: { listRentalSubscriptions },
  });
  expect(listRentalSubscriptions.mock.calls).toEqual([[{ classifiedUuid: 'paid' }]]);
  expect(screen.getByText('09/03/2031')).toBeOnTheScreen();
  await press('Configurer votre calendrier');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'EDIT_CLASSIFIED_CALENDAR_WEBVIEW',
    params: { classifiedId: 'paid' },
  });
  await pressBack();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RLX_OWNER_CLASSIFIED_DETAIL',
    params: { slug: 'mas' },
  });
});

test('a renewal date that didn’t come can be asked for again, and the system’s back leaves for the rental', async () => {
  const listRentalSubscriptions = jest.fn(async (): Promise<any> => ({ ok: false, status: 500 }));
  await openCreationScreen(navigateToClassifiedRLXCreationSuccessScreen, {
    given: holding({ category: 'vacations__rentals' }),
    platform: { listRentalSubscriptions },
  });
  fireEvent.press(screen.getByText('Réessayer'));
  await settle();
  expect(listRentalSubscriptions).toHaveBeenCalledTimes(2);
  await pressBack();
  expect(routeName()).toBe('RLX_OWNER_CLASSIFIED_DETAIL');
});
