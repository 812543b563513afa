/*
 * Checks what `LocationWithMapInput` passes to its map and when the map comes and goes. A mock
 * stands for the picker, so the tests read its props and call its handlers as a picker would. Each
 * test starts from `openMap`, which mounts the input on a screen and presses it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from '@/theme/Text';
import { pressBack } from '@test/pressBack';
import { renderScreen } from '@test/renderScreen';
import type { AutoCompleteRecentLocationType } from './AutoCompleteRecentLocationType';
import { LocationWithMapInput } from './LocationWithMapInput';
import type { MapModalProps } from './MapModalProps';

const LYON = { locationValue: { name: 'Lyon' }, radius: 10 };
const PASSED_ON = {
  value: LYON,
  provider: 'google',
  searchType: { qvl: ['city'] },
  radiusPredefinedValues: [0, 10],
} as const;

/**
 * Also checks that the map is not rendered before the press. It returns the props of the mock's
 * last render, with the `onChange` spy that the page was given.
 */
async function openMap(context?: AutoCompleteRecentLocationType) {
  const onChange = jest.fn();
  const MapModal = jest.fn((_: MapModalProps<{ name: string }>) => <Text>map</Text>);
  const Page = () => (
    <LocationWithMapInput
      {...{ ...PASSED_ON, MapModal, onChange }}
      label="Adresse"
      autoCompleteRecentLocationType={context}
    />
  );
  await renderScreen('HELP', { rows: { screens: { HELP: () => ({ default: Page }) } } });
  expect(MapModal).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Adresse, Lyon' }));
  return { onChange, map: MapModal.mock.lastCall![0] };
}

/**
 * These are the French texts of `locationInput`, so the tests count on French being the language
 * in use.
 */
const ZONE = { minRadius: 0, radiusText: 'Zone d’intervention', resetRadiusText: 'Pas d’intervention extérieure' };

test.each([
  [undefined, { autoCompleteRecentLocationType: 'OTHER' }],
  ['PRO_EDITION', { autoCompleteRecentLocationType: 'PRO_EDITION', ...ZONE }],
] as const)('what the map is given in the context %s', async (context, expected) => {
  const { map } = await openMap(context);
  // The two handlers are taken out because the other tests cover them by calling them. What is
  // left is plain data, to be compared whole, so an extra prop would fail too.
  const { onChange: _, goBackAction: __, ...given } = map;
  expect(given).toEqual({ ...PASSED_ON, radiusMode: 'UI_ONLY', zeroRadiusMode: 'NONE', ...expected });
});

test('an answer is reported, and the map stays until it goes back', async () => {
  const { map, onChange } = await openMap();
  map.onChange(undefined);
  // One call with undefined, which is how an erased location is told, and not the absence of a
  // call.
  expect(onChange.mock.calls).toEqual([[undefined]]);
  screen.getByText('map');
  act(() => map.goBackAction());
  // Hidden elements are included, or a map that was merely hidden would pass for a closed one.
  expect(screen.queryByText('map', { includeHiddenElements: true })).toBeNull();
});

test('the system’s back closes the map, not the form', async () => {
  const { onChange } = await openMap();
  await pressBack();
  expect(screen.queryByText('map', { includeHiddenElements: true })).toBeNull();
  screen.getByRole('button', { name: 'Adresse, Lyon' });
  expect(onChange).not.toHaveBeenCalled();
});
