import { StyleSheet, View } from 'react-native';
import { CoeurMibble } from '@/theme/illustrations/CoeurMibble';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { t } from './texts';

const STEPS = ['step1', 'step2', 'step3'] as const;

export const SponsorshipExplanations = () => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <CoeurMibble style={styles.heart} />
      <Text role="heading" size="h4" fontWeight={600} style={styles.text}>
        {t('explanations.title')}
      </Text>
    </View>
    {STEPS.map((step, index) => (
      <View key={step} style={styles.step}>
        <Text size={32} fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.number}>
          {`${index + 1}.`}
        </Text>
        <View style={styles.stepTexts}>
          <Text fontWeight={600} style={styles.title}>
            {t(`explanations.${step}.title`)}
          </Text>
          <Text size="small" style={styles.stepBody}>
            {t(`explanations.${step}.body`)}
          </Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: METRICS.SPACING_16 },
  title: { lineHeight: 24, color: COLORS.BLACK },
  text: { color: COLORS.BLACK },
  heart: { width: METRICS.GRID_64, height: METRICS.GRID_64 },
  heading: { alignItems: 'center', gap: METRICS.SPACING_8 },
  step: { flexDirection: 'row', gap: METRICS.SPACING_8, marginTop: METRICS.SPACING_8 },
  number: { minWidth: METRICS.GRID_36, lineHeight: 36, color: COLORS.BRAND },
  stepTexts: { flex: 1, gap: METRICS.SPACING_4 },
  stepBody: { lineHeight: 20, color: COLORS.PAPER_1 },
});
