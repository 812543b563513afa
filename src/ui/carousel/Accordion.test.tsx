/*
 * Drives the accordion on fake timers to check when its callbacks fire and how high its box
 * becomes. Every test first lets the mounting animation run out, so that what follows starts from
 * rest.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Text } from '@/theme/Text';
import { wait } from '@test/gestures';
import { Accordion, type AccordionProps } from './Accordion';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByRole('button', { name: 'Question' }));

async function renderAccordion(props: AccordionProps) {
  render(
    <Accordion label="Question" {...props}>
      <Text>Answer</Text>
    </Accordion>,
  );
  await wait(400);
}

test('an interrupted opening is reported as opened, but never as finished', async () => {
  const [onOpened, onFinished] = [jest.fn(), jest.fn()];
  await renderAccordion({ onOpened, onFinished });
  // The animation at mount has already called it once.
  onFinished.mockClear();

  press();
  await wait(100);
  expect(screen.getByRole('button')).toBeExpanded();
  expect(screen.getByText('Answer')).toBeOnTheScreen();
  press();
  // The opening began 350 ms ago and the closing 250 ms ago: the first was cut short and the
  // second is still running.
  await wait(250);
  expect(onFinished).not.toHaveBeenCalled();
  await wait(150);
  expect(onFinished).toHaveBeenCalledTimes(1);
  // Only the press that opens calls it; the closing press adds nothing.
  expect(onOpened).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Answer')).toBeNull();
});

test('without a duration it still finishes', async () => {
  const onFinished = jest.fn();
  await renderAccordion({ duration: 0, onFinished });
  onFinished.mockClear();
  press();
  await wait(20);
  expect(onFinished).toHaveBeenCalledTimes(1);
});

test.each([
  [false, 80],
  [true, 120],
])('with auto-sizing %s, content that grows from 80 to 120 is given %d', async (enableAutoSizing, expected) => {
  await renderAccordion({ isOpenByDefault: true, enableAutoSizing });
  // A height of 0 counts as not measured yet, so 80 replaces it in both rows. 120 is then taken
  // only with auto-sizing.
  for (const height of [0, 80, 120])
    fireEvent(screen.getByText('Answer'), 'layout', { nativeEvent: { layout: { height } } });
  await wait(50);
  // The chevron is animated too but comes earlier in the tree, so the last match is the box.
  const box = screen.root.findAll(({ props }) => props.jestAnimatedStyle).at(-1)!;
  expect(getAnimatedStyle(box)).toMatchObject({ height: expected, opacity: 1 });
});
