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
  ['domain'],
  ['features'],
  ['fixtures'],
  ['app'],
];

/** The folders of `domain`, from the ground up. Each imports only those before it. */
const NOUNS = [
  'location',
  'support',
  'promotions',
  'members',
  'reviews',
  'classified',
  'search',
  'classified-cards',
  'bookings',
  'payments',
  'tenancy',
  'pros',
  'messaging',
  'notifications',
  'network',
  'account',
  'classified-sections',
  'pro-ads',
];

/** Facilities of the phone, as opposed to libraries that only draw. */
const DEVICE_PACKAGES =
  /^(expo-(?!image$|linear-gradient$)|@sentry\/|@react-native-|@preeternal\/|react-native-maps$|(react-)?leaflet$|react-native-fbsdk)/;
/** These do nothing in a browser: `platform` has a stand-in for each. */
const DEAD_IN_A_BROWSER = /import\s*{[^}]*\b(Alert|BackHandler|Keyboard)\b[^}]*}\s*from 'react-native'/;
/** The type of a wrapped screen depends on the state's, which depends on the row that loads it: all types collapse. */
const WRAPPED_DEFAULT = /^export default (?!function )/m;
const IMPORTS = /(?:from |import |import\(|require\(|declare module )'([^']+)'/g;

const floorOf = (room: string) => FLOORS.findIndex((rooms) => rooms.includes(room));

function faultOf(file: string, imported: string) {
  const [room, folder] = file.split('/');
  if (/^@(sandbox|test)\//.test(imported)) return 'the sandbox and test tools stay out of the application';
  if (!/^(\.|@\/)/.test(imported)) {
    return room !== 'platform' && DEVICE_PACKAGES.test(imported) && 'only platform/ talks to the phone';
  }

  const target = imported.startsWith('@/') ? imported.slice(2) : path.posix.join(file, '..', imported);
  const [targetRoom, targetFolder] = target.split('/');
  if (floorOf(targetRoom) > floorOf(room)) return `${targetRoom}/ lies above ${room}/`;
  if (targetRoom !== room || targetFolder === folder) return false;
  if (room === 'features') return 'no feature imports another: what two need lies in domain/';
  return (
    room === 'domain' && NOUNS.indexOf(targetFolder) > NOUNS.indexOf(folder) && `${targetFolder} lies above ${folder}`
  );
}

/** What a file of `src` (its path from there on) imports against the plan of the house. */
export function breachesOf(file: string, text: string) {
  if (/\.test\.tsx?$/.test(file)) return [];
  if (file.endsWith('.sandbox.ts')) return ['all of the sandbox lies in sandbox/'];
  const [room, folder] = file.split('/');
  if (floorOf(room) < 0) return [`${room} is no room of the plan`];
  if (room === 'domain' && !NOUNS.includes(folder)) return [`${folder} is no folder of the plan`];

  const breaches = [...text.matchAll(IMPORTS)].flatMap(([, imported]) => {
    const fault = faultOf(file, imported);
    return fault ? [`${imported}: ${fault}`] : [];
  });
  const dead = room !== 'platform' && DEAD_IN_A_BROWSER.exec(text)?.[1];
  if (dead) breaches.push(`${dead}: take it from @/platform`);
  if (room === 'features' && WRAPPED_DEFAULT.test(text)) breaches.push('a screen is an `export default function`');
  return breaches;
}
