import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationActions } from '@/navigation/actions';
import { navigationRef } from '@/navigation/navigationRef';
import { Alert } from '@/platform/dialogs/Alert';
import { systemLinks } from '@/platform/links/systemLinks';
import { renderScreen } from '@test/renderScreen';

const press = (element: ReturnType<typeof screen.getByText>) => act(async () => fireEvent.press(element));
const start = () => screen.getByRole('button', { name: 'Commencer l’inscription' });

test('only accepted rules lead to the first step, and nothing leads back', async () => {
  const { dispatch } = await renderScreen('SIGNUP_CONVENTION');
  expect(start()).toBeDisabled();
  await press(screen.getByRole('checkbox'));
  await press(screen.getByRole('checkbox'));
  expect(start()).toBeDisabled();

  await press(screen.getByRole('checkbox'));
  await press(start());
  await dispatch(NavigationActions.back());
  expect(navigationRef.getCurrentRoute()?.name).toBe('SIGNUP_EMAIL');
});

test('a member gets the sign-in screen without a way back', async () => {
  await renderScreen('SIGNUP_CONVENTION');
  await press(screen.getByText('Se connecter'));
  expect(await screen.findByPlaceholderText('E-mail')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Retour' })).toBeNull();
});

test('a document that can’t be opened raises an alert, and leaves the box alone', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  jest.spyOn(systemLinks, 'canOpen').mockResolvedValue(false);
  await renderScreen('SIGNUP_CONVENTION');
  await press(screen.getByText('politique de confidentialité'));
  expect(alert.mock.calls).toEqual([[expect.stringMatching(/^URL not supported: http/)]]);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});
