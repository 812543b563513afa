import { BaseFastText } from '@/platform/drawing/BaseFastText';
import { Text, type TextProps } from '@/theme/Text';

/** A cheaper `Text` for screens that draw hundreds. It takes no press, and holds no other text. */
export const FastText = (props: TextProps) => <Text {...props} as={BaseFastText} />;
