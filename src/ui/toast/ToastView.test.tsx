import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { startStore } from '@test/startStore';
import ToastView from './ToastView';

/** Shows these errors, by uuid. */
function show(texts: Record<string, string>) {
  const { store } = startStore();
  for (const [uuid, text] of Object.entries(texts)) {
    store.dispatch(ToastSlice.actions.pushMessage({ message: { uuid, text, type: 'error' } }));
  }
  render(
    <Provider store={store}>
      <GestureHandlerRootView>
        <ToastView />
      </GestureHandlerRootView>
    </Provider>,
  );
  return { left: () => store.getState().Toast.messages.map(({ uuid }) => uuid) };
}

test('errors that read alike show as one, which closes them all', () => {
  const { left } = show({ profile: 'Hors ligne', reviews: 'Hors ligne', photo: 'Trop lourde' });
  const crosses = screen.getAllByRole('button');
  expect(crosses).toHaveLength(2);
  fireEvent.press(crosses[0]);
  expect(left()).toEqual(['photo']);
});

test('a toast that cannot be drawn goes by itself, and the others stay', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { left } = show({ broken: { detail: 'Refusé' } as never, photo: 'Trop lourde' });
  screen.getByText('Trop lourde');
  expect(left()).toEqual(['photo']);
});
