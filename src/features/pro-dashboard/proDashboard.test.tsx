import type { Action } from '@reduxjs/toolkit';
import { fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { PlansSlice } from '@/domain/payments/store/PlansSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');

const TEN_ADS = 'professional-profile__realestate--2021-11-monthly-5880';
const SUBSCRIBED = { activeSubscriptionId: 's' };
const LISTED = { status: 'published', visibilityProSearch: 'visible' } as const;
const REFUSED = { ok: false, data: { detail: 'Revenez demain.' } };
const RETRY = 'Réessayer';
const ok = (data: unknown) => ({ ok: true, data, headers: {} });
const tasks = (done: Record<string, boolean>) =>
  ok({ completionRate: 50, actions: Object.entries(done).map(([field, isCompleted]) => ({ field, isCompleted })) });
const subscription = (fields = {}) =>
  ok({ id: 's', planId: TEN_ADS, status: 'active', startAt: '2022-03-15T10:00:00', ...fields });

const ANSWERS = {
  getProProfileCompletion: tasks({ title: true }),
  getProProfileDashboard: ok({ liveAdsCount: 12 }),
  getProProfileOptions: ok({
    items: [
      { type: 'booster', total: 4 },
      { type: 'real_estate_scouting', total: 5 },
    ],
  }),
  getProfileSubscription: ok({ items: [{ planId: 'custom', details: { adVolume: 40 } }] }),
  getSubscription: subscription(),
  getCredits: ok({ balance: 9 }),
  listClassifieds: ok([]),
};

let answers: Record<string, unknown>;
let calls: string[];
let subscriptionIds: string[];
// What has no answer here stays on its way.
const UNANSWERED = ['getInvoices', 'getProProfile', 'updateProProfile'];
const platform = Object.fromEntries(
  [...Object.keys(ANSWERS), ...UNANSWERED].map((name) => [
    name,
    (query?: { activeSubscriptionId?: string }) => {
      calls.push(name);
      if (query?.activeSubscriptionId) subscriptionIds.push(query.activeSubscriptionId);
      const answer = answers[name];
      // A list is given answer by answer.
      const next = Array.isArray(answer) ? answer.shift() : answer;
      return next ? Promise.resolve(next) : new Promise(() => {});
    },
  ]),
);

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-03-15T11:00:00') });
  jest.clearAllMocks();
  answers = { ...ANSWERS };
  calls = [];
  subscriptionIds = [];
});

async function press(text: string) {
  fireEvent.press(screen.getAllByText(text).at(-1)!);
  await wait();
}
const boosters = FeatureFlagSlice.actions.setLocalFeatureFlag({
  featureId: NewFeaturesEnum.PRO_PROFILE_BOOSTER,
  value: true,
});
const shownOf = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ props }) => String(props.children));
const counts = () => shownOf(/^-?\d+(\/\d+)?$/);
const blank = () => ({ default: () => null });

async function show(
  route: 'PRO_PROFILE' | 'PRO_PROFILE_MENU' | 'INVOICES_LIST_SCREEN',
  proProfile?: ProProfile,
  ...given: Action[]
) {
  const shown = await renderScreen(route, {
    params: { proProfileId: 'p' },
    clients: { platform },
    rows: { screens: { PRO_PROFILE_EDITION: blank, PRO_PROFILE_PLAN_WEBVIEW_SCREEN: blank } },
    given: [
      CurrentUserSlice.actions.updateProfile({ role: 'MEMBER', uuid: 'me' }),
      CurrentUserSlice.actions.setProProfileUuidList(['p']),
      UserProfileSlice.actions.initUserProfile({ user: { uuid: 'me', vanity: 'moi' } as User }),
      proProfileSlice.actions.profileProSuccess(proProfile && { id: 'p', memberId: 'me', ...proProfile }),
      ...given,
    ],
  });
  await wait();
  return shown;
}

test.each<[ProProfile | undefined, string[]]>([
  [undefined, ['Avis', 'Voir mon profil public']],
  [{ activityCategory: 'real_estate' }, ['Avis', 'Abonnement', 'Voir mon profil public']],
  [{ visibilityProSearch: 'hidden' }, []],
  [{ visibilityProSearch: 'hidden', ...SUBSCRIBED }, ['Abonnement']],
])('the optional rows of the menu for %j', async (proProfile, rows) => {
  await show('PRO_PROFILE_MENU', proProfile);
  expect(shownOf(/^(Avis|Abonnement|Voir mon profil public)$/)).toEqual(rows);
});

test.each<[string, ProProfile, boolean, object, string[]]>([
  ['the member’s credits, and more ads than the plan allows', SUBSCRIBED, false, {}, ['9', '5', '-2/10']],
  ['boosters in place of credits', SUBSCRIBED, true, {}, ['4', '5', '-2/10']],
  ['a custom plan', SUBSCRIBED, false, { planId: 'custom' }, ['9', '5', '28/40']],
  ['a plan of unknown volume', SUBSCRIBED, false, { planId: 'other' }, ['9', '5']],
  ['the ads online, without a plan', {}, true, {}, ['4', '5', '12']],
  ['nothing without plan or boosters', {}, false, {}, []],
])('the remaining options: %s', async (_, proProfile, hasBoosters, plan, expected) => {
  answers.getSubscription = subscription(plan);
  await show('PRO_PROFILE', proProfile, ...(hasBoosters ? [boosters] : []));
  expect(counts()).toEqual(expected);
  expect(calls.includes('getCredits')).toBe(!hasBoosters);
});

test.each(Object.keys(ANSWERS))(
  'a refused %s leaves no skeleton, and is asked for again by its one retry',
  async (name) => {
    answers[name] = REFUSED;
    await show('PRO_PROFILE', { ...SUBSCRIBED, ...LISTED });
    expect(screen.queryAllByTestId('skeleton')).toEqual([]);
    expect(screen.queryByText(/^Plus que/)).toBeNull();
    expect(counts()).not.toContain('0');
    expect(screen.getAllByText(RETRY)).toHaveLength(1);

    answers = { ...ANSWERS };
    await press(RETRY);
    expect(screen.queryByText(RETRY)).toBeNull();
    expect(counts()).toEqual(['9', '5', '-2/10']);
    expect(screen.getByText('Profil complet et visible')).toBeTruthy();
  },
);

test.each<[ProProfile, boolean]>([
  [LISTED, true],
  [{ ...LISTED, visibilityProSearch: 'hidden' }, false],
])('the profile %j is called visible once complete: %s; none is promised to be', async (proProfile, isVisible) => {
  await show('PRO_PROFILE', proProfile);
  expect(screen.getByText(isVisible ? 'Profil complet et visible' : 'Profil complet')).toBeTruthy();
  answers.getProProfileCompletion = tasks({ companyName: false });
  await show('PRO_PROFILE', proProfile);
  expect(screen.getByText('1 tâche')).toBeTruthy();
  expect(shownOf(/^visible$/)).toEqual([]);
});

test('unknown tasks aren’t counted, and only an open one leads to its field', async () => {
  answers.getProProfileCompletion = tasks({ logo: false, jobs: true, companyName: false });
  const { actions } = await show('PRO_PROFILE', {});
  expect(screen.getByText('1 tâche')).toBeTruthy();
  await press('Ajoutez vos métiers');
  await press('Renseignez le nom de votre entreprise');
  expect(actions.filter((action: any) => action.routeName === 'PRO_PROFILE_EDITION')).toMatchObject([
    { params: { fieldToFocus: 'companyName' } },
  ]);
});

test.each([
  ['fr', '15/03/2025', { status: 'ended' }],
  ['en_GB', '2025-03-15', { askedToCancelAt: '2024-03-15T10:59:00' }],
] as const)('the renewal for the locale %s is read again after a visit to the plan', async (locale, date, change) => {
  const { dispatch } = await show(
    'PRO_PROFILE',
    SUBSCRIBED,
    CurrentUserSlice.actions.updateProfile({ role: 'MEMBER', uuid: 'me', locale }),
  );
  expect(screen.getByText(date)).toBeTruthy();
  await press('Gérer votre abonnement');
  const properties = { id_pro: 'p', city_pro: '', postal_code_pro: '', jobs_pro: [] };
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name.startsWith('pro - '))).toEqual([
    ['pro - profile page dashboard viewed', { ...properties, is_owner: true }],
    ['pro - profile real estate offers card clicked', properties],
  ]);

  answers.getSubscription = subscription(change);
  await dispatch(NavigationActions.back());
  await wait();
  expect(screen.queryByText(date)).toBeNull();
  expect(screen.getByText('Gérer votre abonnement')).toBeTruthy();
});

test('a larger plan that was paid for counts at the next visit, though the profile couldn’t be read at first', async () => {
  const { dispatch } = await show('PRO_PROFILE', SUBSCRIBED);
  await press('Gérer votre abonnement');
  await dispatch(proProfileSlice.actions.profileProFailure({ proProfileId: 'p' }));
  answers.getProProfile = ok({ id: 'p', memberId: 'me', activeSubscriptionId: 'larger' });
  await dispatch(NavigationActions.back());
  await wait();
  expect(subscriptionIds).toEqual(['s', 'larger']);
});

test('the letters of a plan that was paid for meanwhile count at the return; a late profile has nothing read twice', async () => {
  answers.getProProfile = ok({ id: 'p', memberId: 'me', ...SUBSCRIBED });
  const { dispatch } = await show('PRO_PROFILE');
  expect(counts()).toEqual(['9', '5', '-2/10']);
  expect(calls.filter((name) => name === 'getProProfileOptions')).toHaveLength(1);

  await press('Gérer votre abonnement');
  answers.getProProfileOptions = ok({ items: [{ type: 'real_estate_scouting', total: 10 }] });
  await dispatch(proProfileSlice.actions.profileProSuccess({ id: 'p', activeSubscriptionId: 'larger' }));
  await dispatch(NavigationActions.back());
  await wait();
  expect(counts()).toEqual(['9', '10', '-2/10']);
});

test('a profile that can’t be loaded offers a retry and its completion', async () => {
  answers.getProProfile = REFUSED;
  await show('PRO_PROFILE');
  expect(screen.getByText('Compléter votre profil Pro')).toBeTruthy();
  answers.getProProfile = ok({ id: 'p', memberId: 'me', visibilityProSearch: 'hidden' });
  await press(RETRY);
  expect(screen.getByText('Profil complet')).toBeTruthy();
  expect(screen.getByText(/n’est pas référencé dans l’annuaire/)).toBeTruthy();
});

test('a refused reactivation is told, and offered again', async () => {
  answers.getProProfile = ok({ id: 'p', status: 'unpublished' });
  answers.updateProProfile = REFUSED;
  await show('PRO_PROFILE', { status: 'unpublished' });
  fireEvent.press(screen.getByRole('button', { name: /^Réactiver/ }));
  await wait();
  expect(screen.getByText('Revenez demain.')).toBeTruthy();
  expect(screen.getByRole('button', { name: /^Réactiver/ })).toBeTruthy();
});

test.each([
  [SUBSCRIBED, false],
  [{}, true],
])('who has no invoice, with the profile %j, reads that they have no plan: %s', async (proProfile, isUnsubscribed) => {
  answers.getInvoices = ok([]);
  await show('INVOICES_LIST_SCREEN', proProfile);
  expect(screen.getByText('0 facture')).toBeTruthy();
  expect([/pas souscrit/, 'Découvrir nos offres'].map((text) => !!screen.queryByText(text))).toEqual(
    Array(2).fill(isUnsubscribed),
  );
});

test('a refused page of invoices keeps the rows, and is asked for again', async () => {
  const pageOf = (id: string) => ({
    ...ok([{ id, type: 'invoice', product: id, paidAt: '2024-03-05T10:00:00' }]),
    headers: { 'last-page': '2' },
  });
  // One row is shorter than the screen: the list asks for its next page at once.
  answers.getInvoices = [pageOf('donation'), REFUSED, pageOf('options')];
  await show('INVOICES_LIST_SCREEN', SUBSCRIBED);
  expect(screen.getByText('Participation libre aux frais du site')).toBeTruthy();
  await press(RETRY);
  expect(shownOf(/^(Participation|Options)/)).toHaveLength(2);
});

test('invoices and credit notes are worded by type and product, and other entries left out', async () => {
  const entry = (id: string, type: string, product: string, amount: number) => ({
    id,
    type,
    product,
    paidAt: new Date(2024, 2, 5, 10).toISOString(),
    prices: [
      { type: 'taxFree', amount: 1 },
      { type: 'vat', amount },
    ],
  });
  answers.getInvoices = ok([
    entry('a', 'creditNote', 'rental-ad', 5000),
    entry('b', 'quote', 'donation', 100),
    entry('c', 'invoice', 'unheard-of', 11_880),
    entry('d', 'invoice', 'options', 0),
  ]);
  await show('INVOICES_LIST_SCREEN', {});
  expect(shownOf(/ du |€|^Annonce|^Il y a/)).toEqual([
    'Il y a 10 jours',
    'Annonce de location immobilière',
    'Remboursement du 05/03/2024',
    '50,00 €',
    'Il y a 10 jours',
    'Prélèvement du 05/03/2024',
    '118,80 €',
    'Il y a 10 jours',
    'Prélèvement du 05/03/2024',
    '0,00 €',
  ]);
});

test('the success screen quotes the plan’s price before tax', async () => {
  const prices = [
    { type: 'vat', amount: 5880 },
    { type: 'taxFree', amount: 4900 },
  ];
  await renderScreen('SUBSCRIPTION_SUCCESS_SCREEN', {
    given: [
      PlansSlice.actions.getPlansSuccess([
        { id: 'other', prices: [] },
        { id: TEN_ADS, prices },
      ]),
    ],
  });
  expect(screen.getByText(/à 49€\/mois HT$/)).toBeTruthy();
});
