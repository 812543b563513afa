/*
 * Greets a new professional with a title and a subtitle, followed by `text` if there is one. That
 * text goes through `RichText` because a translation may hold `<b>` tags. An undefined or empty
 * text leaves the block out altogether, so it takes no gap either.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { RichText } from '@/ui/text/RichText';
import { t } from './texts';

/** `text` tells what was found, once that is known. */
export const Congratulation = ({ text, size }: { text?: string; size?: 'h6' }) => (
  <View style={styles.block}>
    <Text role="heading" size="h1" fontFamily={FONTS.QUINCY_CF} fontWeight={600} style={styles.title}>
      {t('pageTitle')}
    </Text>
    <Text size="h6" fontWeight={600} style={styles.text}>
      {t('subTitle')}
    </Text>
    {!!text && (
      <RichText size={size} style={styles.text}>
        {text}
      </RichText>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: METRICS.SPACING_16 },
  title: { lineHeight: 42, color: COLORS.BLACK },
  text: { lineHeight: 24, color: COLORS.BLACK },
});
