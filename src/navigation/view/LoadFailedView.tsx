import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { goBackAction } from '@/core/goBackAction';
import { IconLogo } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, FONTS, METRICS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { t } from '../texts';

/** For a screen that can't be drawn, or whose code didn't arrive: in a browser it comes over the network. */
export function LoadFailedView({ onRetry }: { onRetry(): void }) {
  const dispatch = useDispatch();
  const hasWayBack = use(NavigationContext)?.canGoBack();
  return (
    <View style={styles.page}>
      <IconLogo size={METRICS.GRID_56} />
      <Text role="heading" size="h3" fontFamily={FONTS.QUINCY_CF} fontWeight={700} style={styles.title}>
        {t('loadFailed')}
      </Text>
      <Button text={t('retry')} onPress={onRetry} />
      {hasWayBack && <Button type="tertiary" text={t('back')} onPress={() => dispatch(goBackAction())} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: METRICS.SPACING_16,
    padding: METRICS.SPACING_24,
    backgroundColor: COLORS.PAPER_3,
  },
  title: { marginTop: METRICS.SPACING_8, color: COLORS.BLACK, textAlign: 'center' },
});
