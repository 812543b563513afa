import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { PlatformMember } from '@/domain/members/model/normalizeUser';
import { BlockUserSlice } from '@/domain/members/store/BlockUserSlice';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import type { Review } from '@/domain/reviews/model/Review';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import type { RouteParams } from '@/navigation/RouteParams';
import { buildSettings } from '@/platform/settings/buildSettings';
import { analytics } from '@/tracking/analytics';
import { heldOperation, ok, press, refused, routeInFront } from '@test/network';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();

const CAMILLE = { uuid: 'camille-id', vanity: 'camille', firstName: 'Camille', fullName: 'Camille Durand' };
const MARC = { uuid: 'marc-id', vanity: 'marc', firstName: 'Marc', fullName: 'Marc Roux', status: 'verified' };
const PENDING = { isPending: true, role: 'PENDING_MEMBER' } as Partial<User>;
const BUTTONS = /^(Modifier votre profil|Parrainer|Contacter|Plus d’actions)$/;

interface World {
  viewer?: Partial<User>;
  viewed?: PlatformMember;
  params?: Partial<RouteParams['USER_PROFILE']>;
  nbReviews?: number;
  platform?: object;
  given?: Action[];
}

const review = (index: number) =>
  ({
    id: `review-${index}`,
    text: `Avis ${index}`,
    status: 'PUBLISHED',
    createdAt: '2024-05-03T10:00:00Z',
    memberFrom: { id: 'awa', firstName: 'Awa', lastName: 'Diallo' },
  }) as unknown as Review;

/** Camille follows a link to Marc's profile, unless told otherwise. */
async function openProfile({ viewer, viewed, params, nbReviews = 0, platform, given = [] }: World = {}) {
  const member = { ...MARC, ...viewed };
  const recorded = jest.spyOn(analytics, 'recordEvent').mockClear();
  const getUser = jest.fn(async () => ok(member));
  const nothing = async () => ok([]);
  const elsewhere = () => ({ default: () => null });
  const reviews = Array.from({ length: nbReviews }, (_, index) => review(index));

  const app = await renderScreen('USER_PROFILE', {
    params: { vanity: member.vanity, user: { vanity: member.vanity }, ...params },
    given: [
      CurrentUserSlice.actions.updateProfile({ ...CAMILLE, role: 'MEMBER', ...viewer }),
      ReviewsSlice.actions.requestMemberReviewsSuccess({ memberToId: member.uuid, reviews }),
      ...given,
    ],
    clients: {
      platform: {
        getUser,
        getSponsors: nothing,
        getSponsees: nothing,
        getCommonFriends: nothing,
        listClassifieds: nothing,
        ...platform,
      },
    },
    rows: {
      hosts: { CLASSIFIEDS: elsewhere },
      screens: {
        CONFIRM_SPONSORSHIP_SCREEN: elsewhere,
        CONTACT_MEMBER: elsewhere,
        IMPERSONATE_USER: elsewhere,
        LIST_REVIEWS_SCREEN: elsewhere,
        MEMBER_REVIEW_WEBVIEW: elsewhere,
        PENDING_MEMBER: elsewhere,
      },
    },
  });
  await app.dispatch();
  const events = (name: string) =>
    recorded.mock.calls.filter(([event]) => JSON.stringify(event).includes(name)).map(([, properties]) => properties);
  return { ...app, getUser, events };
}

const shown = (text: RegExp) => screen.queryAllByText(text).map(({ children }) => children.join(''));

test.each<[string, World, string[]]>([
  ['her own', { viewed: CAMILLE }, ['Modifier votre profil']],
  ['a stranger’s', {}, ['Parrainer', 'Contacter', 'Plus d’actions']],
  ['a sponsee’s', { viewed: { referee: true } }, ['Contacter', 'Plus d’actions']],
  ['a developer’s', { viewed: { category: 'REALESTATE_DEVELOPER' } }, ['Parrainer', 'Plus d’actions']],
  ['one that still loads', { platform: { getUser: heldOperation() } }, []],
  ['any, while she is pending', { viewer: PENDING }, []],
])('the buttons of a profile: %s', async (_, world, buttons) => {
  await openProfile(world);
  expect(shown(BUTTONS)).toEqual(buttons);
});

test.each<[PlatformMember, string[]]>([
  [{ signedup: +new Date(2019, 11, 31, 22) / 1000, donatorBadge: true }, ['Membre depuis 2019', 'Gentil donateur']],
  [{ signedup: +new Date(2020, 0, 1) / 1000 }, []],
  [{ memberStatus: 'CONFIRMED', civility: 'miss', city: 'saint etienne' }, ['Confirmée', 'Saint Etienne']],
  [{ memberStatus: 'CONFIRMED', gender: 'female', city: 'Lyon', zip: '69006' }, ['Confirmé', 'Lyon (69006)']],
])('the header of %j', async (viewed, texts) => {
  await openProfile({ viewed });
  expect(shown(/^(Membre depuis|Gentil|Confirm|Saint|Lyon)/)).toEqual(texts);
});

const SIX_FIELDS = { lastName: 'Durand', civility: 'ms', greetings: 'Chère', birthdate: '1988-04-12', zip: '75011' };
const ALL_FIELDS = { ...SIX_FIELDS, hasPicture: true, phone: { number: '612345678' } };

test.each<[Partial<User>, PlatformMember, RegExp, string]>([
  [SIX_FIELDS, { ...CAMILLE, status: 'pending' }, /complété qu’à 75\s%/, 'Compléter votre profil'],
  [ALL_FIELDS, { ...CAMILLE, status: 'pending' }, /^En attente de validation$/, 'Avancement de votre inscription'],
  [ALL_FIELDS, MARC, /^Accès restreint$/, 'Avancement de votre inscription'],
])('a pending member is told where they stand: %#', async (fields, viewed, text, button) => {
  await openProfile({ viewer: { ...PENDING, ...fields }, viewed });
  screen.getByText(text);
  await press(button);
  expect(routeInFront()).toMatchObject({ name: 'PENDING_MEMBER', params: { vanity: 'camille' } });
});

test.each<[World, string[]]>([
  [{ viewed: CAMILLE }, ['Vous n’avez pas encore de recommandation']],
  [{}, ['Soyez le premier membre à recommander Marc', 'Rédiger un avis']],
  [{ nbReviews: 3 }, ['3 avis', 'Rédiger un avis']],
  [{ nbReviews: 4, viewer: PENDING }, ['4 avis', 'Rédiger un avis', 'Voir tous ses avis']],
  [{ nbReviews: 4, viewed: { status: 'pending' } }, []],
])('the reviews of %j', async (world, texts) => {
  await openProfile(world);
  expect(shown(/^(Vous n’avez pas|Soyez|\d avis|Rédiger|Voir tous ses avis)/)).toEqual(texts);
  expect(screen.queryAllByText('Avis 3')).toEqual([]);
});

test('a failed load is told and retried, and the next visit asks for nothing', async () => {
  const getUser = heldOperation();
  const { store, dispatch } = await openProfile({ platform: { getUser }, params: { user: MARC as User } });
  await getUser.answer(refused({ message: 'Service en panne.' }, 503));
  expect(shown(/^(Marc Roux|Service en panne)/)).toEqual(['Marc Roux', 'Service en panne.']);

  await press('Réessayer');
  await getUser.answer(ok(MARC));
  expect(shown(BUTTONS)).toHaveLength(3);

  await dispatch(NavigationActions.back());
  await act(async () => jest.advanceTimersByTime(1000));
  expect(store.getState().userProfile.marc.refCount).toBe(0);
  await dispatch(navigateToUserProfileAction({ vanity: 'marc' }));
  expect([getUser.mock.calls.length, store.getState().userProfile.marc.refCount]).toEqual([2, 1]);
});

test('a sponsoring link opens the confirmation, and never again', async () => {
  const viewed = { verified: true, memberStatus: 'CAPTAIN', nbReferrers: 3, nbReferees: 7, nbCommonFriends: 2 };
  const { dispatch, events } = await openProfile({ viewed, params: { shouldSponsor: true } });
  expect(routeInFront()).toMatchObject({ name: 'CONFIRM_SPONSORSHIP_SCREEN', params: { relatedMemberId: 'marc-id' } });

  await dispatch(NavigationActions.back());
  expect(routeInFront()?.name).toBe('USER_PROFILE');
  expect(events('decision button clicked')).toEqual([
    {
      ...{ request_type: 'void', response: 'refer', page: 'profil', is_verified: true, member_status: 'captain' },
      ...{ nb_referees: 7, nb_referrers: 3, nb_common_friends: 2 },
    },
  ]);
});

test.each<World>([
  { viewed: CAMILLE },
  { viewed: { referee: true } },
  { platform: { getUser: heldOperation() }, params: { user: { uuid: 'marc-id', vanity: 'marc' } } },
])('a sponsoring link opens nothing for %j', async (world) => {
  await openProfile({ ...world, params: { ...world.params, shouldSponsor: true } });
  expect(routeInFront()?.name).toBe('USER_PROFILE');
});

test('a welcome message that is being written closes the sheet that offered it', async () => {
  const { dispatch } = await openProfile({ viewed: { referee: true }, params: { isJustSponsored: true } });
  await press('Envoyer un message à Marc');
  expect(routeInFront()).toMatchObject({ name: 'CONTACT_MEMBER', params: { vanity: 'marc' } });
  await dispatch(NavigationActions.back());
  expect([routeInFront()?.name, screen.queryByText(/Souhaitez-lui la bienvenue/)]).toEqual(['USER_PROFILE', null]);
});

test('a member who was blocked earlier stays on screen when their record has to be loaded again', async () => {
  await openProfile({ given: [BlockUserSlice.actions.blockUserSuccess({ userId: 'marc-id' })] });
  screen.getByText('Bloqué');
  expect(routeInFront()?.name).toBe('USER_PROFILE');
});

test.each([
  ['Contacter', 'CONTACT_MEMBER', { firstName: 'Marc', vanity: 'marc' }],
  ['Rédiger un avis', 'MEMBER_REVIEW_WEBVIEW', { memberId: 'marc-id' }],
  ['Voir tous ses avis', 'LIST_REVIEWS_SCREEN', { type: 'member', memberId: 'marc-id' }],
])('%s leads on', async (button, name, params) => {
  await openProfile({ nbReviews: 4 });
  await press(button);
  expect(routeInFront()).toMatchObject({ name, params });
});

describe('impersonation', () => {
  const flag = (value: boolean) =>
    FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum.IMPERSONATE_SHORTCUT, value });
  const on = (envName: 'staging' | 'prod') => DevConfigSlice.actions.setPlatform({ envName, logout: false });
  const ADMIN = { email: 'helene@staff.example.com', isAdmin: true };

  async function openActions(viewer: Partial<User>, given: Action[]) {
    buildSettings.STAFF_EMAIL_DOMAINS = 'staff.example.com';
    const loaded = UserProfileSlice.actions.userProfileSuccess({ user: MARC as User });
    await openProfile({ viewer, given: [...given, loaded] });
    await press('Plus d’actions');
    screen.getByText('Bloquer l’utilisateur');
  }

  test.each<[string, Partial<User>, Action[]]>([
    ['with the flag off', ADMIN, [on('staging'), flag(false)]],
    ['in production', ADMIN, [on('prod'), flag(true)]],
    ['outside the staff', { ...ADMIN, email: 'helene@example.com' }, [on('staging'), flag(true)]],
  ])('is not offered %s', async (_, viewer, given) => {
    await openActions(viewer, given);
    expect(screen.queryByText('Impersonnifier')).toBeNull();
  });

  test.each([
    [true, 'IMPERSONATE_USER'],
    [false, 'USER_PROFILE'],
  ])('as an administrator (%s) ends on %s', async (isAdmin, route) => {
    await openActions({ ...ADMIN, isAdmin }, [on('staging'), flag(true)]);
    await press('Impersonnifier');
    screen.getByText(/^Vous allez être sur la session de Marc/);
    await act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Impersonnifier' }).at(-1)!));
    expect(routeInFront()?.name).toBe(route);
  });
});
