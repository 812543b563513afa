import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const SRC = path.join(__dirname, '../src');
const TRANSITION = /import [^;]*\w+Transition\b[^;]* from 'react-native-reanimated'/;

// A browser and Jest move the view either way. A phone whose owner wants no motion would leave it where it was.
test('every layout transition passes through useLayoutTransition', () => {
  const files = readdirSync(SRC, { recursive: true, encoding: 'utf8' }).filter((file) => /\.tsx?$/.test(file));
  const strays = files.filter((file) => {
    const text = readFileSync(path.join(SRC, file), 'utf8');
    return TRANSITION.test(text) && !text.includes('useLayoutTransition');
  });
  expect(strays).toEqual([]);
});
