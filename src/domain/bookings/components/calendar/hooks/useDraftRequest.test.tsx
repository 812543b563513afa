/*
 * Opens three calendars on one store, with requests that stay unanswered, and checks that each
 * waits only for the draft it asked for itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { unanswered } from '@test/renderAdSection';
import { startStore } from '@test/startStore';
import { BookingCreationSelectors, BookingCreationSlice } from '../../../store/BookingCreationSlice';
import { useDraftRequest } from './useDraftRequest';

const { setBookingError, getBookingRequest } = BookingCreationSlice.actions;
const stay = { start: new Date(2024, 6, 1), end: new Date(2024, 6, 5) };

test('a calendar waits for its own draft alone, and not for that of the one which it was before', () => {
  const { store } = startStore({ clients: { platform: { createBooking: unanswered, getBooking: unanswered } } });
  // Each call mounts the hook anew, which gives it an asker id of its own.
  const open = (uuid: string) =>
    renderHook(() => useDraftRequest(uuid), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    }).result;
  // The first and the third share a rental, so its uuid alone couldn't tell them apart.
  const calendars = [open('house'), open('villa'), open('house')];
  const waiting = () => calendars.map(({ current }) => current.isBooking);
  const isFlowFetching = () => BookingCreationSelectors.isFetching(store.getState());

  act(() => calendars[0].current.book(stay));
  expect([...waiting(), isFlowFetching()]).toEqual([true, false, false, false]);
  // The third calendar's request takes the place of the first's, and an error meant for another
  // asker leaves it waiting.
  act(() => calendars[2].current.book(stay));
  act(() => void store.dispatch(setBookingError({ askerId: 'another' })));
  expect([...waiting(), isFlowFetching()]).toEqual([false, false, true, false]);
  // The first no longer waits, so its `giveUp` does nothing. Otherwise it would clear the third's
  // request.
  act(() => calendars[0].current.giveUp());
  expect(waiting()).toEqual([false, false, true]);
  act(() => calendars[2].current.giveUp());
  expect(waiting()).toEqual([false, false, false]);
  // Fetching an existing booking is the flow's own wait, and no calendar's.
  act(() => void store.dispatch(getBookingRequest({ bookingUuid: 'held' })));
  expect([...waiting(), isFlowFetching()]).toEqual([false, false, false, true]);
});
