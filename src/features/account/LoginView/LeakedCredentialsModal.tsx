import { StyleSheet, View } from 'react-native';
import { IconMibbleLockHeart } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { t } from './texts';

const ADVICE = ['line1', 'line2'] as const;

export function LeakedCredentialsModal({ isVisible, onClose }: { isVisible: boolean; onClose(): void }) {
  return (
    <NoticeSheet
      isVisible={isVisible}
      onClose={onClose}
      picture={<IconMibbleLockHeart width={86} height={98} />}
      title={t('leakedCredentialsCard.infoModal.title')}
      buttons={[{ text: t('leakedCredentialsCard.infoModal.cta'), onPress: onClose }]}
    >
      <Text style={styles.text}>{t('leakedCredentialsCard.infoModal.body')}</Text>
      <View role="list" style={styles.list}>
        {ADVICE.map((line) => (
          <View key={line} role="listitem" style={styles.item}>
            <Text aria-hidden style={styles.text}>
              •
            </Text>
            <Text style={[styles.text, styles.advice]}>{t(`leakedCredentialsCard.infoModal.list.${line}`)}</Text>
          </View>
        ))}
      </View>
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
  list: { gap: METRICS.SPACING_8 },
  item: { flexDirection: 'row', gap: METRICS.SPACING_8 },
  advice: { flex: 1 },
});
