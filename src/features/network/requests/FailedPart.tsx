import { View } from 'react-native';
import { IconWarningTriangleOutline } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { t } from '@/ui/screen/texts';

/** In place of the one part of a screen that couldn't be loaded. */
export const FailedPart = ({ text, onRetry }: { text?: string; onRetry(): void }) => (
  <View role="alert">
    <InfoCard
      icon={<IconWarningTriangleOutline size={16} color={COLORS.ERROR} />}
      title={t('failed.title')}
      text={text}
      linkText={t('retry')}
      onPressLink={onRetry}
    />
  </View>
);
