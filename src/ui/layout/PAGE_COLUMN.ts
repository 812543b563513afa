import type { ViewStyle } from 'react-native';

/** The whole width of a phone, and a centred column on a tablet: titles, content and footers line up in it. */
export const PAGE_COLUMN = { width: '100%', maxWidth: 640, alignSelf: 'center' } as const satisfies ViewStyle;
