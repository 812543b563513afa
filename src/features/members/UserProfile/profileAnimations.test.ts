import { profileAnimations } from './profileAnimations';

test.each([
  // top, y: header, shift, avatar's scale, backdrop, its scale, veil, dark status bar
  [40, 0, [0, 100, 1, 1, 1, 0.4], false],
  [40, 60, [0, 47.2, 0.4, 0, 1, 0.4], false],
  [40, 80, [0.5, 29.6, 0.4, 0, 1, 0.4], true],
  [40, 500, [1, 12, 0.4, 0, 1, 0.4], true],
  [40, -200, [0, 300, 1, 1, 1.1, 0], false],
  [0, 100, [1, -28, 0.4, 0, 1, 0.4], true],
])('under a status bar of %d, at the offset %d', (top, y, expected, isDark) => {
  const looks = profileAnimations(y, top);
  const [{ translateY }, { scale }] = looks.userImageStyle.transform;
  const { opacity, transform } = looks.blurredImageWrapperStyle;
  expect([
    looks.headerStyle.opacity,
    translateY,
    scale,
    opacity,
    transform[0].scale,
    looks.darkOverlayStyle.opacity,
  ]).toEqual(expected.map((value) => expect.closeTo(value)));
  expect(looks.isStatusBarDark).toBe(isDark);
});
