import type { Action } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { MemberAdsSlice } from '@/domain/classified/store/lists/MemberAdsSlice';
import type { MembershipMember } from '@/domain/members/model/MembershipMember';
import { MembersSlice } from '@/domain/members/store/MembersSlice';
import { ReviewsSlice } from '@/domain/reviews/store/ReviewsSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { heldOperation, ok, press, refused } from '@test/network';
import { renderScreen } from '@test/renderScreen';

jest.useFakeTimers();
// The look-up of the e-mail address would go to a server.
jest.mock('@/domain/account/feature', () => {
  const { account } = jest.requireActual('@/domain/account/feature');
  return { account: { ...account, bindings: [] } };
});

const recordOf = (id: string, fields: Partial<MembershipMember> = {}) =>
  ({
    id,
    firstName: 'Camille',
    lastName: 'Durand',
    isDefaultPicture: true,
    referrersCount: 0,
    status: 'verified',
    verifiedAt: '2020-01-01T00:00:00Z',
    ...fields,
  }) as MembershipMember;

const counted = (memberId: string) => [
  ReviewsSlice.actions.requestMemberReviewsSuccess({ memberToId: memberId, reviews: [] }),
  MemberAdsSlice.actions.requestMemberAdsSuccess({ memberId, ads: [], total: 1 }),
];

async function open(memberId: string, { isEmailVerified = true, given = [] as Action[] } = {}) {
  const [get, listClassifieds] = [heldOperation(), heldOperation()];
  const app = await renderScreen('MEMBER_PROFILE_SCREEN', {
    params: { memberId },
    given: [CurrentUserSlice.actions.updateProfile({ uuid: 'me', role: 'MEMBER', isEmailVerified }), ...given],
    clients: { membership: { get }, platform: { listClassifieds } },
    rows: { hosts: { CLASSIFIEDS: () => ({ default: () => null }) } },
  });
  const requests = () =>
    app.actions.flatMap(({ type }) => /\/request((?:Member|Current|Is)\w*)$/.exec(type)?.[1] ?? []);
  return { ...app, get, listClassifieds, requests };
}

const counters = () =>
  screen.queryAllByTestId('counter').map((tile) =>
    tile
      .findAll(({ type }) => (type as string) === 'Text')
      .map(({ children }) => children.join(''))
      .join(' '),
  );

test.each<[string, Parameters<typeof open>[1], string[]]>([
  ['me', { isEmailVerified: false }, ['CurrentMember', 'IsEmailVerified', 'MemberReviews', 'MemberAds']],
  ['me', { given: counted('me') }, ['CurrentMember']],
  ['marc', { isEmailVerified: false }, ['Member', 'MemberReviews', 'MemberAds']],
  [
    'marc',
    {
      given: [
        ...counted('marc'),
        MembersSlice.actions.requestMemberSuccess({ memberId: 'marc', member: recordOf('marc') }),
      ],
    },
    [],
  ],
])('what the profile of %s lacked at its opening is asked for at each focus: %#', async (memberId, world, asked) => {
  const { dispatch, requests } = await open(memberId, world);
  await dispatch(navigateToSupportMessageAction());
  await dispatch(NavigationActions.back());
  expect(requests().filter((name) => !name.endsWith('Success'))).toEqual([...asked, ...asked]);
});

test.each<[Partial<MembershipMember>, boolean, string[]]>([
  [
    {},
    false,
    [
      'Ajoutez une photo de profil',
      'Renseignez votre localisation',
      'Ajoutez un numéro',
      'Vérifiez votre adresse email',
    ],
  ],
  [{ isDefaultPicture: false, location: { country: 'FR' }, phoneNumber: '' }, true, ['Ajoutez un numéro']],
  [{ isDefaultPicture: false, location: { country: 'FR' }, phoneNumber: '33612345678' }, true, []],
])('the checklist of %j', async (fields, isEmailVerified, left) => {
  const { get } = await open('me', { isEmailVerified, given: counted('me') });
  await get.answer(ok(recordOf('me', fields)));
  await press('Comment compléter votre profil\u00a0?');
  await act(async () => jest.advanceTimersByTime(800));

  expect(screen.getByRole('progressbar')).toHaveTextContent(`${4 - left.length}/4`);
  screen.getByText(left.length ? new RegExp(`^Plus que ${left.length} tâche`) : 'Votre profil est complet.');
  const openTasks = screen.queryAllByRole('button', { name: /^(Ajoutez|Renseignez|Vérifiez)/, disabled: false });
  expect(openTasks).toHaveLength(left.length);
  left.forEach((text, index) => expect(openTasks[index]).toHaveTextContent(text));
});

test.each([
  ['2020-01-01T00:00:00Z', ['0 parrains', '1 annonce', '0 avis']],
  [undefined, []],
])('another member’s profile is only read (verified at %s)', async (verifiedAt, figures) => {
  const { get } = await open('marc', { given: counted('marc') });
  await get.answer(ok(recordOf('marc', { verifiedAt })));
  screen.getByText('Camille Durand');
  expect(counters()).toEqual(figures);
  expect(screen.queryByRole('button', { name: /^(Photo de profil|Comment compléter)/ })).toBeNull();
});

test('neither the card nor a counter waits for ever', async () => {
  const { store, get, listClassifieds } = await open('marc', { given: counted('marc').slice(0, 1) });
  await get.answer(refused({}, 500));
  await press('Réessayer');
  await get.answer(ok(recordOf('marc', { lastName: null })));
  screen.getByText('Camille');
  await listClassifieds.answer(refused({}, 500));
  await listClassifieds.answer(refused({}, 500));
  expect(counters()).toEqual(['0 parrains', '– annonces', '0 avis']);
  // The page has told of each failure in its place.
  expect(store.getState().Toast.messages).toEqual([]);

  await press('Réessayer');
  await listClassifieds.answer({ ...ok([]), headers: { 'total-items': '12' } });
  expect(counters()[1]).toBe('12 annonces');
});
