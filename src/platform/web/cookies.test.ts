import { clearCookies, clearCookiesAnyway, clearWebData, holdCookies } from './cookies';
import { cookieStore } from './cookieStore';
import { webData } from './webData';

const clear = jest.spyOn(cookieStore, 'clear');
beforeEach(() => clear.mockClear());

test('a clearing waits for the last holder, even one that comes as another lets go', async () => {
  const [link, page] = [holdCookies(), holdCookies()];
  await clearCookies();
  await link();
  await link();
  const released = page();
  const nextPage = holdCookies();
  await released;
  expect(clear).not.toHaveBeenCalled();

  await nextPage();
  await holdCookies()();
  expect(clear).toHaveBeenCalledTimes(1);
});

test('a sign-out waits for nobody', async () => {
  const release = holdCookies();
  await clearCookiesAnyway();
  expect(clear).toHaveBeenCalledTimes(1);
  await release();
});

test('what pages keep is cleared when the last has closed, or at the next chance if that fails', async () => {
  const clearData = jest.spyOn(webData, 'clear').mockRejectedValueOnce(new Error('Busy'));
  const [page, sheet] = [holdCookies(), holdCookies()];
  await clearWebData();
  await page();
  expect(clearData).not.toHaveBeenCalled();

  await sheet();
  await holdCookies()();
  await holdCookies()();
  expect(clearData).toHaveBeenCalledTimes(2);
});
