/*
 * Fetches pictures from the sandbox over HTTP and lets sharp read the bytes, so format and size
 * are those of the real image. Uploads pass through the same steps as drawn pictures, by way of
 * the path that `upload` returns and `download` then asks for. The last test calls `drawPicture`
 * directly, since it compares the drawings themselves.
 */
import { decode } from 'blurhash';
import sharp from 'sharp';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { drawPicture } from './drawPicture';

const { sandbox, call } = testedSandbox();

async function download(path: string) {
  const answer = await fetch(sandbox.origin + path);
  const { format, width, height } = await sharp(Buffer.from(await answer.arrayBuffer())).metadata();
  // The header must name the format that the bytes really have, so a conversion can't change one
  // without the other.
  expect(answer.headers.get('content-type')).toBe(`image/${format}`);
  return [format, width, height];
}

async function upload(content: Buffer, type: string) {
  const body = new FormData();
  body.append('UPLOADCARE_PUB_KEY', 'sandbox');
  body.append('file', new File([new Uint8Array(content)], 'image', { type }));
  const { file } = await (await fetch(`${sandbox.origin}/uploads/base/`, { method: 'POST', body })).json();
  return `/uploads/files/${file}/image`;
}

// The drawing is 1600 by 1200. `resize-max=400` scales it by 0.25 to 400 by 300, while a maximum
// of 2000 leaves it alone; `resize=2000` does enlarge it. 90000 is cut to the longest side
// allowed, 2400, which makes the height 1800.
test.each([
  ['/pictures/ads/chair.png', 'png', 1600, 1200],
  ['/pictures/ads/chair.png?twic=v1/output=webp/resize-max=400', 'webp', 400, 300],
  ['/pictures/ads/chair.png?twic=v1/resize-max=2000', 'png', 1600, 1200],
  ['/pictures/ads/chair.png?twic=v1/resize=2000/output=jpeg', 'jpeg', 2000, 1500],
  ['/pictures/ads/chair.png?twic=v1/cover=100x100', 'png', 100, 100],
  ['/pictures/ads/chair.jpg?twic=v1/resize=90000', 'jpeg', 2400, 1800],
  ['/pictures/members/camille-durand.png?twic=v1/resize-max=100', 'png', 100, 100],
  ['/images/adCreation/picturesTips/rlx/step3-2.jpg?twic=v1/resize-max=200', 'jpeg', 200, 150],
])('%s is a %s of %d by %d', async (path, ...expected) => {
  expect(await download(path)).toEqual(expected);
});

test('an upload is turned upright, resized and blurred like any picture; another file stays as it came', async () => {
  const onItsSide = sharp({ create: { width: 600, height: 300, channels: 3, background: '#c80000' } });
  const path = await upload(await onItsSide.withMetadata({ orientation: 6 }).jpeg().toBuffer(), 'image/jpeg');
  expect(await download(`${path}?twic=v1/resize-max=100/output=webp`)).toEqual(['webp', 100, 200]);
  // Decoded to 3 by 3 pixels of four bytes each, the middle pixel is the fifth and starts at byte
  // 16. The hash loses precision, so red is only held to a range.
  const [red, green] = decode((await call(`${path}?twic=v1/output=blurhash`)).data, 3, 3).slice(16);
  expect([red > 170, green < 30]).toEqual([true, true]);

  const text = await upload(Buffer.from('Bail'), 'text/plain');
  expect((await call(`${text}?twic=v1/resize-max=100`)).data).toBe('Bail');
});

test('every category has photos that depend on the name alone, and differ within an ad', () => {
  for (const category of Object.values(CategoryEnum)) {
    const photos = () => [1, 2, 3, 4, 5].map((number) => drawPicture(`ads/${category}/annonce-${number}`));
    expect(photos()).toEqual(photos());
    expect(new Set(photos()).size).toBe(5);
    expect(photos().join()).not.toMatch(/NaN|undefined/);
  }
});
