import { act, fireEvent, screen } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToUserProfileAction } from '@/navigation/destinations/members';
import { renderScreen } from '@test/renderScreen';
import { CommonFriends } from './CommonFriends';
import { SponseePreviewList, SponsorPreviewList } from './sponsorshipPreviews';

jest.useFakeTimers();

const Sections = () => (
  <>
    <CommonFriends />
    <SponsorPreviewList />
    <SponseePreviewList />
  </>
);

const NAMES = ['Awa', 'Bruno', 'Claire', 'David', 'Élise', 'Farid', 'Gaël'];

/** Every list of the member holds `total` people; without it, none can be loaded. */
async function openProfile(vanity: string, { total = -1, isPending = false }) {
  const answer = () =>
    jest.fn(async (...given: any[]): Promise<any> => {
      if (total < 0) return { ok: false, status: 500 };
      const names = NAMES.slice(0, Math.min(total, given.at(-1).perPage));
      const data = names.map((name) => ({ vanity: name, firstName: name, fullName: `${name} Martin` }));
      return { ok: true, data, headers: { 'total-items': String(total) } };
    });
  const platform = { getSponsors: answer(), getSponsees: answer(), getCommonFriends: answer() };
  const { dispatch } = await renderScreen('USER_PROFILE', {
    params: { vanity, user: { vanity } },
    clients: { platform },
    rows: { screens: { USER_PROFILE: async () => ({ default: Sections }) } },
    given: [
      CurrentUserSlice.actions.updateProfile({ vanity: 'camille', isPending }),
      UserProfileSlice.actions.initUserProfile({ user: { vanity, firstName: 'Marc' } as User }),
    ],
  });
  await act(async () => {});
  const reopen = () => dispatch(NavigationActions.back(), navigateToUserProfileAction({ vanity }));
  return { platform, reopen };
}

const headings = () => screen.queryAllByRole('heading').map(({ children }) => children.join(''));

test.each([
  ['camille', { total: 3 }, ['Vos parrains (3)', 'Vos filleuls (3)'], false],
  ['camille', { total: 3, isPending: true }, ['Vos filleuls (3)'], false],
  ['camille', { total: 0 }, [], false],
  ['marc', { total: 12 }, ['12 parrains'], true],
  ['marc', { total: 12, isPending: true }, [], false],
  ['marc', {}, [], false],
])('the profile of %s with %j', async (vanity, world, titles, hasStrip) => {
  const { platform } = await openProfile(vanity, world);
  expect(headings()).toEqual(titles);
  expect(!!screen.queryByText(/^Vous avez/)).toBe(hasStrip);
  expect(platform.getSponsees).toHaveBeenCalledTimes(vanity === 'camille' ? 1 : 0);
});

test.each([
  [1, 'Vous avez Awa en ami commun', 1, false],
  [2, 'Vous avez Awa et Bruno en amis communs', 2, false],
  [3, 'Vous avez Awa, Bruno et 1 autre ami en commun', 1, true],
  [7, 'Vous avez Awa, Bruno et 5 autres amis en commun', 1, true],
])('%d friends in common', async (total, sentence, faces, hasBubble) => {
  await openProfile('marc', { total });
  const hidden = { includeHiddenElements: true };
  screen.getByText(sentence);
  expect(screen.getAllByTestId('common_friend', hidden)).toHaveLength(faces);
  expect(!!screen.queryByText('+', hidden)).toBe(hasBubble);
});

test.each([
  ['a loaded list is kept', 3, 1],
  ['a failed one is asked for again', -1, 2],
])('at the next visit %s', async (_, total, requests) => {
  const { platform, reopen } = await openProfile('marc', { total });
  await reopen();
  expect(platform.getSponsors).toHaveBeenCalledTimes(requests);
});

test.each([
  ['marc', 'Voir tous ses parrains', 'Parrains de Marc'],
  ['marc', /^Vous avez/, 'Amis en commun'],
  ['camille', 'Voir tous vos filleuls', 'Vos filleuls'],
])('on the profile of %s, %s leads to the whole list', async (vanity, link, title) => {
  await openProfile(vanity, { total: 7 });
  expect(screen.queryByText('Farid Martin')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText(link)));
  await screen.findByText(title);
  await screen.findByText('Farid Martin');
});
