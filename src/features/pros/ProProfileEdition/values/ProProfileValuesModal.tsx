/*
 * Draws a bottom sheet with a heading, an introduction and a card for each entry of a fixed list.
 * The list pairs a name with an illustration, and the name leads to the card's texts. The sheet
 * keeps no state: its opener decides when it shows and is told when it closes.
 */
import { StyleSheet, View } from 'react-native';
import { IconArrowRight } from '@/theme/icons/icons';
import {
  IconMibbleBarrow,
  IconMibbleBricks,
  IconMibbleCarrot,
  IconMibbleHeart,
  IconMibbleTrio,
} from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Card } from '@/ui/card/Card';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import { t } from './texts';

/**
 * Each name is also a key in the texts: `ethic_habits` gives `ethic_habits.title` and
 * `ethic_habits.description`. A new entry therefore needs both texts in both languages. `as const`
 * keeps the names as literals, which lets the built keys be typed, and the cards appear in this
 * order.
 */
const proValues = [
  { name: 'locale_implication', icon: IconMibbleBricks },
  { name: 'ethic_habits', icon: IconMibbleHeart },
  { name: 'coworker_wellbeing', icon: IconMibbleCarrot },
  { name: 'sustainable_development', icon: IconMibbleBarrow },
  { name: 'inclusiveness', icon: IconMibbleTrio },
] as const;

/** It only presents the values: the service has no place yet for a professional's choice. */
export function ProProfileValuesModal(sheet: { isVisible: boolean; onClose(): void }) {
  return (
    <BottomSheetModal {...sheet} aria-label={t('modal.title')}>
      <View style={styles.body}>
        <Text role="heading" size="h3" fontWeight={700} style={styles.title}>
          {t('modal.title')}
        </Text>
        <Text style={styles.introduction}>{t('modal.description')}</Text>
        {proValues.map((proValue) => (
          <ProValueCard key={proValue.name} proValue={proValue} />
        ))}
      </View>
    </BottomSheetModal>
  );
}

/**
 * The icon is renamed with a capital because JSX reads a lowercase tag as a built-in element, not
 * as a variable.
 */
function ProValueCard({ proValue: { name, icon: Icon } }: { proValue: (typeof proValues)[number] }) {
  return (
    <Card hasBorderRadius onPress={() => {}} style={styles.card}>
      <Icon size={40} />
      <View style={styles.texts}>
        <Text fontWeight={700} style={styles.name}>
          {t(`${name}.title`)}
        </Text>
        <Text size="small" style={styles.description}>
          {t(`${name}.description`)}
        </Text>
      </View>
      <IconArrowRight size={16} color={COLORS.BLACK} />
    </Card>
  );
}

/**
 * `texts` takes the width left between the illustration and the arrow, so a long description wraps
 * instead of pushing the arrow out of the card.
 */
const styles = StyleSheet.create({
  body: { gap: METRICS.SPACING_12, padding: METRICS.SPACING_24 },
  title: { lineHeight: 32, textAlign: 'center', color: COLORS.BLACK },
  introduction: { marginBottom: METRICS.SPACING_8, lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: METRICS.SPACING_12,
    borderWidth: 1,
    borderColor: COLORS.GREY_1,
  },
  texts: { flex: 1 },
  name: { lineHeight: 24, color: COLORS.BLACK },
  description: { lineHeight: 20, color: COLORS.GREY_3 },
});
