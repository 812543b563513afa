import { act, fireEvent, screen } from '@testing-library/react-native';
import type { LocationSelection } from '@/domain/location/model/LocationValue';
import { JobsSlice } from '@/domain/pros/store/JobsSlice';
import { ProProfileSearchSlice } from '@/domain/pros/store/proSearchSlices';
import { LocationInput } from '@/domain/search/components/inputs/LocationInput';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { openProScreen } from '@test/openProScreen';

jest.mock('@/tracking/trackQvlEvent');
beforeEach(() => jest.clearAllMocks());

const { getProProfileSearchRequest: search, getProProfileSearchSuccess, setFilters } = ProProfileSearchSlice.actions;
const { getJobsRequest, getJobsSuccess } = JobsSlice.actions;

const coordinate = { latitude: 43.79, longitude: 4.83 };
const location = { locationValue: { name: 'Saint-Rémy-de-Provence 13', coordinate }, radius: 5 } as LocationSelection;
const SUGGESTED = getJobsSuccess({ items: [{ id: 'j', label: 'Plombier' }] });
const page = (profileId: string, nbItems = 75) =>
  getProProfileSearchSuccess({ items: [{ profileId, firstName: 'A', lastName: 'B', title: 'C' }], nbItems });

const field = () => screen.getByRole('searchbox');
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));

test('it opens on the last search and asks for nothing; suggestions follow the typing until the field is left', async () => {
  const given = [setFilters({ filters: { keywords: 'yoga', location } }), page('a', 1)];
  const { sent, dispatch } = await openProScreen('PRO_PROFILE_SEARCH', {}, given);
  expect(field()).toHaveDisplayValue('yoga');
  expect(screen.getByText('Saint-Rémy-de-Proven...')).toBeOnTheScreen();

  for (const text of ['', 'yoga', 'p']) await type(text);
  expect([sent(search), sent(getJobsRequest)]).toEqual([[], [{ label: 'p' }]]);
  await dispatch(SUGGESTED);
  expect(screen.queryByText('1 Professionnel')).toBeNull();
  await act(async () => fireEvent(field(), 'blur'));
  expect(screen.getByText('1 Professionnel')).toBeOnTheScreen();
});

test('a suggestion and a place each start from the top, and only a first page is reported', async () => {
  const { sent, dispatch, press } = await openProScreen('PRO_PROFILE_SEARCH', {}, [
    setFilters({ filters: { location } }),
  ]);
  await type('pl');
  await dispatch(SUGGESTED);
  await press('Plombier');
  await dispatch(page('a'));
  await dispatch(search({}));
  await dispatch(page('b'));
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['search - pro search job autocomplete selected', { job: 'Plombier' }],
    [
      'search - pro search page viewed',
      {
        nb_results_total: 75,
        search_terms: 'Plombier',
        search_location: location.locationValue.name,
        source: 'pro tab',
      },
    ],
  ]);

  await act(async () => screen.UNSAFE_getByType(LocationInput).props.onChange(undefined));
  expect([sent(search)[0], sent(search).at(-1)]).toStrictEqual([
    { filters: { keywords: 'Plombier', location }, offset: 0, limit: 30 },
    { filters: { keywords: 'Plombier', location: undefined }, offset: 0, limit: 30 },
  ]);
});
