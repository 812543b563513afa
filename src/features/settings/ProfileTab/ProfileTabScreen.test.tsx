import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { runSaga, type Saga } from 'redux-saga';
import * as flavour from '@/core/flavour';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { BookingSlice } from '@/domain/bookings/store/BookingSlice';
import { UserClassifiedsSlice } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { members } from '@/domain/members/feature';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToHelp } from '@/navigation/destinations/support';
import { Alert } from '@/platform/dialogs/Alert';
import { buildSettings } from '@/platform/settings/buildSettings';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { flag } from '@test/flagsOn';
import { heldOperation, ok, refused, routeInFront } from '@test/network';
import { renderScreen } from '@test/renderScreen';

jest.mock('@/tracking/trackUserInteraction');
jest.mock('@/core/flavour', () => ({
  ...jest.requireActual('@/core/flavour'),
  getReadableBuildEnvironment: jest.fn(),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const { setProfile, setSessionToken, setProProfileUuidList } = CurrentUserSlice.actions;

const NEW_MENU = flag('MEMBERS__PROFILE_SCREEN_2023');
const RENTAL = UserClassifiedsSlice.actions.listSuccess({
  vanity: 'camille',
  items: [{ category: 'vacations__rentals' } as never],
  page: 1,
  nbResults: 1,
});
const proProfile = (status: string) => [
  setProProfileUuidList(['p1']),
  proProfileSlice.actions.profileProSuccess({ id: 'p1', status } as never),
];

let listClassifieds = jest.fn();
let getProProfileList = jest.fn();
beforeEach(() => {
  listClassifieds = jest.fn(async () => ok([]));
  getProProfileList = jest.fn(async () => ok([]));
});

function openMenu(member: Partial<User>, ...given: Action[]) {
  const user = { uuid: 'u1', vanity: 'camille', fullName: 'Camille Durand', country: 'FR', ...member } as User;
  const flags = [flag('PROFESSIONAL_PROFILE_MVP'), flag('RECO_REZO_TENANT_PACK')];
  const blank = () => ({ default: () => null });
  return renderScreen('SETTINGS', {
    given: [setProfile(user), ...flags, ...given],
    clients: { platform: { listClassifieds, getProProfileList, listBookings: async () => ok([]) } },
    rows: {
      screens: { PRO_PROFILE: blank, PRO_PROFILE_MENU: blank, PRO_PROFILE_EDITION: blank },
      hosts: { PRO_CREATION_SCREEN: blank },
    },
  });
}

const OPTIONAL = /voyages|réservations|Dossier|Espace|sécurité|testeur/;
const optionalRows = () =>
  screen
    .queryAllByText(OPTIONAL)
    .map(({ props }) => OPTIONAL.exec(String(props.children))![0])
    .join(' ');

test.each<[Partial<User>, Action[], legacy: string, current: string]>([
  [{}, [], 'voyages Espace testeur', 'voyages Espace sécurité'],
  [{ isPending: true }, [RENTAL], 'réservations voyages testeur', 'réservations sécurité'],
  [
    { country: 'CH' },
    [RENTAL, flag('USER_TEST_BETA', false)],
    'réservations voyages Espace',
    'voyages réservations Espace sécurité',
  ],
  [
    { country: undefined, isPriorityTenant: true },
    [flag('PROFESSIONAL_PROFILE_MVP', false)],
    'voyages Dossier testeur',
    'voyages Dossier sécurité',
  ],
  [
    { isPending: true, isPriorityTenant: true },
    [flag('RECO_REZO_TENANT_PACK', false), setSessionToken({ sessionToken: 's' })],
    'voyages sécurité testeur',
    'sécurité',
  ],
])('the entries of %j in both menus', async (member, given, legacy, current) => {
  const { dispatch } = await openMenu(member, ...given);
  expect(optionalRows()).toBe(legacy);
  await dispatch(NEW_MENU);
  expect(optionalRows()).toBe(current);
});

test('the dot shows for a request to the host, not for one of their own', async () => {
  const { dispatch } = await openMenu({}, RENTAL);
  const request = (host: string) =>
    BookingSlice.actions.listBookingsSuccess({
      bookings: [{ uuid: host, status: 'sent', landlord: { uuid: host } } as never],
    });
  await dispatch(request('other'));
  expect(screen.queryByTestId('pendingBookingsDot')).toBeNull();
  await dispatch(request('u1'));
  expect(screen.getByTestId('pendingBookingsDot')).toBeOnTheScreen();
});

test('a host whose ads could not be read keeps the way to their bookings, and a guest isn’t taken for one', async () => {
  const failed = UserClassifiedsSlice.actions.listFailure({ vanity: 'camille', error: 'Panne', page: 1 });
  listClassifieds.mockResolvedValueOnce(refused({}, 500));
  const { dispatch } = await openMenu({}, NEW_MENU, failed);
  expect(optionalRows()).toContain('réservations');

  await dispatch(navigateToHelp());
  await dispatch(NavigationActions.back());
  expect(optionalRows()).not.toContain('réservations');
});

test('who may have a professional profile isn’t told to create one: the press asks again, and waits', async () => {
  const answers = [heldOperation(), heldOperation()];
  getProProfileList.mockImplementationOnce(answers[0]).mockImplementationOnce(answers[1]);
  await openMenu({}, NEW_MENU, proProfileSlice.actions.proProfileListFailure({ memberId: 'u1' }));
  await answers[0].answer(refused({}, 500));
  await act(async () => fireEvent.press(screen.getByText('Espace')));
  expect(routeInFront()?.name).toBe('SETTINGS');
  await answers[1].answer(ok([{ id: 'p1', status: 'published' }]));
  expect(routeInFront()).toMatchObject({ name: 'PRO_PROFILE_MENU', params: { proProfileId: 'p1' } });
});

test.each<[string, string, Action[], string?]>([
  ['Activer mon Espace', 'PRO_PROFILE_EDITION', []],
  ['Activer mon Espace', 'PRO_CREATION_SCREEN', [flag('PRO_PROFILE_ONBOARDING')]],
  ['Réactiver mon Espace', 'PRO_PROFILE', proProfile('unpublished'), 'p1'],
  ['Espace', 'PRO_PROFILE_MENU', proProfile('published'), 'p1'],
])('"%s" leads to %s', async (...[title, routeName, given, id]) => {
  const { actions } = await openMenu({}, NEW_MENU, ...given);
  await act(async () => fireEvent.press(screen.getByText(title)));
  const sent = actions.findLast(({ type }) => type === 'Navigation/NAVIGATE') as {
    routeName?: string;
    params?: { proProfileId?: string };
  };
  expect([sent.routeName, sent.params?.proProfileId]).toEqual([routeName, id]);
  expect(trackUserInteraction).toHaveBeenCalledWith('SETTINGS_PRO_PROFILE_ITEM');
});

const [ENABLED, ALREADY] = ['Le mode développeur a été activé', 'Le mode développeur est déjà activé'];
const quick = (count: number) => Array<number>(count).fill(900);

test.each<['production' | 'internal', email: string, pauses: number[], alerts: string[]]>([
  ['internal', 'a@example.com', quick(6), []],
  ['internal', 'a@example.com', [...quick(3), 1000, ...quick(3)], []],
  ['internal', 'a@example.com', [...quick(7), 50, 50], [ENABLED, ALREADY]],
  ['production', 'a@example.com', quick(7), []],
  ['production', 'a@staff.example.com', quick(7), [ENABLED]],
])('in a build for %s, %s taps the version after %j ms', async (build, email, pauses, alerts) => {
  buildSettings.STAFF_EMAIL_DOMAINS = 'staff.example.com';
  jest.mocked(flavour.getReadableBuildEnvironment).mockReturnValue(build);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await openMenu({ email });
  for (const pause of pauses) {
    await act(() => jest.advanceTimersByTimeAsync(pause));
    fireEvent.press(screen.getByText(/^Version /));
  }
  expect(alert.mock.calls.flat()).toEqual(alerts);
  expect(!!screen.queryByText('Options dev')).toBe(alerts.length > 0);
});

test('a host keeps the way to their bookings, however many profiles they have closed', async () => {
  const signedIn: Action[] = [];
  const member = CurrentUserSlice.reducer(undefined, setProfile({ vanity: 'camille' } as User));
  const io = { getState: () => ({ [CurrentUserSlice.name]: member }), dispatch: (one: Action) => signedIn.push(one) };
  await runSaga(io, members.onSignIn as Saga<[]>).toPromise();
  const closed = ['ana', 'bob', 'eve', 'camille'].flatMap((vanity) => [
    UserProfileSlice.actions.addProfileUsage({ vanity }),
    UserProfileSlice.actions.clearUserProfile({ vanity }),
  ]);
  await openMenu({}, ...signedIn, RENTAL, ...closed);
  screen.getByText('Gérer vos réservations');
});
