import { act, render, screen } from '@testing-library/react-native';
import { AppRegistry, Linking } from 'react-native';
import { buildSettings } from '@/platform/settings/buildSettings';
import { setUpProcess } from './setUpProcess';
import store from './store';

jest.mock('@/flags/fetchFeatureFlags', () => ({ fetchFeatureFlags: () => new Promise(() => {}) }));

const scope = globalThis as { qvl?: object; __DEV__?: boolean };

test('the phone’s shell starts "QvlApp": splash, first screen after 3 s at the latest, incoming addresses', async () => {
  jest.useFakeTimers();
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  const dispatch = jest.spyOn(store, 'dispatch');
  require('../../index');
  const Root = register.mock.calls.find(([name]) => name === 'QvlApp')![1]();

  render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(screen.getByTestId('splash')).toBeVisible();
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.getByText('Create an account')).toBeVisible();

  const [, onUrl] = jest.mocked(Linking.addEventListener).mock.lastCall!;
  onUrl({ url: 'qvl://post/velo' });
  screen.unmount();
  expect(dispatch.mock.calls.flat().filter(({ type }) => type.startsWith('Bootstrap/'))).toEqual([
    { type: 'Bootstrap/initApp' },
    { type: 'Bootstrap/onNewDeeplinkUrl', payload: { initialUrl: 'qvl://post/velo' } },
    { type: 'Bootstrap/terminateApp' },
  ]);
});

test.each([
  ['public', false, []],
  ['public', true, []],
  ['internal', false, ['store', 'route']],
  ['internal', true, ['store', 'route', 'storage']],
])('the %s build (debug: %s) shows a debugger %j', (APP_FLAVOR, isDebug, tools) => {
  buildSettings.APP_FLAVOR = APP_FLAVOR;
  Object.assign(scope, { __DEV__: isDebug, qvl: undefined });
  setUpProcess();
  expect(Object.keys(scope.qvl ?? {})).toEqual(tools);
});
