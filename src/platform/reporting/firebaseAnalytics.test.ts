import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import { TurboModuleRegistry } from 'react-native';
import { firebaseAnalytics } from './firebaseAnalytics';

test('a build without Firebase keys tries once, then stays quiet', () => {
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValueOnce({});
  jest.mocked(getAnalytics).mockImplementation(() => {
    throw new Error("No Firebase App '[DEFAULT]' has been created");
  });
  firebaseAnalytics.logEvent('user_interaction');
  firebaseAnalytics.logScreenView({ screen_class: 'LOGIN', screen_name: 'LOGIN' });
  expect(getAnalytics).toHaveBeenCalledTimes(1);
  expect(logEvent).not.toHaveBeenCalled();
});

test('a build without the native half never loads the kit', () => {
  const load = jest.fn(() => ({}));
  jest.resetModules();
  jest.doMock('@react-native-firebase/analytics', load);
  require('./firebaseAnalytics').firebaseAnalytics.logEvent('user_interaction');
  expect(load).not.toHaveBeenCalled();
});
