import type { Action } from '@reduxjs/toolkit';
import { fetch } from 'expo/fetch';
import { toBase64 } from '@/core/base64';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { clearSnapshotRequest } from '@/core/persistence/PersistentSlice';
import { onNewDeeplinkUrl, terminateApp } from '@/core/session/bootstrapActions';
import { markAppAsReadyAction } from '@/core/session/SessionStateSlice';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { isNavigationAction } from '@/navigation/actions';
import { browserTab } from '@/platform/links/browserTab';
import { buildSettings } from '@/platform/settings/buildSettings';
import { systemLinks } from '@/platform/links/systemLinks';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { testSettings } from '@test/testSettings';
import { DeeplinkSlice } from '../DeeplinkSlice';
import { initialDeeplinkUrl } from '../initialDeeplinkUrl';

jest.mock('@/tracking/trackQvlEvent');
jest.mock('@/platform/links/systemLinks');
jest.mock('@/platform/links/browserTab');

const SITE = testSettings.PROD_QVL_URL;
const AD = `${SITE}/fr/annonce/velo`;
const { logoutSuccess, setIsOnboarding, setHasDoneOnboarding } = CurrentUserSlice.actions;

const settled = () => jest.advanceTimersByTimeAsync(10);

function start(...first: Action[]) {
  const { store, actions } = startStore();
  first.forEach((action) => store.dispatch(action));

  async function dispatch(action: Action) {
    store.dispatch(action);
    await settled();
  }
  return {
    dispatch,
    open: (initialUrl: string) => dispatch(onNewDeeplinkUrl({ initialUrl })),
    async signIn() {
      becomeMember(store);
      await settled();
    },
    /** The screens opened since the last call. */
    screens: () =>
      actions
        .splice(0)
        .flatMap((action) => (isNavigationAction(action) && 'routeName' in action ? action.routeName : [])),
    sent: ({ type }: { type: string }) => actions.filter((action) => action.type === type),
  };
}
const running = () => start(markAppAsReadyAction());

/** The site gives its cookies, then keeps the next link waiting until what this returns is called. */
function slowSite() {
  let answer = (_: unknown) => {};
  jest
    .mocked(fetch)
    .mockResolvedValueOnce({ status: 200 } as never)
    .mockReturnValueOnce(new Promise<any>((resolve) => (answer = resolve)));
  return answer;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(buildSettings, { APP_FLAVOR: undefined, DEV_ENV: undefined });
});
afterEach(() => {
  initialDeeplinkUrl.clear();
  jest.clearAllTimers();
});

test.each([
  [AD, 'CLASSIFIED_DETAIL'],
  [`${SITE}/fr/m/me`, 'USER_PROFILE'],
  [`${SITE}/ui/professional/search?terms=a`, 'PRO_PROFILE_SEARCH'],
  [`${SITE}/ui/booking/b/payment`, 'BOOKING_INVITATION_WEBVIEW_SCREEN'],
])('a visitor’s %s opens after the sign-in, once', async (link, screen) => {
  const app = running();
  await app.open(link);
  expect(app.sent(ToastSlice.actions.pushError)).toMatchObject([{ payload: { duration: 5000 } }]);
  expect(app.screens()).toEqual([]);

  await app.signIn();
  expect(app.screens()).toEqual([screen]);
  await app.signIn();
  expect(app.screens()).toEqual(['CLASSIFIEDS']);
});

test('a visitor’s link to a trade sends its request only after the sign-in', async () => {
  const app = running();
  await app.open(`${SITE}/ui/professional/search/j/plombier`);
  expect(app.sent({ type: 'ProParams/getJobParamsRequest' })).toHaveLength(0);
  await app.signIn();
  expect(app.sent({ type: 'ProParams/getJobParamsRequest' })).toHaveLength(1);
});

test('a public page opens for a visitor, and leaves the link that waits; a push’s link is not kept', async () => {
  const app = running();
  await app.dispatch(DeeplinkSlice.actions.tryHandleDeepLink({ initialUrl: `${SITE}/ui/messages` }));
  await app.open(AD);
  await app.open(`${SITE}/fr/m/become-verified-member`);
  await app.signIn();
  expect(app.screens()).toEqual(['CUSTOM_WEBVIEW', 'CLASSIFIED_DETAIL']);
});

test('a member’s launch link to a public page opens it over the home screen', async () => {
  initialDeeplinkUrl.setInitialUrl(`${AD}?forceWebsite=1`);
  const app = start();
  await app.signIn();
  expect(app.screens()).toEqual(['CLASSIFIEDS', 'CUSTOM_WEBVIEW']);
});

test('of two links that wait for the sign-in, the last one opens', async () => {
  const app = running();
  await app.open(`${SITE}/fr/m/lucas`);
  await app.open(AD);
  await app.signIn();
  expect(app.screens()).toEqual(['CLASSIFIED_DETAIL']);
});

test('a link that comes during start-up waits for its end', async () => {
  const app = start();
  await app.open(AD);
  await app.signIn();
  await app.dispatch(markAppAsReadyAction());
  expect(app.sent(ToastSlice.actions.pushError)).toEqual([]);
  expect(app.screens()).toEqual(['CLASSIFIEDS', 'CLASSIFIED_DETAIL']);
});

test('a push that opens the application again waits for its screens', async () => {
  const app = running();
  await app.dispatch(terminateApp());
  await app.dispatch(DeeplinkSlice.actions.tryHandleDeepLink({ initialUrl: AD }));
  await app.signIn();
  await app.dispatch(markAppAsReadyAction());
  expect(app.screens()).toEqual(['CLASSIFIEDS', 'CLASSIFIED_DETAIL']);
});

test('during the onboarding only an e-mail verification is carried out, and the rest waits', async () => {
  const app = start(markAppAsReadyAction(), setIsOnboarding());
  await app.open(`${SITE}/email-address/h/verify/t`);
  await app.open(`qvl://x/email-address/h/verify/t?url=${SITE}/guide`);
  await app.open(AD);
  expect(app.sent(CurrentUserSlice.actions.requestEmailVerification)).toHaveLength(1);
  expect(app.screens()).toEqual([]);

  await app.dispatch(setHasDoneOnboarding());
  await app.signIn();
  expect(app.screens()).toEqual(['CLASSIFIED_DETAIL']);
});

test('two links at once each get their own outcome', async () => {
  const app = running();
  await app.signIn();
  const answer = slowSite();

  await app.open(`${SITE}/guide?utm_source=slow`);
  await app.open('qvl://nothing');
  await app.open(`${AD}?utm_source=quick&gclid=1&gclid=2`);
  answer({ status: 200 });
  await settled();

  expect(jest.mocked(trackQvlEvent).mock.calls).toMatchObject([
    ['external link clicked', { utm_source: 'quick', gclid: '1,2', utm_term: '' }],
    ['external link clicked', { utm_source: 'slow' }],
  ]);
});

test.each([AD, `${SITE}/email-address/h/verify/t`])(
  'a link on its way to %s at a logout does nothing for the next member',
  async (location) => {
    const app = running();
    await app.signIn();
    const answer = slowSite();
    await app.open(`${SITE}/guide`);
    await app.dispatch(logoutSuccess());
    app.screens();

    await app.signIn();
    answer({ status: 302, headers: new Headers({ location }) });
    await settled();
    expect(app.sent(CurrentUserSlice.actions.requestEmailVerification)).toEqual([]);
    expect(app.screens()).toEqual(['CLASSIFIEDS']);
  },
);

test.each([
  [{}, 0],
  [{ DEV_ENV: 'false' }, 0],
  [{ DEV_ENV: 'true' }, 1],
  [{ APP_FLAVOR: 'internal' }, 1],
])('with %j the reset link empties the snapshot %i times, and not again at the sign-in', async (settings, times) => {
  Object.assign(buildSettings, settings);
  const app = running();
  await app.open('qvl://dev/reset');
  await app.signIn();
  expect(app.sent(clearSnapshotRequest)).toHaveLength(times);
});

test('a provider’s sign-in goes on in its tab, and Google’s token ends it: once, and soon', async () => {
  const app = running();
  const link = `qvl://google/${toBase64('{"oauthToken":"token"}')}`;
  await app.open(link);
  expect(app.sent({ type: 'GoogleConnect/request' })).toEqual([]);
  await app.dispatch(CurrentUserSlice.actions.setContactSyncTimestamps('gmail'));
  await app.open(`${SITE}/mobile-app-callback/google?code=1`);
  expect(browserTab.open).toHaveBeenCalledWith(`${SITE}/mobile-app-callback/google?code=1`, expect.anything());

  await app.open(link);
  await app.open(link);
  expect(app.sent({ type: 'GoogleConnect/request' })).toMatchObject([{ payload: 'token' }]);
  expect(app.screens()).toEqual([]);
});

test('a foreign link is handed to the system once', async () => {
  const app = running();
  await app.open('https://elsewhere.com/mobile-app-callback/google');
  await app.signIn();
  expect(jest.mocked(systemLinks.open).mock.calls).toEqual([['https://elsewhere.com/mobile-app-callback/google']]);
});

test.each(['qvl://x?al_applink_data={', 'qvl://google/c2VjcmV0'])(
  'the broken %s is logged, and not handed back',
  async (link) => {
    const error = jest.spyOn(logger, 'error').mockImplementation(() => {});
    const app = running();
    await app.open(link);
    expect(app.sent(DeeplinkSlice.actions.deeplinkNoNavigation)).toHaveLength(1);
    expect(error.mock.calls).toEqual([
      [expect.stringMatching(/^Error: uri: qvl:(?!.*c2VjcmV0).* cannot be handled\. /)],
    ]);
    expect([initialDeeplinkUrl.getInitialUrl(), jest.mocked(systemLinks.open).mock.calls]).toEqual([undefined, []]);
  },
);
