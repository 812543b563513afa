import { configureStore, createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useTypedSelector } from './useTypedSelector';

const counter = (name: string) =>
  createSlice({ name, initialState: 0, reducers: { set: (_, { payload }: PayloadAction<number>) => payload } });
const [first, second, other] = ['first', 'second', 'other'].map(counter);

type Counts = Record<'first' | 'second' | 'other', number>;

// It reads `second` only once there is a `first`.
const asked = jest.fn((state: Counts) => (state.first ? state.second : -1));
const selectShown = createSelector([asked], (shown) => `shown ${shown}`);

function Shown() {
  return <Text>{useTypedSelector((state) => selectShown(state as unknown as Counts))}</Text>;
}

test('a selector is asked when a slice that it has read changes, and at no other action', () => {
  const store = configureStore({
    reducer: { first: first.reducer, second: second.reducer, other: other.reducer },
  });
  render(
    <Provider store={store}>
      <Shown />
      <Shown />
    </Provider>,
  );
  const shows = (text: string) => expect(screen.getAllByText(text)).toHaveLength(2);
  const after = (step: ReturnType<typeof first.actions.set>) => {
    asked.mockClear();
    act(() => void store.dispatch(step));
  };

  after(second.actions.set(5));
  after(other.actions.set(1));
  expect(asked).not.toHaveBeenCalled();
  shows('shown -1');

  after(first.actions.set(1));
  shows('shown 5');
  // Both share a selector that remembers its last answer, and both must still hear of the slice that it read.
  after(second.actions.set(6));
  shows('shown 6');
  after(other.actions.set(2));
  expect(asked).not.toHaveBeenCalled();
});
