import { StyleSheet } from 'react-native';
import { IconMibbleLockHeart } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { Bullets } from '@/ui/text/Bullets';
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
      <Bullets lines={ADVICE.map((line) => t(`leakedCredentialsCard.infoModal.list.${line}`))} />
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 24, color: COLORS.BLACK },
});
