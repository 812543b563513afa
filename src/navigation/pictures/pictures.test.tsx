import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigateToImagesBoardScreenAction } from '../destinations/pictures';
import { navigationRef } from '../navigationRef';

const images = Array.from({ length: 12 }, (_, index) => ({ uri: `file:///${index}.png` }));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a picture of the board opens the viewer on it, and closing that goes back past the board', async () => {
  const { dispatch } = await renderScreen('HELP');
  await dispatch(navigateToImagesBoardScreenAction({ images }));
  await press('Photo 3 sur 12');
  expect(screen.getByText('3 / 12')).toBeOnTheScreen();
  await press('Fermer');
  expect(navigationRef.getCurrentRoute()?.name).toBe('HELP');
});

test.each([
  [-1, '1 / 12'],
  [40, '12 / 12'],
])('the viewer, asked for picture %d, opens as %s', async (initialIndex, title) => {
  await renderScreen('IMAGES_VIEWER_SCREEN', { params: { images, initialIndex } });
  expect(screen.getByText(title)).toBeOnTheScreen();
});
