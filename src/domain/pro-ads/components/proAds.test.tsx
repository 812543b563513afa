/*
 * Runs the boosting sheet, the dashboard's statistics section and the contacts list as a signed-in
 * professional would use them. Only the platform's client and the tracking are faked; the store,
 * the navigation and the texts take part. A test queues the platform's answers, calls show() to
 * render a host component under chosen flags, then presses, slides and lets fake time pass. It
 * reads the outcome from the screen, the toasts and the tracked events.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedContext,
  type ClassifiedContextValue,
} from '@/domain/classified-sections/components/ClassifiedContext';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { BoosterPackId } from '../model/BoosterPack';
import { ClassifiedProBoosters } from './boost/ClassifiedProBoosters';
import { ContactsList } from './performance/ContactsList';
import { StatsSection } from './stats/StatsSection';

jest.mock('@/tracking/trackQvlEvent');

const { PRO_PROFILE_BOOSTER: BOOSTERS, PRO_PROFILE__STATS_DASHBOARD_RECENT_ACTIVITY: ACTIVITY } = NewFeaturesEnum;
/**
 * Failures arrive as a resolved value with `ok: false`, not as a rejected promise.
 */
const REFUSED = { ok: false, problem: 'SERVER_ERROR' };
const ok = (data?: unknown) => ({ ok: true, data });
const stockOf = (total: number) => ok({ items: [{ type: 'booster', total }] });
/**
 * Counted from the fake clock, so call it inside a test, once beforeEach has installed the fake
 * timers.
 */
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
/**
 * The amount is in cents and includes the tax, while the buttons show the price without it: 7200 /
 * 1.2 = 6000, hence "Commander 15 pour 60 €".
 */
const product = (id: string, amount100: number) => ({ id, price: { currency: 'EUR', taxRate: 20, amount100 } });

const platform = {
  getProProducts: jest.fn(),
  getProProfileOptions: jest.fn(),
  getClassifiedsBoostHistory: jest.fn(),
  proPushUpClassified: jest.fn(),
  getProViewsStats: jest.fn(),
  getProClassifiedsByStatus: jest.fn(),
  getProClassifiedsStats: jest.fn(),
};

beforeEach(() => {
  jest.useFakeTimers();
  // A reset also drops answers queued with `Once` that a test didn't use up, which would otherwise
  // leak into the next. It removes the defaults too, so they are set again below.
  for (const mock of [jest.mocked(trackQvlEvent), ...Object.values(platform)]) mock.mockReset();
  const { PACK_5_BOOSTERS, PACK_15_BOOSTERS } = BoosterPackId;
  // `newer` stands for a pack the app doesn't know. The dashboard's test finds two radios for
  // these three products.
  const items = [product(PACK_5_BOOSTERS, 3000), product('newer', 100), product(PACK_15_BOOSTERS, 7200)];
  platform.getProProducts.mockResolvedValue(ok({ items }));
  platform.getProProfileOptions.mockResolvedValue(stockOf(5));
  platform.getClassifiedsBoostHistory.mockResolvedValue(ok([]));
  platform.proPushUpClassified.mockResolvedValue(ok());
});

const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * The async act lets promises that are already settled run their course, so the screen is up to
 * date when the press returns.
 */
const press = (name: string | RegExp) => act(async () => fireEvent.press(button(name)));
const slide = (actionName: string) =>
  fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });

/**
 * What the events say of the profile; it has to match the id and the job given to the store in
 * show().
 */
const OF_PROFILE = { is_owner: true, id_pro: 'p', jobs_pro: ['Agent'] };
const events = () => jest.mocked(trackQvlEvent).mock.calls;

/**
 * Puts the host in place of the HELP screen. The flags passed are switched on locally, and the
 * parameter opens the booster sheet for hosts that read it.
 */
async function show(Host: () => ReactNode, flags: NewFeaturesEnum[]) {
  const shown = await renderScreen('HELP', {
    clients: { platform },
    rows: {
      screens: { HELP: () => ({ default: Host }) },
      hosts: { MY_PRO_PROFILE_CLASSIFIEDS_LIST: () => ({ default: () => null }) },
    },
    params: { isBoosterSheetOpen: true } as never,
    given: [
      CurrentUserSlice.actions.updateProfile({ role: 'MEMBER' }),
      CurrentUserSlice.actions.setProProfileUuidList(['p']),
      proProfileSlice.actions.profileProSuccess({ id: 'p', jobs: [{ id: 'j', label: 'Agent' }] }),
      ...flags.map((featureId) => FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true })),
    ],
  });
  // Lets the first requests be answered before the test looks at the screen.
  await wait(0);
  return { ...shown, toasts: () => shown.store.getState().Toast.messages.map(({ text }) => text) };
}

/**
 * Plays a page load in the payment's web view: the same address is reported first as loading, then
 * as loaded.
 */
async function reach(path: string) {
  const { onNavigationStateChange } = (await screen.findByTestId('web-view')).props;
  for (const loading of [true, false])
    await act(async () => onNavigationStateChange({ url: buildQvlURL(path), loading }));
}

describe('boosting', () => {
  // Meets the conditions for boosting, so that each case below can break just one of them.
  const AD = { uuid: 'ad', title: 'Loft', isPro: true, proProfileId: 'p' };

  // Returns a component rather than an element, as show() needs one to register as a screen.
  const pageOf = (classified: ClassifiedContextValue['classified'] = AD, isMine = true, status = 'published') =>
    function AdPage() {
      const isOpen = useNavigationParam('CLASSIFIED_DETAIL', 'isBoosterSheetOpen');
      return (
        <ClassifiedContext value={{ classified, newClassified: { publicationStatus: status } as NewClassified }}>
          <ClassifiedProBoosters isBoosterSheetOpen={isOpen} isMyClassifed={isMine} />
        </ClassifiedContext>
      );
    };

  test.each([
    ['the flag is off', pageOf(), []],
    ['the ad is another’s', pageOf(AD, false), [BOOSTERS]],
    ['the ad is a draft', pageOf(AD, true, 'draft'), [BOOSTERS]],
    ['the ad is private', pageOf({ ...AD, isPro: false }), [BOOSTERS]],
    ['the ad has no profile', pageOf({ ...AD, proProfileId: undefined }), [BOOSTERS]],
  ])('nothing is shown or asked when %s', async (_, Page, flags) => {
    await show(Page, flags);
    expect(screen.queryByTestId('sheet')).toBeNull();
    // Covers the whole client: a hidden sheet must not cost a single request.
    expect(Object.values(platform).flatMap(({ mock }) => mock.calls)).toEqual([]);
  });

  test('a refusal keeps the choice; the success is shown for 3.3 seconds, then told and forgotten', async () => {
    const { toasts, store } = await show(pageOf(), [BOOSTERS]);
    slide('increment');
    // The choice starts at 3 and the slide makes it 4: out of a stock of 5, 1 is left.
    screen.getByText('Vos Boosters 5 1');
    platform.proPushUpClassified.mockResolvedValueOnce(REFUSED);
    await press('Utiliser 4 Boosters');
    expect(toasts()).toEqual(['Une erreur est survenue']);

    // From now on the history contains the boost, as the server's would after a success.
    platform.getClassifiedsBoostHistory.mockResolvedValue(ok([{ classifiedUuid: 'ad', lastPushUpDate: daysAgo(0) }]));
    await press('Utiliser 4 Boosters');
    expect(platform.proPushUpClassified).lastCalledWith({
      classifiedUuid: 'ad',
      occurrences: 4,
      periodicity: 'weekly',
    });
    // One millisecond short of the 3.3 seconds: the success is still on the sheet, and there is no
    // toast yet.
    await wait(3299);
    screen.getByText('Votre annonce remonte\u00a0!');
    expect(toasts()).toEqual([]);
    await wait(1);
    await wait(1000);
    expect(toasts()).toEqual(['Vos boosters ont bien été pris en compte']);
    expect(screen.queryByTestId('sheet')).toBeNull();
    expect(store.getState().ProBoosterPacksSlice.boostByClassified.ad.status).toBe('IDLE');
    // Two presses but one success event: the refused attempt isn't tracked.
    expect(events()).toEqual([
      ['pro - dashboard ad booster frequency selection', { ...OF_PROFILE, ad_id: 'ad' }],
      ['pro - dashboard ad booster success', { ...OF_PROFILE, ad_id: 'ad', booster_frequency: 4 }],
    ]);
  });

  test('a boost is sent once, and its success is silent when the sheet was closed first', async () => {
    const { toasts } = await show(pageOf(), [BOOSTERS]);
    // The promise is made here, so its two seconds run from this line and not from the press. They
    // only pass through wait().
    platform.proPushUpClassified.mockReturnValue(new Promise((resolve) => setTimeout(resolve, 2000, ok())));
    await press('Utiliser 3 Boosters');
    // Ignored while the boost is under way, or the next line would find no button for 3.
    slide('decrement');
    await press('Utiliser 3 Boosters');
    await press('Annuler');
    await wait(2000);
    // Longer than the 3.3 seconds after which an open sheet would have shown its toast.
    await wait(4000);
    expect([platform.proPushUpClassified.mock.calls.length, toasts(), events().length]).toEqual([1, [], 1]);
  });

  test('an unknown stock offers a retry; a short one leads through the payment back to the same choice', async () => {
    // Three readings of the stock: a failure, then 1, then the default of 5 once the payment is
    // done.
    platform.getProProfileOptions.mockResolvedValueOnce(REFUSED).mockResolvedValueOnce(stockOf(1));
    await show(pageOf(), [BOOSTERS]);
    slide('decrement');
    expect(button('Utiliser 2 Boosters')).toBeDisabled();
    await press('Réessayer');
    // A stock of 1 against a choice of 2 leaves -1, which is shown as it is.
    screen.getByText('Vos Boosters 1 -1');
    await press('Acheter des Boosters');
    await press(/Commander 15 pour 60\s€/);
    await wait(1000);

    // Reaching the dashboard doesn't end the payment; reaching the list of ads does, and brings
    // the choice of 2 back.
    await reach('/fr/ui/profiles/p/dashboard');
    expect(screen.queryByRole('button', { name: /Boosters/ })).toBeNull();
    await reach('/fr/ui/profiles/p/my-classifieds');
    expect(button('Utiliser 2 Boosters')).toBeEnabled();
    const bought = { ...OF_PROFILE, source: 'booster_usage', package: 15 };
    // The first event is left out: it belongs to the slide, not to the purchase.
    expect(events().slice(1)).toEqual([
      ['pro - booster options package selection', { ...OF_PROFILE, source: 'booster_usage' }],
      ['pro - booster options paiement started', bought],
      ['pro - boosters options payment success', bought],
    ]);
  });
});

describe('the dashboard’s section', () => {
  function Dashboard() {
    const [isOpen, setIsOpen] = useState(false);
    const sheet = { onOpenBuyBoost: () => setIsOpen(true), onCloseBuyBoost: () => setIsOpen(false) };
    return <StatsSection proProfileId="p" isBuyBoostOpen={isOpen} {...sheet} />;
  }
  // Picks the texts made of digits and spaces alone. `\s` also matches the narrow no-break space
  // that separates French thousands.
  const figures = () => screen.getAllByText(/^[\d\s]+$/).map(({ props }) => String(props.children));

  test('each figure stands beside that of the period before alone, and a failed one can be asked for again', async () => {
    // Over 30 days, 1, 10 and 12 fall in the current period and 40 in the one before, while 80 is
    // in neither: 3 and 1. Over 7 days, only 1 is current, and 10 and 12 come before: 1 and 2.
    const phoneNumberSeenAt = [1, 10, 12, 40, 80].map((days) => ({ date: daysAgo(days) }));
    platform.getProClassifiedsByStatus.mockResolvedValue(ok({ items: [{ uuid: 'ad' }] }));
    platform.getProClassifiedsStats.mockResolvedValue(ok({ items: [{ phoneNumberSeenAt }] }));
    // The second answer covers both periods together, so the earlier one alone is 20,000 - 12,345
    // = 7,655.
    for (const visitCount of [12_345, 20_000]) platform.getProViewsStats.mockResolvedValueOnce(ok({ visitCount }));
    await show(Dashboard, [ACTIVITY]);
    expect(figures()).toEqual(['12\u202f345', '7655', '3', '1']);
    expect(screen.queryByText('Acheter des Boosters')).toBeNull();

    platform.getProViewsStats.mockResolvedValueOnce(REFUSED).mockResolvedValue(ok({ visitCount: 0 }));
    await press('30 derniers jours');
    await act(async () => fireEvent.press(screen.getByText('7 derniers jours')));
    await wait(1000);
    await press('Réessayer');
    expect(figures()).toEqual(['0', '0', '1', '2']);
    // Two requests at first, then four more for the change of period and the retry.
    expect(platform.getProViewsStats).toHaveBeenCalledTimes(6);
  });

  test('packs that failed can be asked for again, and each opening starts on the popular one', async () => {
    platform.getProProducts.mockResolvedValueOnce(REFUSED);
    const { actions } = await show(Dashboard, [BOOSTERS]);
    // Without the flag of recent activity, the visits aren't even requested.
    expect([events(), platform.getProViewsStats.mock.calls]).toEqual([[], []]);
    await press('Acheter des Boosters');
    expect(screen.queryByText(/Commander/)).toBeNull();
    await press('Réessayer');
    expect(screen.getAllByRole('radio')).toHaveLength(2);

    fireEvent.press(screen.getByText('5'));
    button(/Commander 5 pour 25\s€/);
    await press('Annuler');
    await wait(1000);
    // The 5 chosen before cancelling is forgotten: the next line finds 15 selected again.
    await press('Acheter des Boosters');
    await press(/Commander 15/);
    // The address may carry the parameter encoded inside another one, hence the two spellings of
    // the equals sign.
    expect((await screen.findByTestId('web-view')).props.source.uri).toMatch(/15-pack-7200.*isBoostFunnel(=|%3D)false/);
    await reach('/uk/ui/profiles/p/my-classifieds');
    expect(actions).toContainEqual(expect.objectContaining({ routeName: 'MY_PRO_PROFILE_CLASSIFIEDS_LIST' }));
    expect(platform.getProProfileOptions).toHaveBeenCalled();
    expect(events().map(([name]) => name.replace('pro - ', ''))).toEqual([
      ...Array(2).fill(['dashboard booster banner CTA clicked', 'booster options package selection']).flat(),
      'booster options paiement started',
      'boosters options payment success',
    ]);
  });
});

test('every contact is listed, an undated one last, and one whose name is gone as a former member', async () => {
  // The undated contact comes first in the data, so finding it in the last row proves that the
  // list sorts it there.
  const named = Array.from({ length: 30 }, (_, index) => ({ memberFullName: `Membre ${index}`, date: daysAgo(index) }));
  const stats = { messageReceivedFrom: [{ memberFullName: null, date: null }, ...named] } as never;
  await show(() => <ContactsList stats={stats} goToConversation={jest.fn()} />, []);
  const rows = screen.getAllByTestId('contact_message');
  expect(rows).toHaveLength(31);
  expect(rows[30]).toHaveTextContent('Ancien membre');
});
