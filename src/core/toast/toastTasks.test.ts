import { startStore } from '@test/startStore';
import { ToastSelectors, ToastSlice } from './ToastSlice';

const { pushError, pushInfo, pushValidation, removeMessage } = ToastSlice.actions;
const message = (text: string) => ({ message: { text } });

jest.useFakeTimers();

function start() {
  const { store } = startStore();
  async function after(milliseconds: number) {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return ToastSelectors.messages(store.getState()).map(({ type, text }) => `${type} ${text}`);
  }
  return { dispatch: store.dispatch, after };
}

test('each kind of toast lives as long as it should, its delay not counted', async () => {
  const { dispatch, after } = start();
  dispatch(pushValidation({ ...message('saved'), toastDelay: 1000 }));
  dispatch(pushError({ ...message('brief'), duration: 5000 }));
  dispatch(pushError(message('lasting')));
  dispatch(pushInfo(message('news')));

  expect(await after(999)).toEqual(['error brief', 'error lasting', 'info news']);
  expect(await after(3600)).toEqual(['error brief', 'error lasting', 'info news', 'success saved']);
  expect(await after(1)).toEqual(['error brief', 'error lasting', 'info news']);
  expect(await after(60_000)).toEqual(['error lasting', 'info news']);
});

test.each([0, 500])('an error with an id shows once until it is dismissed (delay %d)', async (toastDelay) => {
  const { dispatch, after } = start();
  dispatch(pushError({ ...message('first'), uuid: 'upload', toastDelay }));
  dispatch(pushError({ ...message('second'), uuid: 'upload', toastDelay, duration: 100 }));
  expect(await after(1000)).toEqual(['error first']);

  dispatch(removeMessage({ uuid: 'upload' }));
  dispatch(pushError({ ...message('third'), uuid: 'upload' }));
  expect(await after(0)).toEqual(['error third']);
});
