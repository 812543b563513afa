import { PixelRatio } from 'react-native';
import { breakableEmail } from './breakableEmail';

test.each([
  [1, 'camille.durand@atelier.example.com', 'camille.durand@atelier.example.com'],
  [1.5, 'camille@example.com', 'camille@\u200bexample.com'],
  [1.5, 'a@example.com', 'a@example.com'],
])('with letters at %d, %s', (fontScale, email, shown) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  expect(breakableEmail(email)).toBe(shown);
});
