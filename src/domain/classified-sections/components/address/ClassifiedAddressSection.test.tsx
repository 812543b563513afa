/*
 * Renders the address section for a sample ad, checks its lines and its map, then follows a press
 * on the directions link. Every case goes through show, which lays the case's changes over one
 * complete ad in Paris, so that a case states just what differs. The table covers what is
 * displayed; the later tests cover the choice of an application and the message when none can be
 * opened.
 */
import { screen } from '@testing-library/react-native';
import { getApps, type GetAppsResponse } from 'react-native-map-link';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { LocationValue } from '@/domain/location/model/LocationValue';
import { changeLanguage } from '@/i18n/changeLanguage';
import { device } from '@/platform/device/device';
import { systemLinks } from '@/platform/links/systemLinks';
import { pressText } from '@test/gestures';
import { linesOnScreen, renderAdSection } from '@test/renderAdSection';
import { ClassifiedAddressSection } from './ClassifiedAddressSection';

jest.useFakeTimers();
beforeEach(() => changeLanguage('fr'));

const [STREET, WAY] = ['27 rue des Tilleuls', 'Voir l’itinéraire'];
const coordinate = { latitude: 48.86, longitude: 2.37 };
/**
 * The radius of 0 makes the section fall back to 1 when it computes the region of the map.
 */
const location: LocationValue = { provider: 'local', id: '', infos: '', name: STREET, radius: 0, coordinate };

/**
 * The changes are spread last, so a key set to undefined erases the default: { city: undefined }
 * gives an ad without a town, where {} keeps Paris.
 */
const show = (changes: NewClassified, { displayMap = true, isPriorityTenant = false } = {}) =>
  renderAdSection(
    <ClassifiedAddressSection displayMap={displayMap} />,
    { newClassified: { category: 'animals', city: 'Paris', zip: '75011', location, ...changes }, isMyClassified: true },
    { member: { isPriorityTenant } },
  );

// Each row holds the changes to the ad, the options of show, the lines under the title and whether
// there is a map. With an empty name and a latitude of 0, the text falls back to "Paris (75011)"
// and the point counts as missing, hence no map.
test.each<[NewClassified, Parameters<typeof show>[1], string[], boolean]>([
  [{}, {}, [STREET, WAY], true],
  [{}, { displayMap: false }, [STREET, WAY], false],
  [{ category: 'realestate__rent' }, {}, [STREET], true],
  [{ category: 'vacations__guest_rooms' }, {}, ['Paris (75011)'], true],
  [{ category: 'vacations__rentals', type: 'exchange', city: undefined }, {}, [], false],
  [
    {
      category: 'vacations__rentals',
      type: 'looking_for',
      city: undefined,
      location: { ...location, name: 'Bretagne' },
    },
    {},
    ['Bretagne'],
    true,
  ],
  [{ category: 'service__childcare' }, {}, ['Paris (75011)'], true],
  [{ category: 'service__childcare', zip: undefined }, {}, ['Paris'], true],
  [{ category: 'service__childcare', city: undefined }, {}, [], false],
  [{ location: undefined }, {}, ['Paris (75011)'], false],
  [{ location: { ...location, name: '', coordinate: { latitude: 0, longitude: 2 } } }, {}, ['Paris (75011)'], false],
  [{ isTenantPackActive: true }, {}, [], false],
  [{ isTenantPackActive: true }, { isPriorityTenant: true }, [STREET, WAY], true],
  [{ category: undefined }, {}, [], false],
])('the address, case %#', (changes, options, lines, hasMap) => {
  show(changes, options);
  // No lines means no section at all, so the title is expected only above at least one line.
  expect(linesOnScreen()).toEqual(lines.length ? ['Adresse', ...lines] : []);
  expect(!!screen.queryByTestId('map')).toBe(hasMap);
});

test('an iPhone chooses among its applications, which are given the point', async () => {
  jest.replaceProperty(device, 'system', 'ios');
  const open = jest.fn(async () => 'waze');
  jest.mocked(getApps).mockResolvedValueOnce([{ id: 'waze', name: 'Waze', icon: 1, open } satisfies GetAppsResponse]);
  show({});
  await pressText(WAY);
  // Only the point and its title are checked; the other options of the call are left open.
  expect(getApps).toHaveBeenLastCalledWith(expect.objectContaining({ ...coordinate, title: STREET }));
  await pressText('Waze');
  expect(open).toHaveBeenCalled();
});

test.each(['ios', 'android'] as const)('on %s without a map application, the member is told', async (system) => {
  jest.replaceProperty(device, 'system', system);
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(systemLinks, 'open').mockRejectedValue(new Error('No activity'));
  const { store } = show({});
  await pressText(WAY);
  expect(store.getState().Toast.messages).toHaveLength(1);
  // The dialog's title must be absent: the message takes the place of a choice with nothing to
  // choose from.
  expect(screen.queryByText('Lancer l’itinéraire')).toBeNull();
});
