import { act, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { goBackAction } from '@/core/goBackAction';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { StackActions } from '@/navigation/actions';
import { analytics } from '@/tracking/analytics';
import { renderScreen } from '@test/renderScreen';
import { CustomWebview } from './CustomWebview';
import { WebPageScreen } from './WebPageScreen';

const OWN = 'http://127.0.0.3:1';
const BANK = 'https://bank.example';
const FIRST = `${OWN}/webview-redirect?redirect=${encodeURIComponent('/fr/m/camille?webview=true')}`;

const show = (page: ReactNode) =>
  renderScreen('LEGAL_NOTICE', {
    rows: { screens: { LEGAL_NOTICE: async () => ({ default: () => page }) } },
    given: [
      DevConfigSlice.actions.setPlatform({ envName: 'staging', logout: false }),
      CurrentUserSlice.actions.setSessionToken({ sessionToken: 'token' }),
    ],
  });

const webView = () => screen.getByTestId('web-view', { includeHiddenElements: true }).props;

function tell(handler: string, event: object) {
  let answer: unknown;
  act(() => void (answer = webView()[handler](event)));
  return answer;
}
const mayLoad = (url: string, more?: object) => tell('onShouldStartLoadWithRequest', { url, ...more });

afterEach(() => jest.restoreAllMocks());

test.each([
  ['the first page', true, `${OWN}/fr/m/camille?other=1`, { isTopFrame: true }],
  ['the redirect route', true, `${OWN}/webview-redirect?redirect=%2F%25`, { isTopFrame: true }],
  ['a frame', true, `${BANK}/card`, { isTopFrame: false }],
  ['another page', false, `${OWN}/fr/m/antoine`, { isTopFrame: true }],
  ['another page, as Android tells it', false, `${OWN}/fr/m/antoine`, {}],
])('with a caller that refuses all, %s loads: %s', async (_, isAllowed, url, more) => {
  await show(<CustomWebview initialUrl={FIRST} onShouldStartLoadWithRequest={() => false} />);
  expect(mayLoad(url, more)).toBe(isAllowed);
});

test('a foreign first page gets no secret and no bridge', async () => {
  await show(<CustomWebview initialUrl={`${OWN}@bank.example/`} injectedJavaScript="mine()" />);
  expect([webView().injectedJavaScript, webView().basicAuthCredential]).toEqual(['mine()', undefined]);
  expect(Object.keys(webView().source.headers)).toEqual(['app-version', 'X-Qvl-Unique-Device-Id']);
});

test('a redirect to another host starts afresh, and the credentials wait for the way back', async () => {
  await show(<CustomWebview initialUrl={FIRST} />);
  expect(webView().source.headers).toHaveProperty('X-Session-Token', 'token');

  expect(mayLoad(`${BANK}/pay`)).toBe(false);
  expect([webView().source, webView().basicAuthCredential]).toEqual([{ uri: `${BANK}/pay` }, undefined]);
  expect([mayLoad(`${BANK}/pay`), mayLoad(`${OWN}/paid`)]).toEqual([true, true]);
  expect(webView().basicAuthCredential).toEqual({ username: 'staff', password: 'pass:word' });
});

test('a page that has loaded leaves for another host by itself', async () => {
  await show(<CustomWebview initialUrl={FIRST} />);
  tell('onLoad', {});
  expect([mayLoad(`${BANK}/pay`), webView().source.uri]).toEqual([true, FIRST]);
});

test('a lost web session is recorded once', async () => {
  await show(<CustomWebview initialUrl={FIRST} />);
  const record = jest.spyOn(analytics, 'recordEvent');
  mayLoad(`${OWN}/login`);
  expect(record).not.toHaveBeenCalled();
  for (const path of ['/fr/connexion', '/uk/login']) mayLoad(OWN + path);
  expect(record).toHaveBeenCalledTimes(1);
});

test('a flow that ends under another screen acts once its own is back', async () => {
  const end = jest.fn();
  const { dispatch } = await show(<WebPageScreen url={FIRST} ends={[{ on: () => true, act: end }]} />);
  await dispatch(StackActions.push({ routeName: 'HELP' }));
  for (const url of [FIRST, `${OWN}/paid`, `${OWN}/later`]) tell('onNavigationStateChange', { url });
  expect(end).not.toHaveBeenCalled();

  await dispatch(goBackAction());
  expect(end.mock.calls).toEqual([[`${OWN}/paid`]]);
});
