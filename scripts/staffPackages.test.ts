import { execFileSync } from 'node:child_process';

const KIT = '@shakebugs/react-native-shake';

const printedBy = (APP_FLAVOR: string, ...args: string[]) =>
  JSON.parse(
    execFileSync(process.execPath, args, { env: { ...process.env, APP_FLAVOR, FORCE_COLOR: '0' }, encoding: 'utf8' }),
  );

test.each([
  ['internal', true],
  ['public', false],
])('the %s build links and bundles the bug-report kit: %s', (flavour, isHeld) => {
  const isLinked = (platform: string) => {
    const autolinking = ['node_modules/expo/bin/autolinking', 'react-native-config', '--json', '--platform', platform];
    return KIT in printedBy(flavour, ...autolinking).dependencies;
  };
  const isBundled = printedBy(
    flavour,
    '--print',
    `const { resolveRequest } = require('./metro.config').resolver;
     resolveRequest({ resolveRequest: () => ({ type: 'sourceFile' }) }, '${KIT}', 'android').type !== 'empty'`,
  );
  expect([isLinked('android'), isLinked('ios'), isBundled]).toEqual([isHeld, isHeld, isHeld]);
});
