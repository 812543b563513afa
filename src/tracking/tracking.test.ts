/*
 * Runs the functions of the `tracking` facade against spied sinks. A table gives each operation
 * the exact calls it should cause, and the same table shows that a throwing Firebase doesn't reach
 * the caller. The remaining tests cover what must be left out: unknown routes, empty names,
 * needless warnings and secrets.
 */
import { logger } from '@/core/logger';
import { errorReporting } from '@/platform/reporting/errorReporting';
import { firebaseAnalytics } from '@/platform/reporting/firebaseAnalytics';
import { tracking } from './tracking';

/**
 * These spies call through; only `warn` is replaced, to keep the output quiet.
 */
const logEvent = jest.spyOn(firebaseAnalytics, 'logEvent');
const logScreenView = jest.spyOn(firebaseAnalytics, 'logScreenView');
const setTag = jest.spyOn(errorReporting, 'setTag');
const warn = jest.spyOn(logger, 'warn').mockImplementation();
const info = jest.spyOn(logger, 'info');

// The tests compare whole call lists, so calls left by an earlier one would break them.
afterEach(() => jest.clearAllMocks());

/**
 * An operation without `tags` or `screens` is expected to make no such call: the test defaults
 * both to an empty list.
 */
const operations = [
  {
    name: 'trackScreen',
    run: () => tracking.trackScreen('LOGIN'),
    tags: [['last_screen', 'LOGIN']],
    screens: [[{ screen_class: 'LOGIN', screen_name: 'LOGIN' }]],
    event: ['Page_LOGIN'],
  },
  {
    name: 'trackContent',
    run: () => tracking.trackContent('Member: ada'),
    tags: [['tracking_content', 'Member: ada']],
    event: ['tracking_content', { name: 'Member: ada' }],
  },
  {
    name: 'trackUserInteraction',
    run: () => tracking.trackUserInteraction('SHARE'),
    tags: [['user_interaction', 'SHARE']],
    event: ['user_interaction', { name: 'SHARE', type: 'click' }],
  },
  {
    name: 'trackErrorLog',
    run: () => tracking.trackErrorLog('Broken', 'at render'),
    event: ['error_logs', { message: 'Broken', errorStack: 'at render' }],
  },
  {
    name: 'trackAPIFailure',
    run: () => tracking.trackAPIFailure('v2/ads', 500, 'Oops'),
    event: ['api_failures', { url: 'v2/ads', name: 'Oops', value: 500 }],
  },
];

test.each(operations)(
  '$name feeds its sinks, and outlives one that throws',
  ({ run, tags = [], screens = [], event }) => {
    run();
    expect(setTag.mock.calls).toEqual(tags);
    expect(logScreenView.mock.calls).toEqual(screens);
    // The outer list makes this the only event: a second one would fail.
    expect(logEvent.mock.calls).toEqual([event]);

    // Replaced for one call, so the second run meets the failure and later tests get the real
    // function back.
    logEvent.mockImplementationOnce(() => {
      throw new Error('Refused');
    });
    expect(run).not.toThrow();
  },
);

// `constructor` checks that inherited keys don't pass for routes. `warn` is absent from the list
// because the empty names do cause warnings.
test('an untracked route and an empty name reach no sink', () => {
  tracking.trackScreen('CLASSIFIED_DETAILS');
  tracking.trackScreen('constructor');
  tracking.trackContent('');
  tracking.trackUserInteraction('');
  expect([...setTag.mock.calls, ...logEvent.mock.calls, ...info.mock.calls]).toEqual([]);
});

// One URL is exempt by name, the other is missing altogether. Both still count in Firebase.
test.each(['v2/device_tokens', undefined])('a failure of %s is recorded without a warning', (url) => {
  tracking.trackAPIFailure(url, 400, 'Oops');
  expect(logEvent).toHaveBeenCalledTimes(1);
  expect(warn).not.toHaveBeenCalled();
});

test('codes, tokens and passwords of a failed call reach neither the log nor Firebase', () => {
  // Each secret tests another part of the rule: `init_code` contains the word, `appToken` differs
  // in case, and `password` sits one level down. `page` must stay readable.
  const params = { page: 2, init_code: 'hush', appToken: 'hush', member: { password: 'hush' } };
  // `flow` is masked because the whole name matches, while `aal` next to it keeps its value.
  tracking.trackAPIFailure('self-service/login?flow=hush&aal=aal2', 403, 'Oops', params);

  expect(warn).toHaveBeenCalledWith(
    'Api failure for url self-service/login?flow=***&aal=aal2 with params ' +
      '{"page":2,"init_code":"***","appToken":"***","member":{"password":"***"}} {"errorCode":403,"messageKey":"Oops"}',
  );
  // The info line and the event carry the URL, so its masked form is what must have reached them.
  expect(JSON.stringify([info.mock.calls, logEvent.mock.calls])).not.toContain('hush');
});
