import { screen } from '@testing-library/react-native';
import { typeInto, wait } from '@test/gestures';
import { ok, openReviewScreen, press, pressTwice, refused } from '@test/openReviewScreen';

beforeEach(() => jest.useFakeTimers());

const members = (length: number) =>
  Array.from({ length }, (_, index) => ({ uuid: `id${index}`, vanity: `m${index}`, firstName: `Marc${index}` }));
const offers = () => screen.queryAllByText('Demander un avis');

async function openSearch(found: object[]) {
  const platform = {
    searchMembers: jest.fn(async () => ok(found)),
    getProProfileReviewRequestList: async () => ok([{ memberId: 'id0', status: 'answered' }]),
    postProProfileReview: jest.fn(async (sent?: object) => ok(sent)),
  };
  const app = await openReviewScreen(
    'FIND_MEMBER_PRO_PROFILE_SCREEN',
    { proProfileId: 'p' },
    { clients: { platform } },
  );
  return { ...app, platform };
}

async function search(text: string, pause = 400) {
  await typeInto('Rechercher', text);
  await wait(pause);
}

test('only a settled query of three characters is sent, and a failure isn’t shown as nobody', async () => {
  const { platform, events } = await openSearch([]);
  for (const text of ['ma', '   ']) await search(text);
  expect(screen.getByText(/^Recherchez des clients/)).toBeOnTheScreen();
  await search('mar', 399);
  await search('marc');
  await search('marco', 100);
  await search('marc');
  expect(events('referral - directory searched')).toEqual([{ query: 'marc' }]);
  expect(screen.getByText('Aucun résultat')).toBeOnTheScreen();

  platform.searchMembers.mockResolvedValueOnce(refused({}));
  await search('ma ');
  expect(screen.queryByText('Aucun résultat')).toBeNull();
  await press('Réessayer');
  expect(screen.getByText('Aucun résultat')).toBeOnTheScreen();
});

test.each([
  [20, 19, false],
  [21, 20, true],
  [26, 24, true],
])('of %i members, one of them asked, %i are offered a request; hint: %s', async (count, offered, hasHint) => {
  await openSearch(members(count));
  await search('mar');
  expect(offers()).toHaveLength(offered);
  expect(!!screen.queryByText(/^Veuillez affiner/)).toBe(hasHint);
});

test('a request needs ten characters; a refusal is told and keeps the sheet, which a success closes', async () => {
  const { platform, toasts } = await openSearch(members(2));
  await search('mar');
  await press('Demander un avis');
  expect(screen.getByLabelText('Message')).toHaveDisplayValue(/Camille\.$/);
  await typeInto('Message', 'Neuf lett');
  await press('Envoyer');
  platform.postProProfileReview.mockResolvedValueOnce(refused({ detail: 'Plus tard.' }));
  await typeInto('Message', 'Dix lettre');
  await press('Envoyer');
  await wait();
  expect(toasts()).toEqual(['Plus tard.']);

  await pressTwice('Envoyer');
  await wait();
  const request = { memberId: 'id1', vanity: 'm1', message: 'Dix lettre', profileId: 'p', status: 'pending' };
  expect(platform.postProProfileReview.mock.calls).toEqual([[request], [request]]);
  expect([screen.queryByLabelText('Message'), toasts()]).toEqual([null, []]);
});
