import { clearCookies, clearCookiesAnyway, holdCookies } from './cookies';
import { cookieStore } from './cookieStore';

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
