import { act, fireEvent, screen } from '@testing-library/react-native';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';
import { SearchMemberRelationsSlice } from '@/domain/network/store/SearchMemberRelationsSlice';
import { wait } from '@test/gestures';
import { heldOperation, ok, openNetwork, press, refused, relationWith } from '@test/network';

beforeEach(() => jest.useFakeTimers());

const INITIAL = /^Recherchez des proches/;
const NOBODY = /^Aucun membre/;

const type = (text: string) => act(async () => fireEvent.changeText(screen.getByRole('searchbox'), text));
const submit = () => act(async () => fireEvent(screen.getByRole('searchbox'), 'submitEditing'));

async function openSearch() {
  const search = heldOperation();
  await openNetwork('ONBOARDING_SEARCH_MEMBERS_SCREEN', {
    given: [SearchMemberRelationsSlice.actions.requestSuccess([normalizeMemberRelation(relationWith('Ancien'))])],
    platform: { searchMemberRelations: search },
  });
  return search;
}

test.each([
  [' a ', true],
  ['  ', false],
])('%j is searched for once, after a pause: %s', async (terms, isSearched) => {
  const search = await openSearch();
  await type('b');
  await wait(499);
  await type(terms);
  await wait(499);
  expect(search).not.toHaveBeenCalled();

  await wait(1);
  expect(search.mock.calls).toEqual(isSearched ? [[{ terms }]] : []);
  expect(screen.getByText(INITIAL)).toBeOnTheScreen();
});

test('a failure is told and retried, and an answer that comes after the text was erased isn’t shown', async () => {
  const search = await openSearch();
  await type('rou');
  await submit();
  await search.answer(refused({}));
  expect(screen.queryByText(NOBODY)).toBeNull();
  await press('Réessayer');
  await search.answer(ok([]));
  expect(screen.getByText(NOBODY)).toBeOnTheScreen();

  await submit();
  await search.answer(ok([relationWith('Paul')]));
  expect(screen.getByText('Paul Roux')).toBeOnTheScreen();

  await submit();
  await type('');
  await search.answer(ok([relationWith('Paul')]));
  expect(screen.getByText(INITIAL)).toBeOnTheScreen();
});
