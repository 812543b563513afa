const settings = {
  dsn: 'http://key@127.0.0.1:1/1',
  environment: 'production',
  tracePropagationTargets: [],
  shouldCreateSpanForRequest: () => false,
  tracesSampler: () => 0,
};

test('a browser drops reports until it is started, then hands over those made while the kit loads', async () => {
  const Sentry = require('@sentry/react-native');
  const { errorReporting }: typeof import('./errorReporting') = require('./errorReporting.web');

  errorReporting.captureMessage('before the start');
  errorReporting.start(settings);
  errorReporting.captureMessage('meanwhile');
  expect(Sentry.init).not.toHaveBeenCalled();

  await new Promise((resolve) => setTimeout(resolve));
  errorReporting.captureMessage('afterwards');
  expect(Sentry.captureMessage.mock.calls).toEqual([['meanwhile'], ['afterwards']]);
  expect(Sentry.init.mock.invocationCallOrder[0]).toBeLessThan(Sentry.captureMessage.mock.invocationCallOrder[0]);
});
