import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

// A browser and Jest run worklets on the one thread they have, where any function can be called. A phone crashes.

const { transformSync } = require('@babel/core');

const SRC = path.join(__dirname, '../src');
const FROM_LIBRARIES = /import [^;]* from 'react-native-(?:reanimated|worklets)'/g;
const MARKED = /(?:function|const) (\w+)(?:(?!\bfunction\b|\bconst\b)[^])*{\s*'worklet';/g;

const namesMarkedIn = (text: string) => [...text.matchAll(MARKED)].map(([, name]) => name);

/** Each worklet as the phone's UI thread gets it: a text, which begins by naming what it captures. */
function workletsOf(text: string) {
  const { code } = transformSync(text, {
    filename: __filename.replace(/\.ts$/, '.tsx'),
    configFile: false,
    presets: ['@babel/preset-typescript'],
    plugins: [['react-native-worklets/plugin', { disableSourceMaps: true }]],
  });
  return [...(code as string).matchAll(/^\s*code: "(.*)"/gm)].map(([, worklet]) => worklet);
}

function faultsOf(text: string, marked: string[]) {
  const callable = [...marked, ...(text.match(FROM_LIBRARIES)?.join().match(/\w+/g) ?? [])];
  return workletsOf(text).flatMap((worklet) => {
    const [, parameters = '', captured] = /\((.*?)\){.*?const{(.*?)}=this\.__closure/.exec(worklet) ?? [];
    return (captured?.split(',') ?? []).flatMap((name) => {
      if (name === 'METRICS') return 'METRICS has getters: take the value out first';
      if (new RegExp(`=${name}\\b`).test(parameters)) return `${name} isn't there yet for a default parameter`;
      // `name?.()` is compiled to `_name()`.
      const isCalled = new RegExp(`(?<![\\w$]|[^.]\\.)(${name}|_${name}\\d*)\\(`).test(worklet);
      return isCalled && !callable.includes(name) ? `${name} is no worklet: mark it, or use scheduleOnRN` : [];
    });
  });
}

test.each([
  ['useAnimatedStyle(() => ({ width: scale(8) }))', /^scale /],
  ['Gesture.Pan().onEnd(() => onDone?.())', /^onDone /],
  ['withTiming(1, {}, () => setIsOpen(false))', /^setIsOpen /],
  ['useDerivedValue(() => METRICS.WIDTH)', /^METRICS /],
  ["function half(of = SIZE) { 'worklet'; return of / 2; }", /^SIZE /],
])('%s is refused', (text, fault) => {
  const imports = "import { scale, onDone, setIsOpen, METRICS, SIZE } from './elsewhere';";
  expect(faultsOf(imports + text, [])).toEqual([expect.stringMatching(fault)]);
});

test('our worklets use only what the UI thread has', () => {
  const sources = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|\.web)\.tsx?$/.test(file))
    .map((file) => ({ file, text: readFileSync(path.join(SRC, file), 'utf8') }))
    .filter(({ text }) => /'worklet'|'react-native-(reanimated|worklets|gesture-handler)'/.test(text));
  const marked = sources.flatMap(({ text }) => namesMarkedIn(text));

  expect(sources.flatMap(({ file, text }) => faultsOf(text, marked).map((fault) => `${file}: ${fault}`))).toEqual([]);
});

// Expo's table names 0.10.1, which asks for every frame behind other applications too: `expo install --fix` takes it.
test('on Android, worklets draw no frames while the application is away', () => {
  const source = 'react-native-worklets/android/src/no-networking/com/swmansion/worklets/WorkletsModule.kt';
  expect(readFileSync(path.join(__dirname, '../node_modules', source), 'utf8')).toContain(
    'addLifecycleEventListener(this)',
  );
});
