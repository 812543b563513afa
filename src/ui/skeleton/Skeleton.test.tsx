/*
 * Checks that a skeleton stays in sight when motion is reduced.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { Skeleton } from './Skeleton';

test('a skeleton shows on a phone that is set to reduce motion', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(); // The library says that the phone's setting is overruled.
  render(
    <>
      <ReducedMotionConfig mode={ReduceMotion.Always} />
      <Skeleton />
    </>,
  );
  act(() => jest.advanceTimersByTime(1000));
  // The fade-in times the pulse gives 1 here because the fade has ended and the pulse stands at
  // its start.
  expect(screen.getByTestId('skeleton').props.jestAnimatedStyle.value).toEqual({ opacity: 1 });
});
