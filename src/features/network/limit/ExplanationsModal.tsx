import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FiveSixthsGauge } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import { Notice } from '@/ui/sheet/Notice';
import { SheetListScrollView } from '@/ui/sheet/SheetListScrollView';
import { Bullets } from '@/ui/text/Bullets';
import { t } from './texts';

const SNAP_POINTS = ['70%'];
const RULES = ['first', 'second', 'third'] as const;

export function ExplanationsModal({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet snapPoints={SNAP_POINTS} aria-label={t('modal.title')} isVisible={isVisible} onClose={onClose}>
      <SheetListScrollView contentContainerStyle={styles.body}>
        <Notice picture={<FiveSixthsGauge />} title={t('modal.title')} text={t('modal.content.first')}>
          <View style={styles.rules}>
            <Text role="heading" fontWeight={600} style={styles.heading}>
              {t('modal.content.second')}
            </Text>
            <Bullets size="small" lines={RULES.map((rule) => t(`modal.content.list.${rule}`))} />
          </View>
        </Notice>
      </SheetListScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, METRICS.SPACING_16) }]}>
        <FullWidthButton text={t('modal.cta')} onPress={() => onClose()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center' },
  footer: { paddingTop: METRICS.SPACING_8, paddingHorizontal: METRICS.SPACING_24 },
  rules: { gap: METRICS.SPACING_8 },
  heading: { textAlign: 'center', color: COLORS.BLACK },
});
