/*
 * Drives the ways out of the application against mocked Expo modules, so what counts is which
 * native call is made, with which address, and what the caller gets back. The direct functions are
 * awaited, while the browser actions go through a started store and are judged by the calls they
 * leave behind. Before each test the mocks are set to a system that opens what it is given and has
 * no view to close; a test then overrides just the answer it is about.
 */
import { canOpenURL, openURL } from 'expo-linking';
import { dismissBrowser, openBrowserAsync } from 'expo-web-browser';
import { logger } from '@/core/logger';
import { changeLanguage } from '@/i18n/changeLanguage';
import { device } from '@/platform/device/device';
import { startStore } from '@test/startStore';
import { openAndroidCustomTab, openUrl } from './browserActions';
import { urlOpener } from './urlOpener';

jest.mock('expo-linking', () => ({ canOpenURL: jest.fn(), openURL: jest.fn() }));
jest.mock('expo-web-browser', () => ({
  openBrowserAsync: jest.fn(),
  dismissBrowser: jest.fn(),
  getCustomTabsSupportingBrowsersAsync: async () => ({ preferredBrowserPackage: 'org.browser' }),
}));

const { checkAndOpenURL, openCustomTab } = urlOpener;
const [canOpen, open, openTab, dismissTab] = [canOpenURL, openURL, openBrowserAsync, dismissBrowser] as jest.Mock[];
const PAGE = 'https://example.com/charte';
/**
 * The replaced property is put back by `restoreAllMocks` after each test, so a chosen system
 * doesn't leak into the next one.
 */
const on = (system: 'ios' | 'android') => jest.replaceProperty(device, 'system', system);

let warned: jest.SpyInstance;
beforeEach(async () => {
  jest.useFakeTimers();
  canOpen.mockReset().mockResolvedValue(true);
  open.mockReset().mockResolvedValue(true);
  openTab.mockReset().mockResolvedValue({ type: 'opened' });
  // Rejecting is the default so that the iOS cases also prove that a failed dismissal doesn't stop
  // the opening.
  dismissTab.mockReset().mockRejectedValue(new Error('None is open'));
  warned = jest.spyOn(logger, 'warn').mockImplementation();
  await changeLanguage('en_GB');
});
afterEach(() => jest.restoreAllMocks());

// The last column counts calls of `openURL`: a check that fails or says no stops before it (0),
// while a refusal comes from the call itself (1).
test.each([
  ['a check that fails', () => canOpen.mockRejectedValue(new Error('boom')), 'We were unable to open the page', 0],
  ['an address that nothing claims', () => canOpen.mockResolvedValue(false), `URL not supported: ${PAGE}`, 0],
  ['a refusal of the system', () => open.mockRejectedValue(new Error('No activity')), 'No activity', 1],
])('%s reaches the caller', async (_, arrange, message, attempts) => {
  arrange();
  await expect(checkAndOpenURL(PAGE)).rejects.toThrow(message);
  expect(open).toHaveBeenCalledTimes(attempts);
});

test.each(['HTTP://example.com', PAGE, 'mailto:a@example.com', 'tel:+33600000000', 'sms:0600000000'])(
  '%s goes to the system',
  async (url) => {
    await checkAndOpenURL(url);
    startStore().store.dispatch(openUrl(url));
    // One call comes from the direct function and one from the action. Both must pass the address
    // on unchanged, upper-case scheme included.
    expect(open.mock.calls).toEqual([[url], [url]]);
  },
);

// Near misses of the scheme test: "https:" stands at the end instead of the start, "telnet:"
// begins like "tel:", and "//a.test" has no scheme at all.
test.each(['intent://pay#Intent;end', 'file:///etc/hosts', 'javascript:alert(1)//https:', 'telnet:host', '//a.test'])(
  '%s is opened in no way, unless the application built it',
  async (url) => {
    const { store } = startStore();
    store.dispatch(openUrl(url));
    store.dispatch(openAndroidCustomTab(url));
    await expect(checkAndOpenURL(url)).rejects.toThrow('URL not supported');
    await expect(openCustomTab(url)).rejects.toThrow('URL not supported');
    expect([...open.mock.calls, ...openTab.mock.calls]).toEqual([]);

    // `isOwn` skips only the scheme test. The system is still asked whether it can open the
    // address, and says yes here by default.
    await checkAndOpenURL(url, { isOwn: true });
    expect(open).toHaveBeenCalledWith(url);
  },
);

test('on iOS a view that shows is closed first, and the opening ends while the new one stays', async () => {
  on('ios');
  let endDismissal = () => {};
  dismissTab.mockReturnValue(new Promise<void>((end) => (endDismissal = end)));
  // This promise never settles, so `await opening` below can end only if the opening doesn't wait
  // for the tab to be closed.
  openTab.mockReturnValue(new Promise(() => {}));
  const opening = openCustomTab(PAGE);
  await jest.advanceTimersByTimeAsync(1000);
  expect(openTab).not.toHaveBeenCalled();

  endDismissal();
  await jest.advanceTimersByTimeAsync(1000);
  await opening;
  expect(openTab).toHaveBeenCalledWith(PAGE, expect.objectContaining({ readerMode: true }));
  expect(open).not.toHaveBeenCalled();
});

// The last column lists the calls that `openURL` must get. "locked" arrives as a resolved result,
// not as an error, yet it has to count as a failure and send the page to the system.
test.each([
  ['android', 'shows', () => {}, []],
  ['ios', 'shows, with none to close before', () => {}, []],
  ['android', 'fails', () => openTab.mockRejectedValue(new Error('No browser')), [[PAGE]]],
  ['ios', 'is locked', () => openTab.mockResolvedValue({ type: 'locked' }), [[PAGE]]],
] as const)('on %s, the system steps in only without a tab: one that %s', async (system, _, arrange, bySystem) => {
  on(system);
  arrange();
  await openCustomTab(PAGE);
  expect([openTab.mock.calls.length, open.mock.calls]).toEqual([1, bySystem]);
});

test('on Android the tab names its browser: the system would hand our own pages back to us', async () => {
  on('android');
  await openCustomTab(PAGE);
  expect(openTab).toHaveBeenCalledWith(PAGE, expect.objectContaining({ browserPackage: 'org.browser' }));
});

test.each([
  [openUrl.type, open],
  [openAndroidCustomTab.type, openTab],
])('a refused %s is logged without its address, and the next one opens', async (type, operation) => {
  const { store } = startStore();
  operation.mockRejectedValueOnce(new Error(`Could not open ${PAGE}?token=secret`));
  store.dispatch({ type, payload: `${PAGE}?token=secret` });
  await jest.advanceTimersByTimeAsync(0);
  expect(warned.mock.calls).toEqual([['The system refused to open an address']]);

  // The failure was set for one call only. This second dispatch shows that the error didn't end
  // the task that listens for the action.
  store.dispatch({ type, payload: PAGE });
  await jest.advanceTimersByTimeAsync(0);
  expect(operation.mock.lastCall[0]).toBe(PAGE);
});
