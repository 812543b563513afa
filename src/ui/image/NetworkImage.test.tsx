/*
 * Checks `AppImage` from its props down to what reaches the image view: the address asked for, the
 * placeholder and the fallback. `draw` mounts a picture and waits two frames, `view` reads the
 * current props of the `expo-image` component, and `tell` fires one of its events by hand. Loaded
 * copies and blurhashes stay in module-level maps between tests, so `beforeEach` makes a new
 * address and resets the `fetch` mock.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { PixelRatio } from 'react-native';
import { Provider } from 'react-redux';
import { startStore } from '@test/startStore';
import { AppImage, type AppImageProps } from './AppImage';

const BLURHASH = 'LEHV6nWB2yk8pyo0adR*.7kCMdnj';
const FALLBACK = { uri: 'fallback' };
const { store } = startStore();
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

// What is known of a picture lasts for the whole run: each test has its own.
let pictures = 0;
let uri: string;
let fetched: jest.SpyInstance;
/**
 * Has just the parts of a response that `fetchBlurhash` reads; the empty `Map` gives no content
 * type, so the text itself is examined.
 */
const answer = (text: string, ok = true) => ({ ok, headers: new Map(), text: async () => text });

beforeEach(() => {
  uri = `https://p.test/${++pictures}.jpg`;
  // By default each request fails, so no blurhash turns up as a placeholder unless a test supplies
  // an answer.
  fetched = jest.spyOn(globalThis, 'fetch').mockReset().mockRejectedValue(new Error('offline'));
  // With 3 pixels to a point, a width of 120 becomes 360 pixels and is rounded up to 400.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
});

const picture = (props: AppImageProps = {}) => <AppImage source={{ uri }} fallbackSource={FALLBACK} {...props} />;
const view = () => screen.UNSAFE_getByType(Image).props;
const tell = (event: 'onLoad' | 'onError' | 'onLayout') =>
  act(() => view()[event]({ nativeEvent: { layout: { width: 375 } } }));

const nextFrame = () => act(() => new Promise<void>((resolve) => void requestAnimationFrame(() => resolve())));

async function draw(props?: AppImageProps) {
  render(picture(props), { wrapper });
  // A blurhash is asked for in the first frame, and drawn in the next.
  await nextFrame();
  await nextFrame();
}

// A percentage is no width in points, so without measuring no size is asked for. A caller's
// `transform` wins over the computed width. The measured 375 points make 1125 pixels, hence 1200.
test.each<[AppImageProps, string]>([
  [{ style: [{ width: 120 }] }, 'resize-max=400/output=webp'],
  [{ style: { width: '100%' } }, 'output=webp'],
  [{ style: { width: 120 }, transform: { resizeMax: 200 } }, 'resize-max=200/output=webp'],
  [{ isAutoResizeEnabled: true, onLayout() {} }, 'resize-max=1200/output=webp'],
])('with %j the service is asked for %s', async (props, chain) => {
  await draw(props);
  // While automatic resizing waits for a layout, the source has no address, which avoids loading a
  // copy of the wrong size first.
  expect(!view().source.uri).toBe(!!props.isAutoResizeEnabled);
  tell('onLayout');
  expect(view().source).toEqual({ uri: `${uri}?twic=v1/${chain}` });
});

test('a file of the phone is drawn as it is, at once', async () => {
  await draw({ source: { uri: 'file:///a.jpg' }, isAutoResizeEnabled: true });
  expect(view().source).toEqual({ uri: 'file:///a.jpg' });
  expect(fetched).not.toHaveBeenCalled();
});

test.each([
  ['a blurhash', answer(BLURHASH), { blurhash: BLURHASH }, 1],
  ['a refusal', answer(BLURHASH, false), undefined, 2],
  ['another text', answer('Unauthorized'), undefined, 2],
])('only a blurhash is shown and kept: %s', async (_, response, placeholder, requests) => {
  fetched.mockResolvedValue(response);
  await draw();
  expect(view().placeholder).toEqual(placeholder);
  // The second mount finds a valid blurhash in the cache, so one request is enough; a rejected
  // answer is not kept and is asked for again.
  await draw();
  expect(view().placeholder).toEqual(placeholder);
  expect(fetched).toHaveBeenCalledTimes(requests);
});

// One more character breaks the length that the first digit fixes, and `/` is not among the
// permitted digits. The other values are not strings.
test.each<[unknown, boolean]>([
  [BLURHASH, true],
  [`${BLURHASH}x`, false],
  [BLURHASH.replace('V', '/'), false],
  [42, false],
  [null, false],
  [[BLURHASH], false],
])('a preview text that came with the picture, %j, reaches the view: %s', async (blurhash, isShown) => {
  await draw({ placeholder: { blurhash: blurhash as string } });
  expect(view().placeholder).toEqual(isShown ? { blurhash } : undefined);
});

test('a recycled view keeps neither the blurhash nor the failure of its last picture', async () => {
  fetched.mockResolvedValueOnce(answer(BLURHASH));
  await draw();
  tell('onError');
  expect(view().source).toBe(FALLBACK);
  // Rerendering keeps the component and its state, so the old failure and blurhash must be dropped
  // because the address changed.
  screen.rerender(picture({ source: { uri: `${uri}.other` } }));
  expect(view().source.uri).toContain('.other');
  expect(view().placeholder).toBeUndefined();
});

test('with automatic resizing a failure leaves the placeholder', async () => {
  await draw({ style: { width: 120 }, isAutoResizeEnabled: true });
  tell('onError');
  expect(view().source.uri).toContain(uri);
});

// The first picture leaves a copy 400 pixels wide. At 300 points 900 are wanted, so it must be
// scaled up; at 30 points 100 are wanted, so it is scaled down. A load that follows a failure
// belongs to the fallback and is not stored.
test.each<[('onLoad' | 'onError')[], AppImageProps, boolean]>([
  [['onLoad'], { style: { width: 300 } }, true],
  [['onLoad'], { style: { width: 30 } }, true],
  [['onLoad'], { style: { width: 300 }, allowUpScale: false }, false],
  [['onLoad'], { style: { width: 30 }, allowDownScale: false }, false],
  [['onError', 'onLoad'], { style: { width: 300 } }, false],
])('after %j a copy stands in for %j: %s', async (events, props, standsIn) => {
  await draw({ style: { width: 120 } });
  // Read before the events, since after `onError` the view holds the fallback instead.
  const { source } = view();
  events.forEach(tell);
  await draw(props);
  expect(view().placeholder).toEqual(standsIn ? source : undefined);
});
