import * as Sentry from '@sentry/react-native';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { buildSettings } from '@/platform/settings/buildSettings';
import { initSentry, tracesSampler } from './initSentry';

const DSN = 'http://key@127.0.0.1:1/1';

function build(isRelease: boolean, settings: typeof buildSettings) {
  Object.assign(globalThis, { __DEV__: !isRelease });
  Object.assign(buildSettings, settings);
}

afterEach(() => {
  build(false, { APP_FLAVOR: undefined, SENTRY_DSN: undefined });
  jest.clearAllMocks();
});

test.each([
  { isRelease: false, APP_FLAVOR: 'internal', value: true, rate: 0 },
  { isRelease: true, APP_FLAVOR: 'internal', value: false, rate: 1 },
  { isRelease: true, APP_FLAVOR: 'public', value: true, rate: 0.001 },
  { isRelease: true, APP_FLAVOR: 'public', value: undefined, rate: 0 },
])(
  'release $isRelease, $APP_FLAVOR, flag $value: keeps $rate of the traces',
  ({ isRelease, APP_FLAVOR, value, rate }) => {
    const override = FeatureFlagSlice.actions.setLocalFeatureFlag({
      featureId: NewFeaturesEnum.APP_SENTRY_TRACE_ENABLED,
      value,
    });
    FeatureFlagService.setStore({ getState: () => ({ featureFlags: FeatureFlagSlice.reducer(undefined, override) }) });
    build(isRelease, { APP_FLAVOR });
    expect(tracesSampler()).toBe(rate);
  },
);

test.each([
  [false, DSN],
  [true, ''],
])('release %s with the address "%s" starts nothing', (isRelease, SENTRY_DSN) => {
  build(isRelease, { SENTRY_DSN });
  initSentry();
  expect(Sentry.init).not.toHaveBeenCalled();
});

test('a release build traces navigation and the production platform, and no other host', () => {
  build(true, { SENTRY_DSN: DSN });
  initSentry();

  const [[options]] = jest.mocked(Sentry.init).mock.calls;
  const [[requests]] = jest.mocked(Sentry.reactNativeTracingIntegration).mock.calls;
  expect(options).toMatchObject({
    dsn: DSN,
    environment: 'production',
    integrations: [{ name: 'ReactNativeTracing' }, { name: 'ReactNavigation' }],
    tracesSampler,
  });

  const traced = (url: string) => [
    requests?.shouldCreateSpanForRequest?.(url),
    options.tracePropagationTargets?.some((target) => url.match(target)),
  ];
  expect(traced(`${buildSettings.PROD_QVL_URL}/api/v2/ads`)).toEqual([true, true]);
  expect(traced(`${buildSettings.STAGING_QVL_URL}/?from=${buildSettings.PROD_QVL_URL}`)).toEqual([false, false]);
});

test('a request leaves neither its breadcrumb nor its trace with its query', () => {
  build(true, { SENTRY_DSN: DSN });
  initSentry();
  const [[{ beforeBreadcrumb, beforeSendSpan }]] = jest.mocked(Sentry.init).mock.calls;
  const [url, query] = ['/token-exchange', '?init_code=secret'];
  const request = (address: string) => ({ category: 'xhr', data: { url: address, status_code: 200 } });
  expect(beforeBreadcrumb?.(request(url + query))).toEqual(request(url));

  const data = { url: url + query, 'http.url': `http://127.0.0.1${url}${query}`, 'http.query': query, type: 'xhr' };
  const span = { span_id: '1', trace_id: '1', start_timestamp: 0, description: `GET ${url}`, data };
  expect(beforeSendSpan?.(span)).toEqual({ ...span, data: { url, 'http.url': `http://127.0.0.1${url}`, type: 'xhr' } });
});
