import { StyleSheet, View } from 'react-native';
import { IconMibbleLockHeart } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { useSheets } from '@/ui/sheet/useSheets';
import { ClickableText } from '@/ui/text/ClickableText';
import { LeakedCredentialsModal } from './LeakedCredentialsModal';
import { t } from './texts';

/** Takes the place of the form: this password will never be accepted again. */
export function LeakedCredentials({ onPressChangePassword }: { onPressChangePassword(): void }) {
  const sheets = useSheets<'why'>();

  return (
    <View>
      <View role="alert" style={styles.card}>
        <IconMibbleLockHeart size={80} />
        <Text role="heading" size="h6" fontWeight={700} style={styles.text}>
          {t('leakedCredentialsCard.title')}
        </Text>
        <Text style={styles.text}>{t('leakedCredentialsCard.body')}</Text>
        <ClickableText fontWeight={700} style={[styles.text, styles.link]} onPress={() => sheets.open('why')}>
          {t('leakedCredentialsCard.infoLink')}
        </ClickableText>
      </View>
      <Button text={t('leakedCredentialsCard.cta')} onPress={onPressChangePassword} />
      <LeakedCredentialsModal {...sheets.bind('why')} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    marginBottom: METRICS.SPACING_16,
    padding: METRICS.SPACING_24,
    borderRadius: METRICS.GRID_16,
    backgroundColor: COLORS.PAPER_3,
  },
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  link: { color: COLORS.BRAND },
});
