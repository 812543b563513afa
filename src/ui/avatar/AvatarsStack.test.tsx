/*
 * Counts the drawn avatars and reads the "+N" for different limits.
 */
import { render, screen } from '@testing-library/react-native';
import Svg from 'react-native-svg';
import { AvatarsStack } from './AvatarsStack';

/**
 * Without a picture URL each avatar is a drawing, so one `Svg` stands for one avatar.
 */
const one = { gender: 'female' } as const;

// Gaps count towards the limit: of `[one, undefined, null]` at 2, the first two places are taken,
// one avatar shows and "+1" remains.
test.each([
  [{ persons: [one, one, one, one, one], displayLimit: 2 }, 2, ['+3']],
  [{ persons: [one, undefined, null], displayLimit: 2 }, 1, ['+1']],
  [{ persons: [one, one], displayLimit: 2 }, 2, []],
  [{ persons: [one, one, one], displayLimit: 0 }, 3, []],
  [{ persons: [one, one, one], displayLimit: 2, shouldHideLimitCounter: true }, 2, []],
])('stack %#', (props, avatars, counters) => {
  render(<AvatarsStack {...props} />);
  expect(screen.UNSAFE_getAllByType(Svg)).toHaveLength(avatars);
  // The plus and the number are separate children of the text, hence the join.
  expect(screen.queryAllByText(/\+/).map(({ children }) => children.join(''))).toEqual(counters);
});
