import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { put } from 'typed-redux-saga';
import type { Feature } from '@/core/feature';
import { InAppUpdateSlice } from '@/core/update/InAppUpdateSlice';
import { StackActions } from '@/navigation/actions';
import { routeInFront } from '@/navigation/routeInFront';
import { startStore } from '@test/startStore';
import { AppView } from './AppView';

jest.mock('@/flags/fetchFeatureFlags', () => ({ fetchFeatureFlags: async () => [] }));

function startProcess(rows?: Feature) {
  const afterFirstScreen = jest.fn();
  const { store } = startStore({ rows: { afterFirstScreen, ...rows } });
  const open = () =>
    render(
      <Provider store={store}>
        <AppView />
      </Provider>,
    );
  const shows = (route: string) =>
    waitFor(() => expect([routeInFront()?.name, store.getState().session.hasFirstScreen]).toEqual([route, true]));
  return { store, open, shows, afterFirstScreen };
}

test.each(['after', 'before'])(
  'a root view that opens %s the former has gone starts anew, but no routine does',
  async (when) => {
    const { open, shows, afterFirstScreen } = startProcess();
    let former = open();
    await shows('AUTHENTICATION_LANDING');
    await waitFor(() => expect(afterFirstScreen).toHaveBeenCalled());

    for (let life = 2; life <= 4; life++) {
      if (when === 'after') former.unmount();
      const next = open();
      if (when === 'before') former.unmount();
      former = next;
      await shows('AUTHENTICATION_LANDING');
    }
    expect(afterFirstScreen).toHaveBeenCalledTimes(1);
  },
);

test('a required update is still all that the next root view shows', async () => {
  const { store, open, shows } = startProcess();
  const former = open();
  await shows('AUTHENTICATION_LANDING');
  act(() => void store.dispatch(InAppUpdateSlice.actions.setRequiredUpdate()));
  former.unmount();
  open();
  await shows('MANDATORY_UPDATE_SCREEN');
});

test('the link that the former root view was opening when it went opens in the next one', async () => {
  const link = StackActions.push({ routeName: 'HELP' });
  function* open() {
    yield* put(link);
    return true;
  }
  const app = startProcess({ pendingDestination: { open, isForVisitorsToo: true } });
  const former = app.open();
  await app.shows('HELP');
  const next = app.open();
  former.unmount();
  await app.shows('HELP');

  // A slow link may be resolved when no root view is left to show it.
  next.unmount();
  app.store.dispatch(link);
  app.open();
  await app.shows('HELP');
});
