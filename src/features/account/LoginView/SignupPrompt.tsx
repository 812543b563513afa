import { StyleSheet, View } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';
import { t } from './texts';

export function SignupPrompt({ onPress }: { onPress(): void }) {
  return (
    <View style={styles.prompt}>
      <Text style={styles.question}>{t('noAccount')}</Text>
      <ClickableText fontWeight={600} label="SIGNUP" style={styles.link} onPress={onPress}>
        {t('buttonsignup')}
      </ClickableText>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { alignItems: 'center', marginTop: METRICS.SPACING_8 },
  question: { textAlign: 'center', color: COLORS.NEUTRAL_DARK_GRAY },
  link: {
    paddingVertical: METRICS.SPACING_12,
    paddingHorizontal: METRICS.SPACING_8,
    marginVertical: -METRICS.SPACING_4,
    color: COLORS.BRAND,
  },
});
