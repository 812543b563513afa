/*
 * Checks which calls the bug report setup makes on the native side under different build settings.
 * Each test goes through startBuild, which resets the module registry, swaps in a native half that
 * records, writes the settings, and only then requires the setup, since that module does its work
 * as it loads. The tests then read the recorded calls by name.
 */
import type { BuildSettings } from '@/platform/settings/buildSettings';

const INTERNAL = { APP_FLAVOR: 'internal', SHAKEBUGS_API_CLIENT_SECRET: 'secret', LATEST_COMMIT_HASH: 'f00d' };

// The kit reads it as it loads.
Object.assign(globalThis, { XMLHttpRequest: class {} });

/** Starts a build with the real kit over a native half that notes what it is told. */
function startBuild(settings: BuildSettings, { isLinked = true } = {}) {
  // Without this, a second require would return the cached setup module, and its top-level code
  // would not run again.
  jest.resetModules();
  const calls: [name: string, ...values: any[]][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values]);
  // Reading any property gives a function that records its own name and arguments, so no method
  // has to be listed here.
  const native = new Proxy({}, { get: (_, name: string) => note(name) });

  const registry = require('react-native').TurboModuleRegistry;
  for (const method of ['get', 'getEnforcing']) {
    const real = registry[method];
    registry[method] = (name: string) => (name === 'Shake' && isLinked ? native : real(name));
  }
  Object.assign(require('@/platform/settings/buildSettings').buildSettings, settings);
  require('./bugReportSetup');

  const told = (name: string) => calls.filter(([called]) => called === name).map(([, ...values]) => values);
  // Takes the latest form sent, as a later call may send it again; it throws if none was sent.
  const form = (): any[] => told('setShakeForm').at(-1)![0].components;
  return { calls, told, form };
}

test('an internal build starts the tool once it is set up, and the reporter’s address keeps its form', () => {
  const { calls, told, form } = startBuild(INTERNAL);
  expect(calls.at(-1)).toEqual(['start', 'secret']);
  expect(told('setInvokeShakeOnShakeDeviceEvent')).toEqual([[true]]);
  expect(told('setMetadata')).toEqual([['commitHash', 'f00d']]);

  require('@/platform/bugReport/bugReport').bugReport.setReporter('camille@example.com');
  const [, kinds, email] = form();
  expect(form().map(({ type }) => type)).toEqual(['title', 'picker', 'email', 'attachments']);
  expect(kinds.items).toHaveLength(8);
  expect(kinds.items[6]).toMatchObject({ text: "Autre: Signalement d'erreur", tag: 'bug', icon: null });
  expect(email.initialValue).toBe('camille@example.com');
  expect(told('registerUser')).toEqual([['camille@example.com']]);
});

test.each([
  ['LATEST_COMMIT_HASH', 'setMetadata', 'start'],
  ['SHAKEBUGS_API_CLIENT_SECRET', 'start', 'setMetadata'],
])('a build without %s leaves out %s, but not %s', (setting, left, made) => {
  // For LATEST_COMMIT_HASH the counts are 0 setMetadata and 1 start; the other row swaps the two
  // names.
  const { told } = startBuild({ ...INTERNAL, [setting]: undefined });
  expect([told(left).length, told(made).length]).toEqual([0, 1]);
});

// Each row fails one condition alone: the first the flavour, the second the native link.
test.each([
  ['public', true],
  ['internal', false],
])('the %s build (native half linked: %s) never loads the kit', (APP_FLAVOR, isLinked) => {
  // The spy is the mock's factory itself, which outlives resetModules: a require of the kit would
  // call it.
  const load = jest.fn();
  jest.doMock('@shakebugs/react-native-shake', load);
  startBuild({ ...INTERNAL, APP_FLAVOR }, { isLinked });
  jest.dontMock('@shakebugs/react-native-shake');
  expect(load).not.toHaveBeenCalled();
});
