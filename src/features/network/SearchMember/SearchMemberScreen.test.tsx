import { act, fireEvent, screen } from '@testing-library/react-native';
import { wait } from '@test/gestures';
import { heldOperation, ok, openNetwork, press, refused, relationWith } from '@test/network';

beforeEach(() => jest.useFakeTimers());

const field = () => screen.getByRole('searchbox');
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
const placeholders = () => screen.queryAllByTestId('user_row_placeholder').length;
const members = (count: number) => ok(Array.from({ length: count }, (_, n) => relationWith(`m${n}`)));

async function openDirectory() {
  const search = heldOperation();
  return { search, ...(await openNetwork('FIND_MEMBER_SCREEN', { platform: { searchMemberRelations: search } })) };
}

test.each([
  ['ab', false],
  ['   ', false],
  ['  a', true],
])('%j is searched for after a pause: %s', async (terms, isSearched) => {
  const { search, events } = await openDirectory();
  await type('abc');
  await wait(799);
  await type(terms);
  await wait(799);
  expect(search).not.toHaveBeenCalled();

  await wait(1);
  expect(search.mock.calls).toEqual(isSearched ? [[{ terms, memberId: 'me' }]] : []);
  expect(events('directory searched')).toEqual(isSearched ? [{ query: terms }] : []);
  expect(placeholders()).toBe(isSearched ? 25 : 0);
});

test.each([
  [20, 20, false],
  [21, 21, true],
  [30, 25, true],
])('%i members found by the search key make %i rows, with a hint: %s', async (found, rows, hasHint) => {
  const { search } = await openDirectory();
  await type('rou');
  await act(async () => fireEvent(field(), 'submitEditing'));
  await search.answer(members(found));
  expect(screen.getAllByText(/ Roux$/)).toHaveLength(rows);
  expect(!!screen.queryByText(/^Veuillez affiner/)).toBe(hasHint);
});

test('neither an earlier answer nor a failure passes for the result of what is typed', async () => {
  const { search } = await openDirectory();
  await type('rou');
  await wait(800);
  await type('roux');
  await search.answer(members(0));
  expect(placeholders()).toBe(25);

  await wait(800);
  await search.answer(refused({}));
  expect(screen.queryByText('Aucun résultat')).toBeNull();
  await press('Réessayer');
  await search.answer(members(0));
  expect(screen.getByText('Aucun résultat')).toBeOnTheScreen();
});

test.each([
  [refused({}), /jusqu’à 1 demandes/],
  [ok({ maxMotivatedRequests: 5, nbRemainingMotivatedRequests: 2 }), /jusqu’à 5 demandes/],
  [ok({ maxMotivatedRequests: 5, nbRemainingMotivatedRequests: 0 }), /déjà demandé 5 membres/],
])('a newcomer whose counters are %j reads %s, and asks where a member would sponsor', async (stats, text) => {
  await openNetwork('FIND_MEMBER_SCREEN', {
    member: { isPending: true },
    platform: { getReferralRequestStats: async () => stats, searchMemberRelations: async () => members(1) },
  });
  expect(screen.getByText(text)).toBeOnTheScreen();
  await type('rou');
  await wait(800);
  expect(screen.getByLabelText('Demander son parrainage à m0 Roux', { includeHiddenElements: true })).toBeOnTheScreen();
});
