import { act, fireEvent, screen } from '@testing-library/react-native';
import { ActivityCategorySlice } from '@/domain/pros/store/ActivityCategorySlice';
import { NEW_ACCOUNT_FAKE_ID } from '@/domain/pros/store/profile/ProProfileState';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import type { MapModalProps } from '@/forms/location/MapModalProps';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { renderScreen } from '@test/renderScreen';

let mockPicker: MapModalProps<object>;
jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/domain/location/components/mapPicker/DeprecatedMapModal', () => ({
  DeprecatedMapModal: (props: MapModalProps<object>) => void (mockPicker = props),
}));

const LYON = { id: 'lyon', name: 'Lyon', provider: 'google', radius: 0, coordinate: { latitude: 45, longitude: 4 } };

async function press(name: string | RegExp, role = 'button') {
  await act(async () => fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!));
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

test('an old refusal does not hold a new attempt back, and nothing is sent without a place and the charter', async () => {
  jest.useFakeTimers();
  const updateProProfile = jest.fn(() => new Promise<never>(() => {}));
  await renderScreen('PRO_CREATION_SCREEN', {
    clients: { platform: { updateProProfile } },
    given: [
      ActivityCategorySlice.actions.activityCategoriesSuccess([{ id: 'work', label: 'Travaux', iconUrl: '' }]),
      proProfileSlice.actions.updateProfileProFailure({
        proProfileId: NEW_ACCOUNT_FAKE_ID,
        errors: { violations: [{ propertyPath: 'title', message: 'Titre refusé' }] },
      }),
    ],
  });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => fireEvent.changeText(screen.getByLabelText('Titre pro (Obligatoire)'), 'Menuiserie'));
  await press(/^Activité/);
  await press('Travaux');
  await press('Suivant');
  expect(screen.getByText('Étape 2 sur 2')).toBeOnTheScreen();
  expect(jest.mocked(trackQvlEvent).mock.calls).toEqual([
    ['pro - onboarding step one page viewed', {}],
    ['pro - onboarding step two page viewed', { activity_category: 'work', jobs_pro: [] }],
  ]);

  await press('Suivant');
  await press(/^Localisation/);
  await act(async () => {
    mockPicker.onChange({ locationValue: LYON, radius: 20 });
    mockPicker.goBackAction();
  });
  await press(/Charte/, 'checkbox');
  await press('Suivant');
  expect(updateProProfile).not.toHaveBeenCalled();

  // The words beside the box tick it as well.
  await act(async () => fireEvent.press(screen.getByText(/^J’ai lu la/)));
  await press('Suivant');
  expect(updateProProfile.mock.calls).toEqual([
    [
      {
        title: 'Menuiserie',
        activityCategory: 'work',
        areaType: 'local',
        location: { address: 'Lyon', placeId: 'lyon', provider: 'google', latitude: 45, longitude: 4, radius: 20 },
      },
    ],
  ]);
});
