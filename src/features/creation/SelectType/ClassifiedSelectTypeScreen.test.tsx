/*
 * Drives the first screen of a new ad through the real navigation action, with a store filled
 * beforehand and the platform's answers replaced. The tests check three kinds of outcome: which
 * texts are on screen, which route a press leads to, and which creation requests were sent. `open`
 * puts a draft and a list of activities in place, then hands the rest to `openCreationScreen`.
 * Time is faked, so work that waits on a timer goes on only when a test moves the clock.
 */
import { act, screen } from '@testing-library/react-native';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ActivityCategorySlice } from '@/domain/pros/store/ActivityCategorySlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { TenantPackSlice } from '@/domain/tenancy/store/TenantPackSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import {
  button,
  ok,
  openCreationScreen,
  press,
  routeName,
  settle,
  type CreationOptions,
} from '@test/openCreationScreen';

jest.mock('@/tracking/trackQvlEvent');
// Clearing the mocks forgets their recorded calls but keeps their implementations, so
// `trackQvlEvent` starts each test with an empty record. `void` makes the hook return nothing.
beforeEach(() => void jest.useFakeTimers().clearAllMocks());

const creation = ClassifiedCreationSlice.actions;
const START = 'Commencer votre annonce';
const JOBS = 'PRO_PROFILE__JOBS_INDIVIDUALS_MANDATORY';
const SHADOW = 'PRO_PROFILE__JOB_AD_SHADOW';
const OFFERS = 'PRO_PROFILE_OFFERS';

/**
 * `...ad` comes after the default title, so a draft can bring its own. A test's `given` goes last
 * in the list, behind the successful activities: that lets `activityCategoriesFailure` follow the
 * success rather than be overwritten by it.
 */
const open = (ad: NewClassified, options: CreationOptions = {}) =>
  openCreationScreen(navigateToClassifiedSelectTypeScreenAction, {
    ...options,
    given: [
      creation.getClassifiedSuccess({ classified: { title: 'Un titre assez long', ...ad } }),
      ActivityCategorySlice.actions.activityCategoriesSuccess([{ id: 'real_estate' } as never]),
      ...(options.given ?? []),
    ],
  });

/**
 * The order of the keys matters: the table's expected strings list the names in this order, so
 * 'start linked paid' can match but 'paid linked' can't. A plain string has to equal the whole
 * text of an element, while a pattern may match part of it. `queryByText` throws when several
 * elements match, so a sign must be specific enough to be found once at most.
 */
const SIGNS = {
  start: START,
  linked: /sera liée à votre Profil Pro/,
  mandatory: /QVL est obligatoire/,
  profile: /^La création d’un Profil Pro/,
  create: 'Créez votre Profil Pro pour publier votre annonce',
  reactivate: 'Réactiver votre Profil Pro pour publier votre annonce',
  paid: /sont payantes/,
  subscription: 'Valable 6 mois',
  pack: /réservé aux Locataires Prioritaires/,
  commission: /de commission$/,
  credits: '3 annonces restantes',
};

const offer = (category: NewClassified['category'], ownerType?: NewClassified['ownerType']): NewClassified => ({
  category,
  ownerType,
  type: 'offering',
});
const job = offer('job__internship', 'INDIVIDUAL');
const agent = { activityCategory: 'real_estate' };
/**
 * A total of 3 is what `UnitJobAdOptions` passes on as `count`, which gives the text expected
 * under `SIGNS.credits`.
 */
const credits = { getProProfileOptions: ok({ items: [{ type: 'unit_job_ad', total: 3 }] }) };

// prettier-ignore
test.each<[NewClassified, CreationOptions, string, [string, string]?]>([
  [offer('realestate__sale', 'PRO'), {}, 'start'],
  [offer('realestate__sale', 'PRO'), { flags: [OFFERS] }, 'start profile', ['Créer votre Profil Pro', 'PRO_PROFILE_EDITION']],
  [offer('realestate__sale'), { flags: [OFFERS], profile: agent }, 'start linked paid'],
  [offer('realestate__sale'), { flags: [OFFERS], profile: { ...agent, activeSubscriptionId: 's' } }, 'start linked'],
  [offer('realestate__sale'), { flags: [OFFERS], profile: { ...agent, status: 'unpublished' } }, 'start'],
  [offer('vacations__rentals'), {}, 'start subscription'],
  [offer('vacations__guest_rooms'), {}, 'start commission'],
  [{ category: 'realestate__rent', type: 'looking_for' }, { platform: { getUser: ok({ vanity: 'me' }) } }, 'pack', ['En savoir plus', 'BUY_TENANT_PACK']],
  [job, {}, 'start'],
  [job, { flags: [JOBS, OFFERS] }, 'mandatory create', ['Créez votre Profil Pro', 'PRO_CREATION_SCREEN']],
  [job, { flags: [JOBS, SHADOW] }, 'start', [START, 'AD_PRO_PROFILE_CREATION']],
  [job, { flags: [JOBS, SHADOW], profile: { status: 'unpublished' } }, 'mandatory reactivate', ['Réactiver votre Profil Pro', 'PRO_PROFILE']],
  [job, { flags: [JOBS], profile: {}, platform: credits }, 'start credits'],
  [{ ...job, ownerType: 'PRO', type: 'looking_for' }, { flags: [JOBS] }, 'start'],
])('%j with %j shows: %s', async (ad, options, expected, wayOn = undefined) => {
  await open(ad, options);
  // Turns the screen into a string of names. For the job with `JOBS` and `OFFERS`, the mandatory
  // text and the create title are found and the start button isn't, as a blocked job has no
  // footer: the result is 'mandatory create'.
  const shown = Object.entries(SIGNS).filter(([, text]) => screen.queryByText(text));
  // Comparing the whole string also catches a sign that shouldn't be there, not just one that is
  // absent.
  expect(shown.map(([name]) => name).join(' ')).toBe(expected);
  // Rows without a fourth element are only about what is shown.
  if (!wayOn) return;
  await press(wayOn[0]);
  expect(routeName()).toBe(wayOn[1]);
});

const { proProfileListFailure } = proProfileSlice.actions;
const { activityCategoriesFailure } = ActivityCategorySlice.actions;
const company = { id: 'p1', memberId: 'me', status: 'published', activityCategory: 'real_estate' };

test.each([[JOBS], [JOBS, SHADOW]] as const)(
  'with %s and %s, a company whose profile failed to load publishes its job ad once it is there',
  async (...flags) => {
    // The first request fails with a 500, and later ones find the company unless another failure
    // is queued. The failure in `given` is what the store holds before the screen opens.
    const getProProfileList = jest.fn(ok([company])).mockResolvedValueOnce({ ok: false, status: 500 });
    const { sent, toasts } = await open(job, {
      flags: flags.filter(Boolean),
      platform: { getProProfileList },
      given: [proProfileListFailure({ memberId: 'me', error: {} })],
    });
    // Opening has asked for the list again by itself, once. While the answer is unknown, the
    // member isn't told to create a profile that they may already have.
    expect([screen.queryByText(SIGNS.create), getProProfileList.mock.calls.length]).toEqual([null, 1]);

    // Queues one more failure, which the first press uses up: it yields a toast and no ad. The
    // second press reaches the default answer, finds the company and sends the request.
    getProProfileList.mockResolvedValueOnce({ ok: false, status: 500 });
    await press(START);
    expect([toasts().length, sent(creation.createClassifiedRequest).length]).toEqual([1, 0]);
    await press(START);
    expect(sent(creation.createClassifiedRequest)).toHaveLength(1);
    // With `SHADOW`, a member without a profile is taken to 'AD_PRO_PROFILE_CREATION'. A published
    // company stays on this route instead.
    expect(routeName()).toBe('SELECT_AD_TYPE_SCREEN');
  },
);

test('no profile is asked for while the list of activities is missing, which is asked for again', async () => {
  // Set inside the promise's executor, so it can be called only after the screen has requested the
  // activities.
  let answer!: (categories: object) => void;
  const getActivityCategories = jest.fn(() => new Promise<any>((resolve) => (answer = resolve)));
  await open(offer('realestate__sale', 'PRO'), {
    flags: [OFFERS],
    profile: agent,
    platform: { getActivityCategories },
    given: [activityCategoriesFailure('')],
  });
  // The list is requested once on opening, and the card asking for a profile stays away as long as
  // that request is pending.
  expect([screen.queryByText(SIGNS.profile), getActivityCategories.mock.calls.length]).toEqual([null, 1]);
  // `ok(…)()` is awaited first, so the pending request receives a finished response. `act` lets
  // the resulting renders complete before the next check.
  await act(async () => answer(await ok([{ id: 'real_estate', label: 'Immobilier' }])()));
  expect(screen.getByText(SIGNS.linked)).toBeOnTheScreen();
});

test('the pack that was just paid for is found once the service has activated it, and not sold again', async () => {
  const member = (isPriorityTenant: boolean) => ok({ uuid: 'me', vanity: 'me', isPriorityTenant })();
  // Answers that the member isn't a priority tenant until `mockReturnValue` changes it below, like
  // a service that lags behind the payment.
  const getUser = jest.fn(() => member(false));
  const { dispatch } = await open({ category: 'realestate__rent', type: 'looking_for' }, { platform: { getUser } });
  await press('En savoir plus');
  // The payment is recorded before going back, so the screen is returned to with the pack already
  // paid for.
  await dispatch(TenantPackSlice.actions.tenantPackPaid(), NavigationActions.back());
  await settle();
  expect(screen.getByText(SIGNS.pack)).toBeOnTheScreen();
  await press('En savoir plus');
  // In the table above, the same press leads to 'BUY_TENANT_PACK'. Here it must leave the route as
  // it is, because the pack has been paid for.
  expect(routeName()).toBe('SELECT_AD_TYPE_SCREEN');
  getUser.mockReturnValue(member(true));
  // Two seconds of fake time are enough for the member to be fetched again. The card then goes and
  // the start button takes its place in the footer.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect([screen.queryByText(SIGNS.pack), getUser.mock.calls.length]).toEqual([null, 3]);
  expect(button(START)).toBeEnabled();
});

test.each([
  ['INDIVIDUAL', { openToAgencyCalls: true }],
  ['PRO', {}],
] as const)('a sale by %s is created once, with %j', async (ownerType, more) => {
  const ad = offer('realestate__sale', ownerType);
  const { sent } = await open(ad, { flags: ['PRO_PROFILE__MANDATORY_AGENCY_CALLS'] });
  await press(START);
  // The second press must not add a request.
  await press(START);
  // Strict equality also rejects a key that is present but undefined, so the professional's
  // request must lack `openToAgencyCalls` altogether.
  expect(sent(creation.createClassifiedRequest)).toStrictEqual([
    { classified: { ...ad, title: 'Un titre assez long', advantage: 'exclusivity', ...more } },
  ]);
});

test('suggestions come before the tree, and a type that the new category lacks is cleared', async () => {
  const names = ['job__full_time', 'job__internship', 'vacations__rentals'];
  await open(
    { category: 'home__furniture', type: 'give' },
    {
      flags: ['PRO_PROFILE__JOB_CATEGORY_MIGRATION'],
      platform: { getSuggestedCategories: ok(names.map((name) => ({ name }))) },
    },
  );
  await press(/Catégorie/);
  // The short list of suggestions is open, not the tree: 'Animaux' belongs to the latter and
  // appears nowhere yet.
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  expect(screen.queryByText('Animaux')).toBeNull();
  await press('Choisir une autre catégorie', 'radio');
  await press(/^Emploi/);
  // The draft's 'give' doesn't exist for the job category, so the type is emptied, and the button
  // needs both a category and a type.
  expect(button(START)).toBeDisabled();

  await press(/Catégorie/);
  await press('Locations de vacances', 'radio');
  // The event is sent by the choice itself, as the start button wasn't pressed.
  // `vacations__rentals` is third in `names`, hence '3', and the type is already 'offering' though
  // no step picked it.
  expect(trackQvlEvent).toHaveBeenLastCalledWith('ad creation - type and category filled', {
    ad_category: 'vacations__rentals',
    ad_type: 'offering',
    member_category: 'INDIVIDUAL',
    suggestion: '3',
  });
});

test('a refused title says why where it was typed, and a closed screen leaves nothing of it', async () => {
  const data = { violations: [{ propertyPath: 'title', title: 'Ni lien ni adresse.' }] };
  const createClassified = async (): Promise<any> => ({ ok: false, status: 422, data });
  const { dispatch, toasts } = await open(offer('home__furniture'), { platform: { createClassified } });
  await press(START);
  expect(screen.getByText('Ni lien ni adresse.')).toBeOnTheScreen();
  // The refusal is shown at the title field alone. A toast as well would tell the member the same
  // thing twice.
  expect(toasts()).toEqual([]);

  await dispatch(NavigationActions.back());
  await settle();
  await dispatch(navigateToClassifiedSelectTypeScreenAction());
  await settle();
  expect(screen.queryByText('Ni lien ni adresse.')).toBeNull();
});

test('a new ad doesn’t start from one that was sent and is still held', async () => {
  await open({ ...offer('home__furniture'), publicationStatus: 'pending' });
  // The button is disabled because the pending ad's category and type weren't taken over as
  // choices.
  expect(button(START)).toBeDisabled();
});

test('a link that reaches the open screen replaces the choices that it names', async () => {
  const { dispatch } = await open(offer('vacations__rentals'));
  // No second opening takes place in between: the category goes from a holiday rental to
  // furniture, so the subscription card has to disappear.
  await dispatch(navigateToClassifiedSelectTypeScreenAction({ ownerType: 'PRO', category: 'home__furniture' }));
  expect(screen.queryByText(SIGNS.subscription)).toBeNull();
  expect(button('Un professionnel')).toBeSelected();
});

test('the next ad begins anew, and the choices of one that wasn’t begun yet are found again behind it', async () => {
  const { dispatch } = await open(offer('home__furniture'));
  // Marks the held ad as sent, so the navigation that follows must open with empty choices.
  await dispatch(creation.getClassifiedSuccess({ classified: { publicationStatus: 'pending' } }));
  await dispatch(navigateToClassifiedSelectTypeScreenAction());
  expect(button(START)).toBeDisabled();
  await press('Fermer');
  // Closing the newer screen uncovers the earlier one, whose category and type are still filled
  // in.
  expect(button(START)).toBeEnabled();
});
