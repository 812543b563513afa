import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import { MessagingSlice } from '@/domain/messaging/store/MessagingSlice';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { TenantPackSlice } from '@/domain/tenancy/store/TenantPackSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { changeLanguage } from '@/i18n/changeLanguage';
import { NavigationActions } from '@/navigation/actions';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { wait } from '@test/gestures';
import { unanswered } from '@test/renderAdSection';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/domain/pros/hooks/useCurrentProProfile');

const details = ClassifiedDetailsSlice.actions;
const KEYS = { slug: 'velo', uuid: 'ad' };
const ME = { uuid: 'me', vanity: 'camille', role: 'MEMBER' } as User;
const AUTHOR = { uuid: 'author', vanity: 'ines', firstName: 'Inès' } as User;
const BIKE = { ...KEYS, title: 'Vélo', category: 'vehicles__bikes', type: 'offering' } as const;
const OPERATIONS = [
  'getClassified',
  'getNewClassified',
  'listPriceAlert',
  'getClassifiedSuggestion',
  'getUser',
  'getAdvertisings',
  'getProProfileList',
  'getProProfileOptions',
];

interface World {
  /** Laid over both records, then over each. */
  both?: object;
  older?: Partial<Classified>;
  current?: Partial<NewClassified>;
  member?: Partial<User>;
  profile?: ProProfile;
  flags?: { [Name in keyof typeof NewFeaturesEnum]?: boolean };
  given?: Action[];
  /** The cache has both records; otherwise the opener's is all. */
  isCached?: boolean;
}

const sees = (text: string | RegExp) => !!screen.queryByText(text);

async function openAd({ both, older, current, member, profile, flags = {}, given = [], isCached = true }: World = {}) {
  const classified = { ...BIKE, user: AUTHOR, ...both, ...older } as Classified;
  const newClassified = { ...BIKE, publicationStatus: 'published', owner: AUTHOR, ...both, ...current } as never;
  const arrive = [details.success(classified), details.newClassifiedSuccess(newClassified)];
  jest.mocked(useCurrentProProfile).mockReturnValue(profile);
  const opened = await renderScreen('CLASSIFIED_DETAIL', {
    params: { classified, trackingParams: { origin: 'home' } },
    clients: {
      platform: Object.fromEntries(OPERATIONS.map((name) => [name, unanswered])),
      messaging: { get: unanswered },
      membership: { get: unanswered },
      longTermRentals: { get: unanswered },
    },
    given: [
      CurrentUserSlice.actions.updateProfile({ ...ME, ...member }),
      ...Object.entries(flags).map(([name, value]) =>
        FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum[name as keyof typeof flags], value }),
      ),
      ...(isCached ? arrive : []),
      ...given,
    ],
  });
  await wait();
  const count = ({ type }: { type: string }) => opened.actions.filter((action) => action.type === type).length;
  return { ...opened, arrive, count };
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await changeLanguage('fr');
});

const OWN = { user: ME };
const OWN_PRO = { ...OWN, isPro: true };
const BOOSTERS = { PRO_PROFILE_BOOSTER: true };
const PUBLISHED = { user: undefined, owner: { uuid: ME.uuid } };
const UNPAID = { paymentStatus: 'pending' } as const;
const ARCHIVED = { publicationStatus: 'unpublished' } as const;
const MODERATED = { publicationStatus: 'pending', moderationStatus: 'pending' } as const;
const JOB = { category: 'job__full_time', ownerType: 'PRO' };
const SALE = { category: 'realestate__sale', ownerType: 'INDIVIDUAL' };
const RENT = { category: 'realestate__rent', ownerType: 'INDIVIDUAL' };
const PACK = { isTenantPackActive: true };
const AGENT = { status: 'published', activeSubscriptionId: 's', activityCategory: 'real_estate' } as ProProfile;
const ofProfile = { proProfileId: 'p' };
const askedForCredit = ProProfileOptionsSlice.actions.getProProfileOptionsRequest(ofProfile);
const credit = ProProfileOptionsSlice.actions.getProProfileOptionsSuccess({
  ...ofProfile,
  items: { items: [{ type: 'unit_job_ad', total: 1 }] },
} as never);
const talked = details.classifiedConversationSuccess({ classifiedId: 'ad', conversation: { id: '7' } });
const notTalked = details.classifiedConversationSuccess({ classifiedId: 'ad' });
const begun = MessagingSlice.actions.conversationSuccess({
  conversation: {
    id: '8',
    classified: { id: 'ad' },
    correspondant: { uuid: 'author' },
    flags: [],
    messages: [],
  } as never,
});

// prettier-ignore
test.each<[string, World, button: string, route: string]>([
  ['a professional’s unpaid job, with a credit', { both: JOB, older: OWN, current: UNPAID, given: [askedForCredit, credit] }, 'Publier mon annonce', 'AD_CREATION_FLOW'],
  ['the same without', { both: JOB, older: OWN, current: UNPAID }, 'Publier mon annonce', 'EDIT_CLASSIFIED_PAYMENT'],
  ['a private unpaid job', { both: { ...JOB, ownerType: 'INDIVIDUAL' }, older: OWN, current: UNPAID, given: [askedForCredit, credit] }, 'Publier mon annonce', 'EDIT_CLASSIFIED_PAYMENT'],
  ['an archived ad', { older: OWN, current: ARCHIVED }, 'Republier l’annonce', 'AD_CREATION_FLOW'],
  ['a professional’s ad', { older: OWN_PRO, flags: BOOSTERS }, 'Booster', 'CLASSIFIED_DETAIL'],
  ['a professional’s draft', { older: OWN_PRO, flags: BOOSTERS, current: { publicationStatus: 'draft' } }, 'Publier mon annonce', 'AD_CREATION_FLOW'],
  ['an ad in moderation', { older: OWN, current: MODERATED }, 'Mettre en avant', 'OPTIONS_CLASSIFIED'],
  ['a professional’s ad in moderation', { older: OWN_PRO, flags: BOOSTERS, current: MODERATED }, 'Modifier mon annonce', 'AD_CREATION_FLOW'],
  ['a refused ad', { older: OWN, current: { ...MODERATED, moderationStatus: 'rejected' } }, 'Modifier mon annonce', 'AD_CREATION_FLOW'],
  ['a professional’s ad without boosters', { older: OWN_PRO }, 'Mettre en avant', 'OPTIONS_CLASSIFIED'],
  ['a first contact', {}, 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
  ['a professional’s programme', { both: { category: 'realestate__sale__new' }, older: { proProfileId: 'p' } }, 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
  ['a conversation, before all else', { both: SALE, profile: AGENT, given: [talked] }, 'Contacter', 'CONVERSATION_SCREEN'],
  ['one that has just begun, and that the ad lacks', { given: [begun] }, 'Contacter', 'CONVERSATION_SCREEN'],
  ['an agent and a private sale', { both: SALE, profile: AGENT, member: { isPriorityTenant: true } }, 'Contacter', 'SCOUTING_SCREEN'],
  ['an agent without a plan', { both: SALE, profile: { ...AGENT, activeSubscriptionId: undefined } }, 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
  ['an agent and a private rental', { both: RENT, profile: AGENT }, 'Contacter', 'SCOUTING_SCREEN'],
  ['an agent who holds the pack', { both: RENT, older: PACK, profile: AGENT, member: { isPriorityTenant: true } }, 'Contacter', 'CLASSIFIED_TENANT_FEE_CONTACT_SCREEN'],
  ['an agency’s rental', { both: { ...RENT, isPro: true } }, 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
  ['a rental without tenant matching', { both: RENT, flags: { TENANT_MATCHING_MVP: false } }, 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
])('the footer of %s', async (_, world, button, routeName) => {
  const { actions, dispatch, arrive } = await openAd(world);
  await dispatch(...arrive, ...(world.given?.includes(talked) ? [] : [notTalked]));
  actions.length = 0;
  await act(async () => fireEvent.press(screen.getByText(button)));
  expect(actions[0]).toMatchObject({ routeName });
});

const ownProfiles = CurrentUserSlice.actions.setProProfileUuidList(['p']);
const profile = proProfileSlice.actions.profileProSuccess({ id: 'p' });
const noProfiles = proProfileSlice.actions.proProfileListFailure({ memberId: 'me' });
const OWN_JOB: World = { both: JOB, older: OWN, current: UNPAID, given: [ownProfiles] };
const paid = details.newClassifiedSuccess({ ...BIKE, publicationStatus: 'published', paymentStatus: 'paid' } as never);

// prettier-ignore
test.each<[string, World, answers: (arrive: Action[]) => Action[], button: string, route: string]>([
  ['an ad that was paid for elsewhere', { older: OWN, current: UNPAID }, () => [paid], 'Publier mon annonce', 'CLASSIFIED_DETAIL'],
  ['the credits of a professional', OWN_JOB, (arrive) => [...arrive, profile, credit], 'Publier mon annonce', 'AD_CREATION_FLOW'],
  ['an agent’s own profile', { both: SALE, profile: AGENT, given: [ownProfiles] }, () => [notTalked, profile], 'Contacter', 'SCOUTING_SCREEN'],
  ['the failure of a private member’s profiles', { both: SALE, given: [noProfiles] }, () => [noProfiles], 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
  ['more than the failure of a professional’s', { both: SALE, member: { category: 'PRO' }, given: [noProfiles] }, () => [noProfiles], 'Contacter', 'CLASSIFIED_DETAIL'],
  ['an agent’s earlier message', { both: SALE, profile: AGENT }, () => [talked], 'Contacter', 'CONVERSATION_SCREEN'],
  ['what the card doesn’t tell', { isCached: false }, (arrive) => arrive, 'Contacter', 'CONTACT_MEMBER_CLASSIFIED'],
])('the main button waits for %s', async (_, world, answersOf, button, routeName) => {
  const { actions, dispatch, arrive } = await openAd(world);
  const lastRoute = () => actions.findLast((action) => 'routeName' in action)?.routeName;
  expect(screen.getByRole('button', { name: button })).toBeBusy();
  await act(async () => fireEvent.press(screen.getByText(button)));
  expect(lastRoute()).toBe('CLASSIFIED_DETAIL');

  await dispatch(...answersOf(arrive));
  expect(lastRoute()).toBe(routeName);
});

test.each<[string, World, string[]]>([
  ['another’s ad', {}, ['Partager l’annonce', 'Contacter']],
  ['one’s own', { older: OWN }, ['Modifier l’annonce', 'Partager l’annonce', 'Mettre en avant']],
  ['one’s own, just published', { older: PUBLISHED }, ['Modifier l’annonce', 'Partager l’annonce', 'Mettre en avant']],
  ['one’s own, on its way', { older: OWN, isCached: false }, ['Mettre en avant']],
  ['one’s own, archived', { older: OWN, current: ARCHIVED }, ['Modifier l’annonce', 'Republier l’annonce']],
  ['one that a professional’s software archived', { older: OWN, current: { ...ARCHIVED, handledBy: 'pro' } }, []],
])('header and footer on %s', async (_, world, expected) => {
  await openAd(world);
  const all = screen.queryAllByRole('button', { name: /^(Modifier|Partager|Republier|Contacter|Mettre en avant)/ });
  expect(all).toHaveLength(expected.length);
  for (const name of expected) expect(screen.getByRole('button', { name })).toBeOnTheScreen();
});

const GONE = 'L’annonce n’existe plus';
const gone = details.failure({ slug: 'velo', isGone: true });
const broken = details.failure({ slug: 'velo' });
const PAUSED = { isBlockedUntilMessagesAnswered: true };

// prettier-ignore
test.each<[string, World, Action[], string]>([
  ['an ad that is gone', { isCached: false }, [gone], GONE],
  ['a server that fails', { isCached: false }, [broken], 'Réessayer'],
  ['an archived ad', { current: ARCHIVED }, [], GONE],
  ['an archived ad that is only paused', { older: PAUSED, current: ARCHIVED }, [], 'Annonce en pause'],
  ['one’s own ad, whatever the server says', { older: OWN }, [gone], 'Vélo'],
  ['one’s own ad, once deleted', { older: { ...OWN, statusDetails: { type: 'deleted' } }, current: ARCHIVED }, [], GONE],
  ['a current record that fails', { isCached: false }, [details.newClassifiedFailure(KEYS)], 'Réessayer'],
  ['the same with the animation', { isCached: false, flags: { CLASSIFIED_DETAILS_ANIMATION: true } }, [details.newClassifiedFailure(KEYS)], 'Réessayer'],
])('%s', async (_, world, answers, text) => {
  const { dispatch } = await openAd(world);
  await dispatch(...answers);
  expect([sees(text), sees(GONE)]).toEqual([true, text === GONE]);
});

test.each([true, false])('a card’s ad is asked for and counted once (animation: %s)', async (isAnimated) => {
  const flags = { CLASSIFIED_DETAILS_ANIMATION: isAnimated };
  const { dispatch, arrive, count } = await openAd({ isCached: false, older: { price: 180 }, flags });
  expect(sees('Signaler')).toBe(!isAnimated);

  await dispatch(...arrive);
  expect(sees('Signaler')).toBe(true);
  const { request, requestNewClassified, classifiedSuggestionRequest, requestClassifiedConversation } = details;
  const requests = [request, requestNewClassified, classifiedSuggestionRequest, requestClassifiedConversation];
  expect(requests.map(count)).toEqual([1, 1, 1, 1]);
  expect(jest.mocked(trackQvlEvent).mock.calls.filter(([name]) => name === 'ad clicked')).toEqual([
    ['ad clicked', expect.objectContaining({ ad_id: -1, ad_price: 180, is_owner: false, origin: 'home' })],
  ]);
});

test('a cached ad is not asked for, until it has been dropped behind another screen', async () => {
  const { dispatch, count } = await openAd();
  const asked = () => [details.request, details.requestNewClassified].map(count);
  expect(asked()).toEqual([0, 0]);
  await dispatch(NavigationActions.navigate({ routeName: 'HELP' }), details.remove(KEYS));
  await dispatch(NavigationActions.back());
  expect(asked()).toEqual([1, 1]);
  // A first message may have been sent there.
  expect(count(details.requestClassifiedConversation)).toBe(2);
  await wait();
  // An edition may have changed what the card says.
  expect([sees('Ajouter aux favoris'), sees('Vélo')]).toEqual([true, false]);
});

test('what has been held for long is read again under the ad, which leaves only once it has gone', async () => {
  const { dispatch, count } = await openAd();
  const asked = () => [details.request, details.requestNewClassified].map(count);
  for (const [minutes, times] of [
    [4, 0],
    [2, 1],
  ]) {
    await dispatch(NavigationActions.navigate({ routeName: 'HELP' }));
    jest.setSystemTime(Date.now() + minutes * 60_000);
    await dispatch(NavigationActions.back());
    expect(asked()).toEqual([times, times]);
  }
  await dispatch(broken, details.newClassifiedFailure(KEYS));
  expect([sees('Signaler'), sees('Contacter'), sees('Réessayer')]).toEqual([true, true, false]);
  await dispatch(gone);
  expect(sees(GONE)).toBe(true);
});

test('under a former slug, the rest of the ad is read under its own', async () => {
  const { dispatch, actions } = await openAd({ isCached: false });
  const renamed = { ...BIKE, slug: 'velo-bleu', title: 'Vélo bleu' };
  await dispatch(details.success(renamed, 'velo'));
  await dispatch(details.newClassifiedSuccess(renamed));
  expect(actions).toContainEqual(details.requestNewClassified({ slug: 'velo-bleu', uuid: 'ad' }));
  expect(sees('Vélo bleu')).toBe(true);
});

test('an ad whose type comes late is still handed over as a holiday rental', async () => {
  const rental = { ...BIKE, category: 'vacations__rentals' } as const;
  const { dispatch, actions } = await openAd({ isCached: false, both: { ...rental, type: undefined } });
  await dispatch(details.success(rental));
  expect(actions).toContainEqual(expect.objectContaining({ routeName: 'RLX_CLASSIFIED_DETAIL' }));
});

const OFFER = /^Envie de répondre/;
const GATES = [OFFER, /^Annonce en pause/, /^Annonce réservée/];

test.each<[string, World, number[]]>([
  ['early access', { older: PACK }, [0]],
  ['early access, for a priority tenant', { older: PACK, member: { isPriorityTenant: true } }, []],
  ['a pause during early access', { older: { ...PACK, ...PAUSED } }, [1]],
  ['the owner', { older: { ...PACK, ...PAUSED, ...OWN } }, []],
  ['a pending member', { older: { ...PACK, ...PAUSED }, member: { isPending: true } }, [2]],
])('the sheet that opens by itself: %s', async (_, world, expected) => {
  await openAd(world);
  expect(GATES.filter(sees)).toEqual(expected.map((rank) => GATES[rank]));
});

test.each([PACK, PAUSED])('%j doesn’t keep the owner from their price alerts', async (barrier) => {
  const priceAlerts = [{ uuid: 'alert', price: 150, user: AUTHOR }] as never;
  const { dispatch } = await openAd({
    older: { ...barrier, ...OWN },
    current: { price: { price: '180' } as never },
    given: [details.classifiedPriceAlertRequestListSuccess({ ...KEYS, priceAlerts })],
  });
  await act(async () => fireEvent.press(screen.getByText('Alerte de prix')));
  await dispatch(details.classifiedPriceAlertRequestListSuccess({ ...KEYS, priceAlerts }));
  await wait();
  expect([sees(/^a ajouté une alerte/), GATES.some(sees)]).toEqual([true, false]);
});

test('an alert that failed to load is read before it is changed: no second one stands beside it', async () => {
  const { dispatch, actions } = await openAd({ older: { price: 180 }, current: { price: { price: '180' } as never } });
  const failure = details.classifiedPriceAlertRequestListFailure({ ...KEYS, error: { title: 'Panne' } });
  const sendButton = () => screen.queryByRole('button', { name: 'Créer une alerte de prix' });
  const type = (price: string) => act(async () => fireEvent.changeText(screen.getByPlaceholderText('0'), price));
  await dispatch(failure);
  await act(async () => fireEvent.press(screen.getByText('Alerte de prix')));
  await wait();
  await type('110');
  expect(sendButton()).toBeDisabled();
  await dispatch(failure);
  expect(sendButton()).toBeNull();

  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Réessayer' })));
  await dispatch(
    details.classifiedPriceAlertRequestListSuccess({ ...KEYS, priceAlerts: [{ uuid: 'alert', price: 120 }] as never }),
  );
  await type('110');
  await act(async () => fireEvent.press(sendButton()!));
  expect(actions).toContainEqual(
    details.classifiedPriceAlertRequestCreate({ ...KEYS, price: 110, priceAlertUuid: 'alert' }),
  );
});

test.each(['early access ends', 'the pack is bought'])('the offer closes when %s', async (how) => {
  const now = Date.now() / 1000;
  const { dispatch } = await openAd({ older: { ...PACK, tenantPack: { startDate: now - 600, endDate: now + 90 } } });
  expect(sees('1 jour restant')).toBe(true);
  if (how === 'early access ends') await wait(120_000);
  else await dispatch(CurrentUserSlice.actions.setTenantPack(true));
  await wait();
  expect(sees(OFFER)).toBe(false);
});

test('while the service activates a pack that was paid for, it is looked for, and not sold again', async () => {
  const { actions, count } = await openAd({ older: PACK, given: [TenantPackSlice.actions.tenantPackPaid()] });
  await act(async () => fireEvent.press(screen.getByText('Découvrir les avantages')));
  await wait(2000);
  expect(count(OwnRecordSlice.actions.refreshOwnRecord)).toBe(2);
  expect(actions).not.toContainEqual(expect.objectContaining({ routeName: 'BUY_TENANT_PACK' }));
});

test.each([
  [false, 'Inès'],
  [true, ''],
])('the contact page of an ad that is anonymous (%s) is titled with "%s"', async (isAnonymous, firstName) => {
  const { actions } = await openAd({ older: { isAnonymous } });
  actions.length = 0;
  await act(async () => fireEvent.press(screen.getByText('Contacter')));
  expect(actions[0]).toMatchObject({ params: { firstName } });
});

test('an open ad follows the member’s language', async () => {
  await openAd();
  const shown = () => ['Signaler', 'Report'].filter(sees);
  const spoken = () => ['Partager l’annonce', 'Share the ad'].filter((name) => screen.queryByLabelText(name));
  expect([shown(), spoken()]).toEqual([['Signaler'], ['Partager l’annonce']]);
  await act(() => changeLanguage('en_GB'));
  expect([shown(), spoken()]).toEqual([['Report'], ['Share the ad']]);
  await act(() => changeLanguage('fr'));
});

test('the reviews never name an anonymous author', async () => {
  const none = ReviewsSlice.actions.requestAdReviewsSuccess({ adId: 'ad', reviews: [] });
  await openAd({ older: { isAnonymous: true }, given: [talked, none] });
  expect([sees(/sur l’annonce de ce membre/), sees(/Inès/)]).toEqual([true, false]);
});
