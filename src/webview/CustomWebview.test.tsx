import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Linking } from 'react-native';
import { DevConfigSlice } from '@/core/environment/DevConfigSlice';
import { goBackAction } from '@/core/goBackAction';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { onNewDeeplinkUrl } from '@/core/session/bootstrapActions';
import { getAction } from '@/links/resolution/getAction';
import { openUrl } from '@/links/outside/browserActions';
import { StackActions } from '@/navigation/actions';
import { device } from '@/platform/device/device';
import { systemLinks } from '@/platform/links/systemLinks';
import { webData } from '@/platform/web/webData';
import { analytics } from '@/tracking/analytics';
import { renderScreen } from '@test/renderScreen';
import { shownWebView } from '@test/shownWebView';
import { webViewCommands } from '@test/webView';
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

function tell(handler: string, event: object) {
  let answer: unknown;
  act(() => void (answer = shownWebView()[handler](event)));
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

test('a foreign first page gets no secret, no bridge and no position', async () => {
  await show(<CustomWebview initialUrl={`${OWN}@bank.example/`} injectedJavaScript="mine()" />);
  const { injectedJavaScript, basicAuthCredential, geolocationEnabled } = shownWebView();
  expect([injectedJavaScript, basicAuthCredential, geolocationEnabled]).toEqual(['mine()', undefined, false]);
  expect(Object.keys(shownWebView().source.headers)).toEqual(['app-version', 'X-Qvl-Unique-Device-Id']);
});

test('a redirect to another host starts afresh, and the credentials wait for the way back', async () => {
  await show(<CustomWebview initialUrl={FIRST} />);
  expect(shownWebView().source.headers).toHaveProperty('X-Session-Token', 'token');

  expect(mayLoad(`${BANK}/pay`)).toBe(false);
  expect([shownWebView().source, shownWebView().basicAuthCredential]).toEqual([{ uri: `${BANK}/pay` }, undefined]);
  expect(shownWebView().geolocationEnabled).toBe(false);
  expect([mayLoad(`${BANK}/pay`), mayLoad(`${OWN}/paid`)]).toEqual([true, true]);
  expect(shownWebView().basicAuthCredential).toEqual({ username: 'staff', password: 'pass:word' });
  expect(shownWebView().geolocationEnabled).toBe(true);
});

test('a page that has loaded leaves for another host by itself', async () => {
  await show(<CustomWebview initialUrl={FIRST} />);
  tell('onLoad', {});
  expect([mayLoad(`${BANK}/pay`), shownWebView().source.uri]).toEqual([true, FIRST]);
});

test('a server’s breakdown is a failure with a retry, while its other refusals are pages', async () => {
  await show(<CustomWebview initialUrl={FIRST} />);
  tell('onHttpError', { nativeEvent: { statusCode: 404 } });
  expect(screen.queryByRole('button', { name: 'Réessayer' })).toBeNull();

  tell('onHttpError', { nativeEvent: { statusCode: 502 } });
  fireEvent.press(screen.getByRole('button', { name: 'Réessayer' }));
  expect(webViewCommands.reload).toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Réessayer' })).toBeNull();
});

describe('an address that is no web page', () => {
  // The library's own gate stands before ours, and hands what it doesn't know to the system.
  const { createOnShouldStartLoadWithRequest, defaultOriginWhitelist } = jest.requireActual(
    'react-native-webview/lib/WebViewShared',
  );
  async function isLoaded(url: string, more?: object) {
    const { originWhitelist = defaultOriginWhitelist, onShouldStartLoadWithRequest } = shownWebView();
    const decide = jest.fn();
    const ask = createOnShouldStartLoadWithRequest(decide, originWhitelist, onShouldStartLoadWithRequest);
    await act(async () => ask({ nativeEvent: { url, ...more } }));
    return decide.mock.calls[0][0];
  }

  let opened: string[];
  beforeEach(() => {
    opened = [];
    jest.spyOn(logger, 'warn').mockImplementation(() => {});
    jest.spyOn(systemLinks, 'open').mockImplementation(async (url) => void opened.push(url));
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
    jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => void opened.push(url));
  });

  test('reaches the system only as a mail, a call or a text message', async () => {
    await show(<CustomWebview initialUrl={FIRST} />);
    for (const url of ['intent://x#Intent;end', 'wallet://send?to=me', 'file:///data', 'tel:01', 'mailto:a@b.fr']) {
      expect(await isLoaded(url)).toBe(false);
    }
    expect(opened).toEqual(['tel:01', 'mailto:a@b.fr']);
  });

  test('loads when the page made it itself, as card forms do for their frames', async () => {
    await show(<CustomWebview initialUrl={FIRST} onShouldStartLoadWithRequest={() => false} />);
    for (const url of ['about:srcdoc', `blob:${BANK}/1`, 'data:text/html,a']) expect(await isLoaded(url)).toBe(true);
    expect([opened, shownWebView().basicAuthCredential]).toEqual([[], expect.anything()]);
  });

  test('is obeyed as a link of ours from our own page only', async () => {
    const { actions } = await show(<CustomWebview initialUrl={FIRST} />);
    await isLoaded('qvl://frame', { isTopFrame: false });
    await isLoaded('qvl://own');
    tell('onNavigationStateChange', { url: BANK });
    await isLoaded('qvl://foreign');
    expect([opened, actions.filter(onNewDeeplinkUrl.match)]).toEqual([
      [],
      [onNewDeeplinkUrl({ initialUrl: 'qvl://own' })],
    ]);
  });

  test('is put to the caller first, who may keep it', async () => {
    const ask = jest.fn(({ url }) => url === 'tel:02');
    const { actions } = await show(<CustomWebview initialUrl={FIRST} onShouldStartLoadWithRequest={ask} />);
    for (const url of ['qvl://own', 'mailto:a@b.fr', 'tel:01', 'tel:02']) expect(await isLoaded(url)).toBe(false);
    expect([ask.mock.calls.length, opened, actions.filter(onNewDeeplinkUrl.match)]).toEqual([4, ['tel:02'], []]);
  });

  test('gets no further through a new window on Android', async () => {
    jest.replaceProperty(device, 'system', 'android');
    await show(<CustomWebview initialUrl={FIRST} />);
    for (const targetUrl of ['intent://x#Intent;end', BANK]) tell('onOpenWindow', { nativeEvent: { targetUrl } });
    expect(opened).toEqual([BANK]);
  });
});

test.each([
  { link: `qvl://page?tabTitle=Quorvel&url=${OWN}/go`, hasLoaded: false, isFollowed: false, stays: false },
  { link: `qvl://page?url=${OWN}/go`, hasLoaded: true, isFollowed: false, stays: true },
  { link: `${OWN}/go?forceWebsite=1`, hasLoaded: true, isFollowed: false, stays: true },
  { link: `qvl://page?url=${OWN}/ui/booking/1/payment`, hasLoaded: true, isFollowed: true, stays: true },
])('the page of $link follows a foreign address: $isFollowed', async ({ link, hasLoaded, isFollowed, stays }) => {
  jest.spyOn(systemLinks, 'open').mockResolvedValue();
  const { actions, dispatch } = await show(null);
  await dispatch((await getAction(link))!);
  if (hasLoaded) tell('onLoad', {});

  expect(mayLoad(`${BANK}/go`)).toBe(isFollowed);
  expect(actions.filter(openUrl.match)).toEqual(isFollowed ? [] : [openUrl(`${BANK}/go`)]);
  expect(!!screen.queryByTestId('web-view')).toBe(stays);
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

test('a logout clears what pages keep once the member’s own has closed', async () => {
  const { dispatch } = await show(<CustomWebview initialUrl={FIRST} />);
  const open: unknown[] = [];
  jest.spyOn(webData, 'clear').mockImplementation(async () => void open.push(screen.queryByTestId('web-view')));
  await dispatch(CurrentUserSlice.actions.logoutRequest({ logoutAPI: false }));
  expect(open).toEqual([null]);
});
