import path from 'node:path';

/** From the ground up. A room imports from its own floor and from those below. */
const FLOORS = [
  ['platform'],
  ['core'],
  ['theme'],
  ['i18n'],
  ['flags', 'tracking'],
  ['services'],
  ['ui'],
  ['forms'],
  ['navigation'],
  ['links'],
  ['webview'],
  ['features', 'fixtures'],
  ['app'],
];

/** Facilities of the phone, as opposed to libraries that only draw. */
const DEVICE_PACKAGES = /^(expo-(?!image$|linear-gradient$)|@sentry\/|@react-native-|@preeternal\/|react-native-fbsdk)/;
/** These do nothing in a browser: `platform` has a stand-in for each. */
const DEAD_IN_A_BROWSER = /import\s*{[^}]*\b(Alert|BackHandler|Keyboard)\b[^}]*}\s*from 'react-native'/;
/** The type of a wrapped screen depends on the state's, which depends on the row that loads it: all types collapse. */
const WRAPPED_DEFAULT = /^export default (?!function )/m;
const IMPORTS = /(?:from |import |import\(|require\(|declare module )'([^']+)'/g;

const floorOf = (room: string) => FLOORS.findIndex((rooms) => rooms.includes(room));

function faultOf(file: string, imported: string) {
  const [room, feature] = file.split('/');
  if (/^@(sandbox|test)\//.test(imported)) return 'the sandbox and test tools stay out of the application';
  if (!/^(\.|@\/)/.test(imported)) {
    return room !== 'platform' && DEVICE_PACKAGES.test(imported) && 'only platform/ talks to the phone';
  }

  const target = imported.startsWith('@/') ? imported.slice(2) : path.posix.join(file, '..', imported);
  const [targetRoom, targetFeature, part] = target.split('/');
  if (floorOf(targetRoom) > floorOf(room)) return `${targetRoom}/ lies above ${room}/`;
  const isOthersFeature = targetRoom === 'features' && room !== 'app' && targetFeature !== feature;
  return (
    isOthersFeature &&
    !['model', 'store', 'tasks', 'components'].includes(part) &&
    'a feature shares its model, store, tasks and components only'
  );
}

/** What a file of `src` (its path from there on) imports against the plan of the house. */
export function breachesOf(file: string, text: string) {
  if (/\.(test|sandbox|gallery)\.tsx?$/.test(file)) return [];
  const [room] = file.split('/');
  if (floorOf(room) < 0) return [`${room} is no room of the plan`];

  const breaches = [...text.matchAll(IMPORTS)].flatMap(([, imported]) => {
    const fault = faultOf(file, imported);
    return fault ? [`${imported}: ${fault}`] : [];
  });
  const dead = room !== 'platform' && DEAD_IN_A_BROWSER.exec(text)?.[1];
  if (dead) breaches.push(`${dead}: take it from @/platform/${dead}`);
  if (room === 'features' && WRAPPED_DEFAULT.test(text)) breaches.push('a screen is an `export default function`');
  return breaches;
}
