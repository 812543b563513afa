import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Text, type TextProps } from './Text';
import { FONTS } from './tokens';

test.each<[TextProps, number, string]>([
  [{}, 16, 'Satoshi-Medium'],
  [{ size: 'h1', fontWeight: '600', fontFamily: FONTS.QUINCY_CF }, 36, 'QuincyCF-Bold'],
  [{ size: 28, fontWeight: 900, fontFamily: FONTS.INTER }, 28, 'Satoshi-Bold'],
  [{ size: '28' as never, fontWeight: 700, fontFamily: 'COMIC' as never }, 16, 'Satoshi-Medium'],
  [{ style: [{ fontWeight: '700' }, { fontSize: 9 }] }, 9, 'Satoshi-Bold'],
  [{ style: { fontWeight: '700' }, fontWeight: 500 }, 16, 'Satoshi-Medium'],
  [{ style: { fontWeight: 'bold' }, fontFamily: FONTS.QUINCY_CF }, 16, 'QuincyCF-Text'],
  [{ style: { fontStyle: 'italic' }, fontWeight: 600 }, 16, 'Satoshi-BoldItalic'],
])('%j is drawn at %d in %s, and neither weight nor slant reaches the platform', (props, fontSize, fontFamily) => {
  render(<Text {...props}>Hello</Text>);
  expect(screen.getByText('Hello').props.style).toEqual({
    fontSize,
    fontFamily,
    ...(Platform.OS === 'android' && { includeFontPadding: false }),
  });
});

test('what a text was given replaces what its children ask for, and the rest stays theirs', () => {
  render(
    <Text size="small">
      <>Read </>
      <Text size="h2" fontWeight={700}>
        this
      </Text>
    </Text>,
  );
  expect(screen.getByText('this')).toHaveStyle({ fontSize: 14, fontFamily: 'Satoshi-Bold' });
});
