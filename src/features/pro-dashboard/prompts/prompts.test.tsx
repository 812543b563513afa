/*
 * Tests the invitations, the welcome and the congratulations through a rendered screen, with state
 * prepared by real slice actions and flags. `show` mounts a component and gives back the
 * dispatched actions, on which several tests check navigation and posts. Tracking is mocked, so
 * events are read from the calls of `trackQvlEvent`. Time is faked, which keeps the dates of
 * closing exact.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { FunctionComponent } from 'react';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { flag } from '@test/flagsOn';
import { pressText } from '@test/gestures';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import { AdPrompts } from './AdPrompts';
import { useOnboardingSheet } from './useOnboardingSheet';
import { ProProfileOnboardingModal, ProProfileSuccessCreationModal } from './welcomeSheets';

jest.mock('@/tracking/trackQvlEvent');
// The tracking mock is shared by the tests, and the last one compares its whole list of calls, so
// earlier calls must be cleared.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const profile = proProfileSlice.actions;
const DAY = 86_400_000;
const PROMOTION = 'Créer une offre d’emploi';
const TIP = 'Publier une annonce';
const WELCOME = 'Découvrir mon espace professionnel';

/**
 * Any method of the platform client returns a promise that never settles. A request therefore
 * stays pending, and no answer can alter the state that a test has set up.
 */
const show = (Page: FunctionComponent, ...given: Action[]) =>
  renderScreen('HELP', {
    rows: { screens: { HELP: () => ({ default: Page }) } },
    clients: { platform: new Proxy({}, { get: () => () => new Promise(() => {}) }) },
    given,
  });
/**
 * Keeps the order of this list, not that of the screen, and would return both texts if both cards
 * showed.
 */
const shown = () => [PROMOTION, TIP].filter((text) => screen.queryByText(text));
const WithoutAds = () => <AdPrompts proProfile={{ id: 'p' }} hasNoAd />;

// 15 and 13 days lie on either side of the 14-day pause. In the second row the promotion was
// closed too recently, so the tip replaces it. The last two rows take away the tip's flag, then
// the lack of ads, and nothing is left.
test.each([
  { promotes: true, closedDaysAgo: 15, hasTips: true, hasNoAd: true, texts: [PROMOTION] },
  { promotes: true, closedDaysAgo: 13, hasTips: true, hasNoAd: true, texts: [TIP] },
  { promotes: false, closedDaysAgo: 15, hasTips: true, hasNoAd: true, texts: [TIP] },
  { promotes: false, closedDaysAgo: 15, hasTips: false, hasNoAd: true, texts: [] },
  { promotes: false, closedDaysAgo: 15, hasTips: true, hasNoAd: false, texts: [] },
])('the invitation to publish: %j', async ({ promotes, closedDaysAgo, hasTips, hasNoAd, texts }) => {
  await show(
    () => <AdPrompts hasNoAd={hasNoAd} />,
    flag('PRO_PROFILE__JOBS_DASHBOARD_PROMOTION', promotes),
    flag('PRO_PROFILE__HELP_AND_TIPS', hasTips),
    profile.setProDashboardPAUJobPromotionalBannerCloseDate({ date: Date.now() - closedDaysAgo * DAY }),
  );
  expect(shown()).toEqual(texts);
});

test('closing the promotion uncovers the tip, which closes too', async () => {
  await show(WithoutAds, flag('PRO_PROFILE__HELP_AND_TIPS', true));
  // The first press closes the promotion and leaves the tip, the second closes the tip.
  // `getByRole` throws on two matches, so this also proves that one close button is up at a time.
  for (const left of [[TIP], []]) {
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Fermer' })));
    expect(shown()).toEqual(left);
  }
});

// The promotion's flag is on for its own row only, because the promotion would hide the tip.
test.each([
  [PROMOTION, 'pro - dashboard pau job promo banner clicked', { ownerType: 'PRO', category: 'job' }],
  [TIP, 'pro - dashboard tips create first ad clicked', { ownerType: undefined, category: undefined }],
])('"%s" starts an ad', async (text, event, params) => {
  const { actions } = await show(
    WithoutAds,
    flag('PRO_PROFILE__HELP_AND_TIPS', true),
    flag('PRO_PROFILE__JOBS_DASHBOARD_PROMOTION', text === PROMOTION),
  );
  await pressText(text);
  expect(trackQvlEvent).toHaveBeenCalledWith(event, expect.objectContaining({ id_pro: 'p', is_owner: true }));
  expect(actions.find((action: any) => action.routeName === 'SELECT_AD_TYPE_SCREEN')).toMatchObject({ params });
});

/**
 * Mounts the hook and the sheet together, since acknowledging only once depends on both.
 */
const showWelcome = (onboarded?: boolean, isFlagOn = true) =>
  show(
    function Welcome() {
      return <ProProfileOnboardingModal {...useOnboardingSheet('p')} />;
    },
    flag('PRO_PROFILE__JOB_AD_SHADOW', isFlagOn),
    profile.getProProfileDashboardSuccess({ proProfileId: 'p', dashboard: { liveAdsCount: 0, onboarded } }),
  );

// Only an explicit `false` with the flag on makes the welcome due; an undefined `onboarded`
// doesn't count as not onboarded.
test.each([
  [undefined, true],
  [false, false],
])('no welcome for onboarded %s with the flag %s', async (onboarded, isFlagOn) => {
  await showWelcome(onboarded, isFlagOn);
  expect(screen.queryByText(WELCOME)).toBeNull();
});

test.each([
  ['its button', () => pressText(WELCOME)],
  ['the system’s back', () => pressBack()],
])('the welcome is acknowledged once by %s', async (_, close) => {
  const { actions } = await showWelcome(false);
  await close();
  // Leaves time for the sheet to report its closing after the press, which is when a second
  // acknowledgement could slip in.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText(WELCOME)).toBeNull();
  // `toMatchObject` also compares the lengths of arrays, so a second post would fail here.
  expect(actions.filter(profile.postProProfileDashboardOnboard.match)).toMatchObject([
    { payload: { proProfileId: 'p', onboarded: true } },
  ]);
});

test('the congratulations are recorded, and close before an ad is started', async () => {
  // One mock hears both callbacks, so their order can be checked: `false` closes the sheet, then
  // 'ad' starts the ad.
  const heard = jest.fn();
  await show(() => (
    <ProProfileSuccessCreationModal isVisible setModalVisible={heard} navigateToAdCreationAction={() => heard('ad')} />
  ));
  await pressText('Créer une annonce');
  expect(heard.mock.calls.flat()).toEqual([false, 'ad']);
  // Comparing the whole list also rules out a second event. No profile is given, so the fields
  // show their fallbacks.
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    [
      'pro - onboarding pro created page viewed',
      { id_pro: '', activity_category: '', city_pro: '', postal_code_pro: '', jobs_pro: [] },
    ],
  ]);
});
