import { renderHook } from '@testing-library/react-native';
import { startStore } from '@test/startStore';
import { CurrentUserSlice } from '../member/CurrentUserSlice';
import { useActionObserver } from './useActionObserver';

const { setAppToken, setIsOnboarding } = CurrentUserSlice.actions;

test('components hear an action once each, in their order, through their newest callback, until they go', () => {
  const { store } = startStore();
  const heard: string[] = [];
  const useListener = (name: string) =>
    useActionObserver(setAppToken, ({ payload }) => {
      expect(store.getState().currentUser.appToken).toBe(payload);
      heard.push(`${name} ${payload}`);
    });
  const first = renderHook(useListener, { initialProps: 'stale' });
  renderHook(useListener, { initialProps: 'second' });

  first.rerender('first');
  store.dispatch(setAppToken('a'));
  store.dispatch(setIsOnboarding());
  first.unmount();
  store.dispatch(setAppToken('b'));
  expect(heard).toEqual(['first a', 'second a', 'second b']);
});
