/*
 * Replays a touch whose press events all arrive late, and counts how often the banner opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BannerHighlightListItem } from './BannerHighlightListItem';

jest.mock('@/ui/image/AppImage', () => ({ AppImage: () => null }));
jest.useFakeTimers();

const at = (pageX: number) => ({ nativeEvent: { pageX, pageY: 0 } });

test.each([
  ['a finger that rests', 2, 1],
  ['a swipe', 90, 0],
])('%s, on a device that is late with its press', (_, distance, openings) => {
  const onCardPress = jest.fn();
  render(<BannerHighlightListItem src={{ uri: '' }} alt="Ski" onCardPress={onCardPress} />);
  const banner = screen.getByRole('link');

  fireEvent(banner, 'startShouldSetResponderCapture', at(0));
  fireEvent(banner, 'pressMove', at(distance));
  // This outlasts the 300 ms for which a swipe mutes the banner, so only the memory of the swipe
  // can stop the late pressIn. For the resting finger pressIn opens, and the press after it is
  // muted.
  jest.advanceTimersByTime(1000);
  for (const event of ['pressIn', 'pressOut', 'press']) fireEvent(banner, event, at(distance));
  expect(onCardPress).toHaveBeenCalledTimes(openings);
});
