import { getAnalytics, logEvent } from '@react-native-firebase/analytics';
import { firebaseAnalytics } from './firebaseAnalytics';

test('a build without Firebase keys tries once, then stays quiet', () => {
  jest.mocked(getAnalytics).mockImplementation(() => {
    throw new Error("No Firebase App '[DEFAULT]' has been created");
  });
  firebaseAnalytics.logEvent('user_interaction');
  firebaseAnalytics.logScreenView({ screen_class: 'LOGIN', screen_name: 'LOGIN' });
  expect(getAnalytics).toHaveBeenCalledTimes(1);
  expect(logEvent).not.toHaveBeenCalled();
});
