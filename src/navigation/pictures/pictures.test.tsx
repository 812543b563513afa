import { pressButton } from '@test/gestures';
import { renderScreen } from '@test/renderScreen';
import { screen } from '@testing-library/react-native';
import { navigateToImagesBoardScreenAction } from '../destinations/pictures';
import { navigationRef } from '../navigationRef';

const images = Array.from({ length: 12 }, (_, index) => ({ uri: `file:///${index}.png` }));

test('a picture of the board opens the viewer on it, and closing that goes back past the board', async () => {
  const { dispatch } = await renderScreen('HELP');
  await dispatch(navigateToImagesBoardScreenAction({ images }));
  await pressButton('Photo 3 sur 12');
  expect(screen.getByText('3 / 12')).toBeOnTheScreen();
  await pressButton('Fermer');
  expect(navigationRef.getCurrentRoute()?.name).toBe('HELP');
});

test.each([
  [-1, '1 / 12'],
  [40, '12 / 12'],
])('the viewer, asked for picture %d, opens as %s', async (initialIndex, title) => {
  await renderScreen('IMAGES_VIEWER_SCREEN', { params: { images, initialIndex } });
  expect(screen.getByText(title)).toBeOnTheScreen();
});
