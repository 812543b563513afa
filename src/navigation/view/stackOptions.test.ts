import { Animated } from 'react-native';
import { device } from '@/platform/device/device';
import { authenticationFlow, mainStack } from '../tree/appTree';
import { stackOptions } from './stackOptions';

/** The style of a screen of 400 by 800 that has come a quarter of its way in. */
function styleOnTheWay(transition?: string) {
  const { cardStyleInterpolator } = stackOptions(mainStack, { name: 'HELP', params: { transition } });
  const progress = new Animated.Value(0.25);
  const style = cardStyleInterpolator?.({
    current: { progress },
    layouts: { screen: { width: 400, height: 800 } },
  } as never);
  return style && JSON.parse(JSON.stringify(style.cardStyle ?? {}));
}

test.each([
  ['ios', '18.1', undefined, { transform: [{ translateX: 300 }] }],
  ['ios', '18.1', 'SLIDE_FROM_BOTTOM', { transform: [{ translateY: 600 }] }],
  ['ios', '10.3', 'SLIDE_FROM_BOTTOM', { opacity: 0.25 }],
  ['ios', '18.1', 'FADE', { opacity: 0.25 }],
  ['ios', '18.1', 'SPIN', {}],
  ['android', '10', 'FADE', undefined],
])('on %s %s the transition %s', (system, systemVersion, transition, style) => {
  Object.assign(device, { system, systemVersion });
  expect(styleOnTheWay(transition)).toEqual(style);
});

test('screens draw their own header and allow the back gesture, but for the few that say otherwise', () => {
  expect(stackOptions(mainStack, { name: 'HOME_PRO_LIST' }).headerShown).toBe(true);
  expect(stackOptions(authenticationFlow, { name: 'SIGNUP_EMAIL' })).toMatchObject({
    headerShown: false,
    gestureEnabled: false,
  });
  expect(stackOptions(authenticationFlow, { name: 'LOGIN' }).gestureEnabled).toBeUndefined();
});
