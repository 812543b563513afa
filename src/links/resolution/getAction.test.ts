/*
 * Resolves whole links with `getAction` against a sandbox server, then compares the action that
 * comes out, the requests that the server saw and, in places, what the store received. The sandbox
 * answers under several host names, and the name decides how a link is treated: as our site, a
 * sign-in page, a link host, a mail tracker or a stranger. Each test starts with a new store and
 * no member, so one that needs a session calls `becomeMember` first.
 */
import { fetch } from 'expo/fetch';
import { logger } from '@/core/logger';
import { buildSettings } from '@/platform/settings/buildSettings';
import { holdCookies } from '@/platform/web/cookies';
import { cookieStore } from '@/platform/web/cookieStore';
import { device } from '@/platform/device/device';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { hostOf } from '@sandbox/kit/hostOf';
import { redirectChain } from '@sandbox/kit/redirectChain';
import { withSandbox } from '@sandbox/withSandbox';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { testSettings } from '@test/testSettings';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { getAction } from './getAction';

const sandbox = withSandbox();
const at = (name: string) => `http://${hostOf(sandbox.origin, name)}`;
const encoded = encodeURIComponent;
const ad = () => `${sandbox.origin}/fr/annonce/velo`;
const AD = { routeName: 'CLASSIFIED_DETAIL', params: { classified: { slug: 'velo' } } };
const inWebView = (routeName: string, page: string) => ({
  routeName,
  params: { webviewUrl: expect.stringContaining(`${page}?webview=true`) },
});

let started: ReturnType<typeof startStore>;
beforeEach(() => {
  Object.assign(buildSettings, sandbox.settings);
  device.system = 'ios';
  started = startStore({ sandbox });
  jest.spyOn(logger, 'warn').mockImplementation(() => {});
});
afterEach(() => {
  // The initial link outlives a test. Left in place, it would let a later test's foreign link be
  // followed as if the system had given it.
  initialDeeplinkUrl.clear();
  jest.useRealTimers();
});

describe('without a request', () => {
  // Several rows fix an order of precedence. The root path wins over `forceWebsite` and
  // `disable_notification`; an empty `forceWebsite` counts as absent; of two
  // `disable_notification` values the first is taken; `al_applink_data` wins over `target_url`. In
  // the last row the query's decoding turns "%25u00e9" into "%u00e9", and `unescape` then turns
  // that into "é".
  test.each<[string, object]>([
    ['SITE/?forceWebsite=1&disable_notification=7', { routeName: 'CLASSIFIEDS' }],
    ['SITE/fr/annonce/velo?forceWebsite=1', { routeName: 'CUSTOM_WEBVIEW' }],
    ['SITE/fr/annonce/velo?forceWebsite=', AD],
    ['SITE/fr/s?disable_notification=7&disable_notification=8', { params: { notificationIDToDisabled: '7' } }],
    ['SITE/fr/?authenticatedViaRecoveryFlow=1', { type: 'BrowserAction/openUrl' }],
    ['https://elsewhere.com/?next=https://link.com', { type: 'BrowserAction/openUrl' }],
    ['qvl:', { routeName: 'CLASSIFIEDS' }],
    ['qvl://posts', { routeName: 'CLASSIFIEDS' }],
    ['qvl://post/v%C3%A9lo?tabTitle=Un+v%C3%A9lo', { params: { classified: { slug: 'vélo', title: 'Un vélo' } } }],
    ['qvl://m/lucas?tabTitle=Lucas', { routeName: 'USER_PROFILE', params: { vanity: 'lucas', title: 'Lucas' } }],
    ['qvl://m/p/pro', { routeName: 'PRO_PROFILE_PUBLIC', params: { proProfileId: 'p' } }],
    ['qvl://m/me/pro', { routeName: 'PRO_PROFILE_EDITION' }],
    ['qvl://?url=SITE/guide&tabTitle=Guide', { routeName: 'CUSTOM_WEBVIEW', params: { title: 'Guide' } }],
    ['qvl://x?af_dp=qvl://post/velo', { ...AD, internalResolvedUrl: 'qvl://x?af_dp=qvl://post/velo' }],
    [
      'qvl://x?target_url=SITE/fr/&al_applink_data={"target_url":"SITE/fr/annonce/v%25u00e9lo"}',
      { params: { classified: { slug: 'vélo' } } },
    ],
  ])('%s', async (link, action) => {
    expect(await getAction(link.replaceAll('SITE', sandbox.origin))).toMatchObject(action);
    // These links must be understood from their text alone, so even one request is a failure.
    expect(await sandbox.requests()).toEqual([]);
  });

  test('the staff’s links work for the staff', async () => {
    becomeMember(started.store, { isAdmin: true });
    expect(await getAction('qvl://m/v/impersonate')).toMatchObject({ routeName: 'IMPERSONATE_USER' });
    await getAction('qvl://infos');
    // `infos` gives no action back, so its effect is looked for among the actions that the store
    // received.
    expect(started.actions.at(-1)).toEqual({ type: 'Deeplink/logPushToken' });
  });
});

describe('redirects', () => {
  test('credentials stay with the first host, and the session with its own request', async () => {
    becomeMember(started.store);
    const { origin } = sandbox;
    // A link of production, while the application runs against the sandbox.
    const link = redirectChain([testSettings.PROD_QVL_URL!, origin, at('outside')], ad());
    expect(await getAction(link)).toMatchObject({ ...AD, internalResolvedUrl: ad() });

    const seen = (await sandbox.requests()).map(({ path, headers }) => [
      `http://${headers.host}${path}`,
      !!headers.authorization,
      headers['x-session-token'],
    ]);
    // The columns are the address, whether `Authorization` was sent, and the session token. The
    // token goes only with the first request. The production link arrives at the sandbox's host
    // too, hence two equal rows. Once the chain has passed the outside host, `Authorization` stays
    // off, even though the last address is ours again.
    expect(seen).toEqual([
      [`${origin}/webview-redirect`, true, 'session-token'],
      [`${origin}/go`, true, undefined],
      [`${origin}/go`, true, undefined],
      [`${at('outside')}/go`, false, undefined],
      [ad(), false, undefined],
    ]);
  });

  test('a foreign link is followed only when the system gave it, or when it is on a link host', async () => {
    const link = redirectChain([at('outside')], ad());
    expect(await getAction(link)).toMatchObject({ type: 'BrowserAction/openUrl', payload: link });
    expect(await sandbox.requests()).toEqual([]);

    // From here the same link counts as given by the system, and is followed. The link host on the
    // last line needs no such permission.
    initialDeeplinkUrl.setInitialUrl(link);
    expect(await getAction(link)).toMatchObject(AD);
    expect(await getAction(redirectChain([at('link')], ad()))).toMatchObject(AD);
  });

  test('an own link that leads away runs no handler and opens in the browser', async () => {
    const away = `${at('outside')}/email-address/h/verify/t`;
    expect(await getAction(redirectChain([sandbox.origin], away))).toMatchObject({ payload: away });
    // The store must have received nothing: on a foreign host, a path like this one may not set
    // off any work.
    expect(started.actions).toEqual([]);
  });

  test('a redirect to another scheme is not followed', async () => {
    // The new address has no web origin, so `followRedirects` keeps the last one it knows, which
    // is the link itself.
    const link = redirectChain([at('link')], 'qvl://dev/reset');
    expect(await getAction(link)).toMatchObject({ type: 'BrowserAction/openUrl', payload: link });
  });

  test('a page without a screen is public for a visitor, and has the session for a member', async () => {
    const page = `${sandbox.origin}/guide`;
    // `/guide` has no action of its own, so both calls pass through the redirects, and the login
    // state at their end picks the web view.
    expect(await getAction(page)).toMatchObject(inWebView('CUSTOM_WEBVIEW', page));
    becomeMember(started.store);
    expect(await getAction(page)).toMatchObject(inWebView('AUTHENTICATED_CUSTOM_WEBVIEW', page));
  });

  test('the sign-in page gives way to the page behind it, unless that is the link itself', async () => {
    // Encoded twice, as the site does: reading the query removes one layer and `decodeAgain` the
    // other.
    const login = (page: string) => `${at('accounts')}/login?redirectAfterLogin=${encoded(encoded(page))}`;
    expect(await getAction(redirectChain([sandbox.origin], login(ad())))).toMatchObject(AD);

    const page = `${sandbox.origin}/fr/settings`;
    // The sign-in page points back to the very link being resolved. Following it would go round
    // for ever, so the link itself opens in the web view with a session, although nobody is logged
    // in here.
    jest.mocked(fetch).mockResolvedValueOnce({ status: 302, headers: new Headers({ location: login(page) }) } as never);
    expect(await getAction(page)).toMatchObject(inWebView('AUTHENTICATED_CUSTOM_WEBVIEW', page));
  });

  test('an endless chain ends after ten hops', async () => {
    initialDeeplinkUrl.setInitialUrl(`${at('outside')}/go/round/0`);
    // Rounds 0 to 9 are requested, which spends the ten hops. The tenth answer names round 10,
    // which is returned without being requested.
    expect(await getAction(`${at('outside')}/go/round/0`)).toMatchObject({ payload: `${at('outside')}/go/round/10` });
    expect(await sandbox.requests()).toHaveLength(10);
  });

  test('a silent host is given up after ten seconds', async () => {
    // The fake clock must be in place before `getAction` starts, or its time limit would run on
    // the real one.
    jest.useFakeTimers();
    // Settles only when the request is aborted, so nothing but the time limit can end the wait.
    const silence = (_: unknown, init: any) =>
      new Promise<never>((_, fail) => init.signal.addEventListener('abort', fail));
    jest.mocked(fetch).mockImplementationOnce(silence);
    const done = jest.fn();
    void getAction(`${at('link')}/a`).then(done);

    await jest.advanceTimersByTimeAsync(9900);
    expect(done).not.toHaveBeenCalled();
    // 9,900 and 100 make the full 10,000 milliseconds. The aborted request counts as no answer,
    // and the link opens as it was given.
    await jest.advanceTimersByTimeAsync(100);
    expect(done).toHaveBeenCalledWith(expect.objectContaining({ payload: `${at('link')}/a` }));
  });

  test('the cookies go after a resolution, but not under an open web view', async () => {
    const clear = jest.spyOn(cookieStore, 'clear');
    await getAction(`${sandbox.origin}/guide`);
    expect(clear).toHaveBeenCalledTimes(1);

    const closeWebView = holdCookies();
    await getAction(`${sandbox.origin}/guide`);
    expect(clear).toHaveBeenCalledTimes(1);
    // The clearing that was held back is made up for when the web view closes, which brings the
    // count to two.
    await closeWebView();
    expect(clear).toHaveBeenCalledTimes(2);
  });
});

test('a link of an e-mail gives its destination, also from a host without a certificate', async () => {
  const link = `${at('rx.mail')}/click?to=${encoded(ad())}`;
  // `replace` changes the first "http" only, so the tracker's address becomes "https" while the
  // destination inside it stays as it was.
  expect(await getAction(link.replace('http', 'https'))).toMatchObject(AD);

  // The host begins like the tracker's but ends differently, so it is treated as a foreign link
  // and not followed.
  const lookAlike = link.replace('rx.mail', 'rx.mail.localhost.evil');
  expect(await getAction(lookAlike)).toMatchObject({ payload: lookAlike });

  jest.spyOn(errorReporting, 'captureException');
  await sandbox.fault({ path: '/click', abort: true });
  // A tracker that doesn't answer gives no action and a report, unlike an ordinary redirect, which
  // falls back to the last known address.
  expect(await getAction(link)).toBeUndefined();
  expect(errorReporting.captureException).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'SendinBlueResolveError' }),
  );
});

test('a short link inside an advertiser’s data is followed', async () => {
  // The inner link is foreign and didn't come from the system, so without its own step for short
  // links it would just open in the browser.
  const data = JSON.stringify({ target_url: `${at('short')}/go?to=${ad()}` });
  expect(await getAction(`qvl://x?al_applink_data=${encoded(data)}`)).toMatchObject(AD);
});
