import { execFileSync } from 'node:child_process';

const printedBy = (APP_FLAVOR: string, ...args: string[]) =>
  JSON.parse(
    execFileSync(process.execPath, args, { env: { ...process.env, APP_FLAVOR, FORCE_COLOR: '0' }, encoding: 'utf8' }),
  );

test.each([
  ['internal', 'bug-report', '@shakebugs/react-native-shake', ['android', 'ios']],
  ['public', 'bug-report', '@shakebugs/react-native-shake', []],
  // On Android it would take the pushes from expo-notifications.
  ['public', 'Firebase messaging', '@react-native-firebase/messaging', ['ios']],
])('the %s build links and bundles the %s kit (%s) for %j alone', (flavour, _, kit, platforms) => {
  const isLinked = (platform: string) => {
    const autolinking = ['node_modules/expo/bin/autolinking', 'react-native-config', '--json', '--platform', platform];
    return kit in printedBy(flavour, ...autolinking).dependencies;
  };
  const isBundled = printedBy(
    flavour,
    '--print',
    `const { resolveRequest } = require('./metro.config').resolver;
     const isBundled = (platform) =>
       resolveRequest({ resolveRequest: () => ({ type: 'sourceFile' }) }, '${kit}', platform).type !== 'empty';
     JSON.stringify(['android', 'ios'].filter(isBundled))`,
  );
  expect([['android', 'ios'].filter(isLinked), isBundled]).toEqual([platforms, platforms]);
});

test('Android starts with our own limits on requests', () => {
  const autolinking = ['node_modules/expo/bin/autolinking', 'resolve', '--json', '--platform', 'android'];
  expect(JSON.stringify(printedBy('public', ...autolinking))).toContain('com.quorvel.requests.RequestsPackage');
});
