import type { ViewStyle } from 'react-native';
import { scale } from '@/theme/tokens';

/** Until the header has measured itself. */
export const APPROXIMATIVE_HEADER_HEIGHT_VALUE = 265;

/** On a tablet, header and lists line up in one centred column. */
export const HOME_COLUMN = { width: '100%', maxWidth: scale(600), alignSelf: 'center' } as const satisfies ViewStyle;
