import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { goBackAction } from '@/core/goBackAction';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { ReferralEntry } from '@/domain/network/model/referrals';
import { PotentialSponsorsSlice } from '@/domain/network/store/PotentialSponsorsSlice';
import { ReferralRequestStatsSlice } from '@/domain/network/store/ReferralRequestStatsSlice';
import { device } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { button, heldOperation, ok, openNetwork, press, refused, relationWith, routeInFront } from '@test/network';

jest.mock('@/tracking/trackUserInteraction');
jest.mock('@/platform/contacts/getContactsAsPromise', () => ({ getContactsAsPromise: async () => [] }));
beforeEach(() => jest.useFakeTimers().clearAllMocks());

const HOME = 'ONBOARDING_IMPORT_CONTACTS_SCREEN';
const FOUND = 'ONBOARDING_POTENTIAL_SPONSORS_SCREEN';
const PERMISSION = 'ONBOARDING_CONTACTS_PERMISSION_SCREEN';

const left = (count: number) => ok({ maxMotivatedRequests: 5, nbRemainingMotivatedRequests: count });
const touches = () => jest.mocked(trackUserInteraction).mock.calls.flat();

function imported(...members: object[]) {
  const items = members.map((member, id) => ({ id, member: { vanity: `m${id}`, ...member } }) as ReferralEntry);
  return PotentialSponsorsSlice.actions.potentialSponsorsSuccess({ items, page: 1, itemsPerPage: 20 });
}

const open = ({ platform, ...options }: Parameters<typeof openNetwork>[1] = {}) =>
  openNetwork(HOME, {
    ...options,
    platform: { getSentMotivatedRequests: async () => ok([]), sendPhoneContacts: heldOperation(), ...platform },
  });

test.each([
  ['granted', undefined, HOME, [], 1],
  ['denied', 'granted', HOME, ['ALERT_ALLOW_IMPORT_CONTACTS'], 1],
  ['blocked', 'blocked', PERMISSION, ['ALERT_DECLINE_IMPORT_CONTACTS'], 0],
  ['denied', 'limited', HOME, ['ALERT_ALLOW_IMPORT_CONTACTS'], 1],
  ['limited', undefined, HOME, [], 1],
  [undefined, undefined, HOME, [], 0],
] as const)(
  'an iPhone whose permission is %s, then %s, stands on %s',
  async (checked, answer, route, told, imports) => {
    jest.replaceProperty(device, 'system', 'ios');
    jest.spyOn(permissions, 'check').mockReturnValue(new Promise((resolve) => checked && resolve(checked)));
    jest.spyOn(permissions, 'request').mockResolvedValue(answer!);
    const { events } = await open();
    await press('Contacts du téléphone');

    expect(routeInFront()?.name).toBe(route);
    expect(touches()).toEqual(['RETRIEVE_PHONE_CONTACTS', ...told]);
    expect(events('connect address book')).toEqual(
      answer ? [{ page: 'onboarding', address_book_type: 'mobileApp' }] : [],
    );
    expect(events('contacts imported')).toEqual(imports ? [{ contact_provider: 'phone book' }] : []);
    if (imports) expect(button('Contacts du téléphone')).toBeDisabled();
  },
);

test('an earlier import opens at once, and its first three members await the return', async () => {
  const first = { nbSponsors: 51, city: 'Lyon', verified: true, memberStatus: 'CAPTAIN', nbSponsees: 7 };
  const { dispatch, events } = await open({
    member: { nbSponsors: 4 },
    given: [imported(first, { nbSponsors: 50 }, {}, { nbSponsors: 1 })],
    platform: { getReferralRequestStats: async () => left(4) },
  });
  expect(screen.getByText('Un parrain')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await dispatch(goBackAction());

  const lines = screen.getAllByText(/parrains?( •|$)/).map(({ children }) => children.join(''));
  expect(lines).toEqual(['50+ parrains • Lyon', '50 parrains', 'Aucun parrain']);
  expect(events('page viewed - onboarding')).toEqual(
    [false, true].map((is_continue_active) => ({
      page: 'contact',
      nb_potential_referrers: 4,
      is_continue_active,
      nb_missing_referrers: 0,
    })),
  );

  await press('Demander le parrainage', 'result_m0');
  expect(routeInFront()?.params).toMatchObject({ user: first });
  expect(events('decision button')).toEqual([
    {
      request_type: 'not_yet_request_motivated',
      response: 'start_not_yet_request_motivated',
      page: 'onboarding',
      is_verified: true,
      member_status: 'captain',
      nb_referees: 7,
      nb_referrers: 51,
    },
  ]);
});

test.each([
  ['all contacts', 'granted', FOUND, 0],
  ['a choice of them, which has grown to all,', 'limited', HOME, 1],
] as const)('an import of %s that found nobody keeps its button', async (_, access, route, imports) => {
  jest.spyOn(permissions, 'check').mockResolvedValueOnce(access).mockResolvedValue('granted');
  const { dispatch, events } = await open();
  await dispatch(imported());
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await dispatch(goBackAction());
  await press('Contacts du téléphone');
  expect(routeInFront()?.name).toBe(route);
  expect(events('contacts imported')).toHaveLength(imports);
});

test.each<[string, ApiResponse | undefined, 'active' | 'inactive', Partial<User>?]>([
  ['none used', left(5), 'inactive'],
  ['still loading', undefined, 'inactive'],
  ['one used', left(4), 'active'],
  ['failed', refused({}), 'active'],
  ['none used, by who was sponsored from the site', left(5), 'active', { status: 'verified' }],
])('counters: %s', async (_, counters, state, member = {}) => {
  const getReferralRequestStats = heldOperation();
  const { store, dispatch, events } = await open({
    member,
    given: [CurrentUserSlice.actions.setIsOnboarding()],
    platform: { getReferralRequestStats },
  });
  const isDisabled = () => !!screen.queryByTestId('continue_cover');
  if (counters) await getReferralRequestStats.answer(counters);
  expect(isDisabled()).toBe(state === 'inactive');
  // While they are read again, the answer stays what it was.
  await dispatch(ReferralRequestStatsSlice.actions.requestReferralRequestStats());
  expect(isDisabled()).toBe(state === 'inactive');
  await press('Continuer');
  if (state === 'inactive') fireEvent.press(screen.getByTestId('continue_cover'));

  expect(events('continue button clicked')).toEqual([{ state }]);
  expect(store.getState().currentUser.isOnboarded).toBe(state === 'active');
  expect(routeInFront()?.name === HOME).toBe(state === 'inactive');
});

test.each([
  [0, /^Faites des demandes/, undefined],
  [1, /votre première demande/, undefined],
  [3, /vos premières demandes/, undefined],
  [4, /vos premières demandes/, '+2'],
])('with %i requests awaited the footer reads %s', async (length, text, counter) => {
  const sent = Array.from({ length }, (_, n) => relationWith(`m${n}`));
  await open({ platform: { getSentMotivatedRequests: async () => ok(sent) } });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/^\+/)?.children.join('')).toBe(counter);
});
