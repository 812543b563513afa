import { fetch } from 'expo/fetch';
import { config } from '@/core/environment/config';
import { buildSettings } from '@/platform/settings/buildSettings';
import { device } from '@/platform/device/device';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';
import { isQuorvelUrl } from '../isQuorvelUrl';
import { getAction } from './getAction';
import { isAccountsLoginUrl } from './linkKinds';

config.envByName.preprod.qvl.url = 'https://www.site.com';
buildSettings.ACCOUNTS_URLS = 'https://accounts.site.com, https://accounts.staging.site.com';

const VERIFY = '/email-address/h/verify/t';
const encoded = encodeURIComponent;

let actions: object[];
beforeEach(async () => {
  const started = startStore();
  becomeMember(started.store);
  // The first screen opens once the launch notification has been looked for.
  await new Promise((resolve) => setTimeout(resolve));
  actions = started.actions;
  actions.length = 0;
  device.system = 'ios';
  jest.mocked(fetch).mockClear();
});
afterEach(() => initialDeeplinkUrl.clear());

test.each([
  'https://www.site.com',
  'https://www.site.fr/fr/?a=@evil.com',
  'HTTPS://WWW.Site.com:443/',
  'https://staff:secret@www.site.com/',
  'https://accounts.staging.site.fr/login',
])('%s is our own', (link) => expect(isQuorvelUrl(link)).toBe(true));

test('an address of our own without its "s" opens its screen, and is no more trusted for that', async () => {
  expect(isQuorvelUrl('http://www.site.com/fr/annonce/velo')).toBe(false);
  expect(await getAction('http://www.site.com/fr/annonce/velo')).toMatchObject({
    routeName: 'CLASSIFIED_DETAIL',
    internalResolvedUrl: 'https://www.site.com/fr/annonce/velo',
  });
});

describe.each([
  'https://www.site.com.evil.com',
  'https://evil-www.site.com',
  'https://wwwxsite.com',
  'https://www.site.org',
  'https://www.site.com.',
  'https://www.site.com:8443',
  'https://www.sіte.com',
  'https://www%2Esite.com',
  'https://www.site.com@evil.com',
  'https://www.site.com:443@evil.com',
  'https://www.site.com%2F@evil.com',
  'https://www.site.com\\@evil.com',
  'https://evil.com\\@www.site.com',
  'https://a@evil.com@www.site.com',
  'https://www.si\tte.com',
  'https://evil.com#@www.site.com',
  'https://evil.com/www.site.com',
  'https://accounts.site.com.evil.com',
  'http://127.0.0.1:2',
])('%j', (origin) => {
  const links = [VERIFY, '/fr/m/me/edit?fields=password', '/?forceWebsite=1', '/?disable_notification=1', '/login'];

  test('goes to the browser, also when it is the launch link or wrapped in one of our scheme', async () => {
    for (const link of links.map((path) => origin + path)) {
      expect([isQuorvelUrl(link), isAccountsLoginUrl(link)]).toEqual([false, false]);
      initialDeeplinkUrl.clear();
      initialDeeplinkUrl.setInitialUrl(link);
      const wrapped = ['url', 'target_url', 'af_dp'].map((key) => `qvl://page?${key}=${encoded(link)}`);
      for (const entry of [link, ...wrapped]) {
        expect([entry, (await getAction(entry))?.type]).toEqual([entry, 'BrowserAction/openUrl']);
      }
    }
    expect(actions).toEqual([]);
    const withHeaders = jest.mocked(fetch).mock.calls.filter(([, init]) => Object.keys(init!.headers!).length > 0);
    expect(withHeaders.filter(([url]) => !isQuorvelUrl(String(url)))).toEqual([]);
  });
});

test.each([
  'javascript://www.site.com/;alert(1)',
  'intent://www.site.com/fr/#Intent;scheme=https;end',
  'file:///data/data/app/files',
  'data:text/html,<script>1</script>',
  'ftp://www.site.com/fr/',
  'httpx://www.site.com/fr/',
  '//www.site.com/fr/',
  ' https://www.site.com/fr/',
  'evil://post/velo',
  'evil://x/qvl://google/e30=',
  'tel:0899',
])('%j opens nothing, bare or wrapped', async (link) => {
  const appLink = `qvl://x?al_applink_data=${encoded(JSON.stringify({ target_url: link }))}`;
  const wrapped = ['url', 'target_url', 'af_dp'].map((key) => `qvl://page?${key}=${encoded(link)}`);
  for (const entry of [link, appLink, ...wrapped]) expect([entry, await getAction(entry)]).toEqual([entry, undefined]);
  expect(fetch).not.toHaveBeenCalled();
});

test.each([
  'redirect=https://evil.com',
  'redirect=//evil.com',
  'redirect=/%5Cevil.com',
  'redirect=/%09/evil.com',
  'redirect=%252F%252Fevil.com',
  'redirect=/%252Fevil.com',
  `redirect=${'/?redirect='.repeat(6)}//evil.com`,
  'redirect=/fr/&redirect=//evil.com',
  `redirect=${encoded('/webview-redirect?redirect=//evil.com')}`,
])('our own address with "%s" is not shown as our own page', async (query) => {
  const link = `https://www.site.com/webview-redirect?${query}`;
  for (const entry of [link, `${link}&forceWebsite=1`, `qvl://page?tabTitle=Paiement&url=${encoded(link)}`]) {
    expect([entry, (await getAction(entry))?.type]).toEqual([entry, 'BrowserAction/openUrl']);
  }
  expect(fetch).not.toHaveBeenCalled();
});

test.each(['/fr/guide?off=100%', 'https://www.site.fr/fr/guide'])('a redirect to %s stays inside', async (page) => {
  const link = `https://www.site.com/webview-redirect?redirect=${encoded(page)}&forceWebsite=1`;
  expect(await getAction(link)).toMatchObject({ routeName: 'CUSTOM_WEBVIEW' });
});

test('a foreign host that leads to such an address, or to the sign-in page, is not shown either', async () => {
  const away = 'https://www.site.com/webview-redirect?redirect=//evil.com&forceWebsite=1';
  const leadTo = (location: string) =>
    jest.mocked(fetch).mockResolvedValueOnce({ status: 302, headers: new Headers({ location }) } as never);

  for (const location of [away, 'https://accounts.site.com/login']) {
    initialDeeplinkUrl.setInitialUrl('https://evil.com/');
    // The first answer is for the request that opens the web session.
    leadTo('/');
    leadTo(location);
    expect(await getAction('https://evil.com/')).toMatchObject({ type: 'BrowserAction/openUrl' });
  }
});

test.each(['qvl://infos', 'qvl://m/v/impersonate', 'qvl://x?af_dp=qvl://m/v/impersonate', 'qvl://constructor'])(
  '%s does nothing for an ordinary member of the public build',
  async (link) => {
    expect(await getAction(link)).toBeUndefined();
    expect(actions).toEqual([]);
  },
);

test('Android would give an address of our host straight back, so it opens in a tab', async () => {
  device.system = 'android';
  expect(await getAction('https://www.site.com:8443/fr/')).toMatchObject({
    type: 'BrowserAction/openAndroidCustomTab',
  });
  expect(await getAction('https://evil.com/fr/')).toMatchObject({ type: 'BrowserAction/openUrl' });
});
