import { act, screen } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { NavigationActions, StackActions } from '@/navigation/actions';
import { navigateToPaymentAction } from '@/navigation/destinations/classifiedManagement';
import { navigationRef } from '@/navigation/navigationRef';
import { openCreationScreen, press, routeName, settle, type CreationOptions } from '@test/openCreationScreen';
import { shownWebView } from '@test/shownWebView';

beforeEach(() => jest.useFakeTimers());

const creation = ClassifiedCreationSlice.actions;
const SUCCESS = 'ADD_CREATION_SUCCESS_SCREEN';
const AD = { uuid: 'a1', slug: 'bien', category: 'realestate__sale', type: 'offering' } as const;
const STAYS = 'EDIT_CLASSIFIED_PAYMENT';

const payment = (ad: NewClassified) =>
  navigateToPaymentAction({ uuid: 'a1', slug: 'bien', ownerType: 'PRO', ...ad }, 'Paiement', {
    isClassifiedCreation: false,
    initialRoute: 'HELP',
  });
const pay = (ad: NewClassified, options?: CreationOptions) => openCreationScreen(() => payment(ad), options);
async function reach(path: string) {
  await act(async () => shownWebView().onNavigationStateChange({ url: `http://127.0.0.3:1${path}`, loading: false }));
  await settle();
}

test.each<[NewClassified, CreationOptions['flags'], RegExp]>([
  [{ category: 'realestate__share' }, [], /a1\/offers(\?|&|$)/],
  [{ category: 'realestate__sale', ownerType: 'INDIVIDUAL' }, [], /bien\/options/],
  [{ category: 'vacations__guest_rooms', ownerType: 'INDIVIDUAL' }, [], /bien\/subscription/],
  [{ category: 'job__full_time' }, [], /a1\/offers\/job/],
  [{ category: 'job__internship' }, [], /bien\/options/],
  [{ category: 'job__internship' }, ['PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY'], /a1\/offers\/job/],
])('%j with %j is paid at %s', async (ad, flags, page) => {
  await pay(ad, { flags });
  expect(decodeURIComponent(shownWebView().source.uri)).toMatch(page);
});

test.each<[NewClassified['category'], string, boolean, string]>([
  ['realestate__sale', '/ui/create-classified/a1/publish', true, SUCCESS],
  ['realestate__sale', '/fr/annonce/bien', true, SUCCESS],
  ['realestate__sale', '/fr/recherche', true, STAYS],
  ['vacations__guest_rooms', '/fr/recherche', true, SUCCESS],
  ['vacations__guest_rooms', '/fr/annonce/bien/subscription', true, STAYS],
  ['vacations__guest_rooms', '/ui/vacation-rental-subscription/success/a1', true, SUCCESS],
  ['realestate__sale', '/fr/m/me/posts', true, 'MY_CLASSIFIEDS'],
  ['realestate__sale', '/ui/profiles/p1/dashboard', true, STAYS],
  ['job', '/ui/profiles/p1/dashboard', true, 'PRO_PROFILE'],
  ['job', '/ui/profiles/p1/dashboard', false, SUCCESS],
  ['realestate__sale', '/ui/profiles/p1', true, 'PRO_PROFILE'],
  ['realestate__sale', '/ui/profiles/p1', false, STAYS],
  ['realestate__sale', '/ui/profiles/p1/plan/real_estate', true, 'PRO_PROFILE_PLAN_WEBVIEW_SCREEN'],
])('%s, reaching %s (with a profile: %s), ends on %s', async (category, path, hasProfile, route) => {
  await pay({ category }, { profile: hasProfile ? {} : undefined });
  await reach(path);
  expect(routeName()).toBe(route);
});

test('paid from its own page, an ad is loaded afresh, and an earlier one that was still held plays no part', async () => {
  const earlier = { classified: { uuid: 'earlier', slug: 'earlier' } };
  const given = [creation.getClassifiedSuccess(earlier), creation.setClassifiedBackup(earlier)];
  const { store, sent } = await pay({ category: 'realestate__sale' }, { given });
  expect(store.getState().ClassifiedCreation.initialItemBackup).toBeUndefined();

  await reach('/fr/annonce/bien');
  expect(sent(ClassifiedDetailsSlice.actions.remove)).toEqual([{ slug: 'bien' }]);
  await press('Voir l’annonce');
  expect(routeName()).toBe('HOME_CLASSIFIEDS_LIST');
});

test('once the payment has ended, the cross leaves without offering to give the ad up', async () => {
  await pay({ category: 'realestate__sale' });
  await reach('/ui/profiles/p1');
  await press('Fermer');
  expect(routeName()).toBe('HOME_CLASSIFIEDS_LIST');
});

test('the cross doesn’t offer to give up another ad, which was begun over the payment', async () => {
  const { dispatch } = await pay({ category: 'realestate__sale' });
  await dispatch(creation.getClassifiedSuccess({ classified: { uuid: 'another' } }));
  await press('Fermer');
  expect(routeName()).toBe('HOME_CLASSIFIEDS_LIST');
});

test.each([
  ['the ad if it was written just before', [creation.getClassifiedSuccess({ classified: AD })], AD],
  ['none if it was paid from its own page', [], undefined],
])('though another was begun over the payment, the thanks are for %s', async (_, given, ad) => {
  const { dispatch } = await pay({ category: 'realestate__sale' }, { given });
  await dispatch(StackActions.push({ routeName: 'HELP' }));
  await reach('/ui/create-classified/a1/publish');
  await dispatch(creation.getClassifiedSuccess({ classified: { uuid: 'another', slug: 'another' } }));
  await dispatch(NavigationActions.back());
  await settle();
  expect(!!screen.queryByText('Mettre en avant')).toBe(!!ad);
  await press('Voir l’annonce');
  expect(navigationRef.getCurrentRoute()?.params).toEqual(ad && { classified: expect.objectContaining(ad) });
});

test.each(['a1', 'a2'])(
  'after the payment of a1, that of %s starts anew, and leads back to where it began',
  async (uuid) => {
    const { dispatch } = await pay({ category: 'realestate__sale' }, { profile: {} });
    await reach('/ui/profiles/p1/plan/real_estate');
    await dispatch(payment({ uuid, category: 'realestate__sale' }));
    await settle();
    await press('Retour');
    expect(routeName()).toBe('PRO_PROFILE_PLAN_WEBVIEW_SCREEN');
    await dispatch(payment({ uuid, category: 'realestate__sale' }));
    await settle();
    await reach(`/ui/create-classified/${uuid}/publish`);
    expect(routeName()).toBe(SUCCESS);
  },
);
