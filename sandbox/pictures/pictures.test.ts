import { inflateSync } from 'node:zlib';
import { testedSandbox } from '@sandbox/kit/testedSandbox';

const { sandbox, call } = testedSandbox();

const download = async (name: string) =>
  Buffer.from(await (await fetch(`${sandbox.origin}/pictures/${name}`)).arrayBuffer());

test.each([
  ['', 800, 600],
  ['?twic=v1/output=webp/resize-max=400', 400, 300],
  ['?twic=v1/resize-max=1200', 800, 600],
  ['?twic=v1/resize=1000/output=jpeg', 1000, 750],
  ['?twic=v1/cover=100x100', 100, 100],
  ['?twic=v1/resize=90000', 2000, 1500],
])('a picture asked with "%s" is a PNG of %d by %d', async (query, width, height) => {
  const png = await download(`ads/chair.png${query}`);
  expect([png.toString('latin1', 1, 4), png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual(['PNG', width, height]);
  expect(inflateSync(png.subarray(41, -16)).length).toBe((1 + 3 * width) * height);
});

test('a picture and its blurhash depend on the name alone', async () => {
  const blurhash = async (name: string) => (await call(`/pictures/${name}?twic=v1/output=blurhash`)).data;
  expect((await download('a.png')).equals(await download('a.png'))).toBe(true);
  expect((await download('a.png')).equals(await download('b.png'))).toBe(false);
  // The first digit announces two waves each way, which makes twelve digits.
  expect(await blurhash('a.png')).toMatch(/^A\S{11}$/);
  expect(await blurhash('a.png')).not.toBe(await blurhash('b.png'));
});
