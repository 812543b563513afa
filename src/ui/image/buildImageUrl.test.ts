/*
 * Pins down the addresses that `buildImageUrl` makes: 360 is rounded up to 400 in steps of 100, a
 * fragment is dropped, an existing crop stays in front while the old output is replaced, and
 * addresses other than http or https give undefined.
 */
import { buildImageUrl } from './buildImageUrl';

test.each([
  ['https://p.test/a.jpg', 'https://p.test/a.jpg?twic=v1/resize-max=400/output=webp'],
  ['https://p.test/a.jpg?v=2#top', 'https://p.test/a.jpg?v=2&twic=v1/resize-max=400/output=webp'],
  ['https://p.test/a?twic=v1/crop=9x9/output=jpeg', 'https://p.test/a?twic=v1/crop=9x9/resize-max=400/output=webp'],
  ['/a.jpg', 'https://prefix.test/a.jpg?twic=v1/resize-max=400/output=webp'],
  ['file:///cache/a.jpg', undefined],
  ['blob:https://p.test/1', undefined],
  ['data:image/png;base64,AAAA', undefined],
])('the copy of %s', (uri, expected) => {
  expect(buildImageUrl(uri, { output: 'webp', step: 100, resizeMax: 360 }, 'https://prefix.test')).toBe(expected);
});
