import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { NavigationActions } from '@/navigation/actions';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { Text } from '@/theme/Text';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { renderScreen } from '@test/renderScreen';

const broken = { isBroken: true };

function Fragile(): React.ReactNode {
  if (broken.isBroken) throw new Error('no such field');
  return <Text>mended</Text>;
}

const view = (Drawn: () => React.ReactNode) => () => ({ default: Drawn });

beforeEach(() => {
  broken.isBroken = true;
  // React tells the console of what a boundary has caught.
  jest.spyOn(console, 'error').mockImplementation();
});

test('a screen that cannot be drawn says so, can be tried again, and leaves a way back', async () => {
  const captured = jest.spyOn(errorReporting, 'captureException');
  const { dispatch } = await renderScreen('HELP', { rows: { screens: { HELP: view(Fragile) } } });
  screen.getByText('Cet écran n’a pas pu s’ouvrir');
  expect(captured).toHaveBeenCalledTimes(1);

  broken.isBroken = false;
  fireEvent.press(screen.getByText('Réessayer'));
  screen.getByText('mended');

  broken.isBroken = true;
  await dispatch(NavigationActions.back(), NavigationActions.navigate({ routeName: 'HELP' }));
  await act(async () => fireEvent.press(screen.getByText('Retour')));
  expect(screen.queryByText('Retour')).toBeNull();
});

test('a sheet that cannot be drawn covers nothing', async () => {
  function Opener() {
    const [isVisible, setIsVisible] = useState(false);
    return (
      <>
        <Text onPress={() => setIsVisible(true)}>open</Text>
        <BottomSheet isVisible={isVisible} onClose={() => setIsVisible(false)}>
          <Fragile />
        </BottomSheet>
      </>
    );
  }
  await renderScreen('HELP', { rows: { screens: { HELP: view(Opener) } } });
  fireEvent.press(screen.getByText('open'));
  expect(screen.queryByTestId('sheet')).toBeNull();

  // What lies under a dialog can't be found.
  broken.isBroken = false;
  fireEvent.press(screen.getByText('open'));
  screen.getByText('mended');
});
