import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { startStore } from '@test/startStore';
import ToastView from './ToastView';

test('errors that read alike show as one, which closes them all', () => {
  const { store } = startStore();
  const { pushMessage } = ToastSlice.actions;
  for (const [uuid, text] of Object.entries({ profile: 'Hors ligne', reviews: 'Hors ligne', photo: 'Trop lourde' })) {
    store.dispatch(pushMessage({ message: { uuid, text, type: 'error' } }));
  }
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <ToastView />
      </GestureHandlerRootView>
    </Provider>,
  );
  const crosses = screen.getAllByRole('button');
  expect(crosses).toHaveLength(2);
  fireEvent.press(crosses[0]);
  expect(store.getState().Toast.messages.map(({ uuid }) => uuid)).toEqual(['photo']);
});
