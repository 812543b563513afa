import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { haptics } from '@/platform/input/haptics';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { Button } from '../button/Button';
import { Tag } from '../tag/Tag';
import { RipplePressable } from './RipplePressable';
import { TouchableView } from './TouchableView';
import { TrackedPressable } from './TrackedPressable';
import { TrackedTouchableOpacity } from './TrackedTouchableOpacity';

jest.mock('@/tracking/trackUserInteraction');

let steps: string[];
const onPress = () => void steps.push('handler');
const both = { label: 'SIGNIN', onPress };

beforeEach(() => {
  steps = [];
  jest.mocked(trackUserInteraction).mockImplementation((label) => void steps.push(`report ${label}`));
  jest.spyOn(haptics, 'trigger').mockImplementation((kind) => void steps.push(kind));
});

// On the host view, as a screen reader presses: `fireEvent.press` would fall back on the wrappers' own props.
const press = () => act(async () => screen.getByRole('button').props.onClick({ nativeEvent: {} }));

// oxlint-disable react/jsx-key
test.each<[string, ReactElement, string[]]>([
  ['a surface', <RipplePressable haptic="selection" onPress={onPress} />, ['selection', 'handler']],
  ['a surface without a handler', <RipplePressable haptic="selection" />, []],
  ['a tracked surface', <TrackedPressable {...both} haptic="selection" />, ['selection', 'report SIGNIN', 'handler']],
  ['one without a handler', <TrackedPressable label="SIGNIN" haptic="selection" />, ['selection', 'report SIGNIN']],
  ['a tracked opacity', <TrackedTouchableOpacity {...both} />, ['report SIGNIN', 'handler']],
  ['one with an empty label', <TrackedTouchableOpacity {...both} label="" />, ['handler']],
  ['a touchable view', <TouchableView {...both} />, ['handler', 'report SIGNIN']],
  ['an untracked one', <TouchableView {...both} disableTracking />, ['handler']],
  ['a button', <Button {...both} text="Go" hasHaptic />, ['report SIGNIN', 'impactLight', 'handler']],
  ['a loading button', <Button {...both} text="Go" isLoading />, ['report SIGNIN', 'handler']],
  ['a disabled button', <Button {...both} text="Go" hasHaptic isDisabled />, []],
  ['a tag', <Tag {...both} tagTheme={{ text: 'Go' }} />, ['report SIGNIN', 'handler']],
])('the steps of a press on %s', async (_, element, expected) => {
  render(element);
  await press();
  expect(steps).toEqual(expected);
});

test('a touchable view reports only when its handler has finished', async () => {
  let finish = () => {};
  render(<TouchableView label="SIGNIN" onPress={() => new Promise<void>((resolve) => (finish = resolve))} />);
  fireEvent.press(screen.getByRole('button'));
  await act(async () => {});
  expect(steps).toEqual([]);
  await act(async () => finish());
  expect(steps).toEqual(['report SIGNIN']);
});

test('VoiceOver is offered what a link holds as its actions, each under its own words', async () => {
  // TalkBack reaches them by itself.
  const isOffered = Platform.OS === 'ios';
  const [open, like, call] = [jest.fn(), jest.fn(), jest.fn()];
  render(
    <RipplePressable role="link" onPress={open}>
      <TrackedPressable aria-label="Favorite" onPress={like} />
      <Button text="Call" onPress={call} />
      <Button text="Boost" isDisabled />
    </RipplePressable>,
  );
  const card = screen.getByRole('link');
  const actions = ['Favorite', 'Call'].map((name) => ({ name, label: name }));
  expect(card.props.accessibilityActions).toEqual(isOffered ? actions : undefined);
  await act(async () => fireEvent(card, 'accessibilityAction', { nativeEvent: { actionName: 'Call' } }));
  expect([open, like, call].map(({ mock }) => mock.calls.length)).toEqual([0, 0, isOffered ? 1 : 0]);
});
