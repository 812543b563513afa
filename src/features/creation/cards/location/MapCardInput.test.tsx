import { screen } from '@testing-library/react-native';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { flag } from '@test/flagsOn';
import { googlePlace } from '@test/places';
import { card, heard, open, press, show } from '@test/showCard';
import { ClassifiedCreationRecentLocationSelectors } from '../../store/ClassifiedCreationRecentLocationSlice';
import { MapCardInput } from './MapCardInput';

jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const newPicker = flag('AD_CREATION__USE_NEW_GEOLOCATION_COMPONENT_APRIL_2023', true);
const refusal = ClassifiedCreationSlice.actions.getClassifiedError({
  error: { violations: [{ propertyPath: 'location.placeId' }] },
});
const lyon = googlePlace('Lyon');
const KM_A_DEGREE = 111.195;

test.each([
  [{ id: '', infos: '' }, 500, 'ChampLyonModifier'],
  [{ radius: 0 }, 1, 'ChampLyon, FranceModifier'],
  [{ radius: 12, name: '' }, 12, 'ChampModifier'],
])('the map of %j reaches %i km around', async (place, km, text) => {
  await show(MapCardInput, { value: { ...lyon, ...place }, errorMessage: 'Refusé' });
  const { region } = screen.getByTestId('map-surface').props;
  expect((region.latitudeDelta * KM_A_DEGREE) / 2).toBeCloseTo(km, 1);
  expect(card()).toHaveTextContent(text);
  expect(!!screen.queryByTestId('ad-marker')).toBe(text.includes('Lyon'));
});

test.each([true, false])('a rental is told that its place stays approximate, as the flag says (%s)', async (isOn) => {
  const actions = [flag('CREATE_CLASSIFIED__COMPLETE_ADDRESS_MANDATORY', isOn)];
  await show(MapCardInput, { value: lyon, preciseLocationRequired: true, actions });
  expect(!!screen.queryByText(/approximatif/)).toBe(isOn);
});

test.each([
  [lyon, [lyon]],
  [{ ...lyon, provider: 'local' }, []],
])('a place from the new picker ends a refusal, and is remembered unless it is local (%#)', async (value, recents) => {
  const { store } = await show(MapCardInput, { value, actions: [newPicker, refusal] });
  open();
  press('Retour');
  expect(card()).toHaveTextContent(/Saisissez une adresse précise/);
  expect(screen.queryByTestId('map-surface')).toBeNull();

  open();
  press('Valider la localisation');
  screen.getByTestId('map-surface');
  expect([heard.mock.calls, ClassifiedCreationRecentLocationSelectors.list(store.getState())]).toEqual([
    [[value]],
    recents,
  ]);
});

test('"everywhere" leaves the place as it was', async () => {
  await show(MapCardInput, { actions: [newPicker, refusal], isEverywhereOptionEnable: true });
  open();
  press('Partout');
  expect(card()).toHaveTextContent('ChampNon renseignéAjouter');
  expect(heard).not.toHaveBeenCalled();
});
