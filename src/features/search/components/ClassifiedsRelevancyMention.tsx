import { StyleSheet } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { IconInformationSecondary } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { useModal } from '@/ui/sheet/useModal';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { relevancyT as t } from './texts';

/** Stands by the count of results, and explains their order. */
export function ClassifiedsRelevancyMention({ category }: { category?: string }) {
  const { isVisible, open, handleClose } = useModal();
  return (
    <>
      <RipplePressable android_ripple={null} hitSlop={METRICS.SPACING_12} onPress={open} style={styles.row}>
        <Text size="small" style={styles.text}>
          {t('title')}
        </Text>
        <IconInformationSecondary size={16} color={COLORS.BLACK} />
      </RipplePressable>
      <NoticeSheet
        isVisible={isVisible}
        onClose={handleClose}
        title={t('title')}
        text={t(category === CategoryEnum.VACATIONS_RENTALS ? 'description_vacation_rentals' : 'description')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_4 },
  text: { flexShrink: 1, color: COLORS.BLACK },
});
