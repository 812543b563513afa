import { useNavigationState } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconArrowLeft } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { t } from '../texts';
import { useNavigation } from '../useNavigation';
import { EmptyPage } from './EmptyPage';

/** Shown by every route for which no feature has handed over a screen. */
export default function PlaceholderScreen() {
  const { state, goBack } = useNavigation();
  const liesOnAnother = useNavigationState(({ type, routes }) => type === 'stack' && routes[0].key !== state.key);
  const { top } = useSafeAreaInsets();

  return (
    <EmptyPage title={t('placeholder')}>
      <Text size="tiny" fontWeight={700} style={styles.routeName}>
        {state.routeName}
      </Text>
      {liesOnAnother && (
        <Pressable role="button" aria-label={t('back')} onPress={goBack} style={[styles.back, { top }]}>
          <IconArrowLeft size={METRICS.GRID_20} color={COLORS.BLACK} />
        </Pressable>
      )}
    </EmptyPage>
  );
}

const styles = StyleSheet.create({
  routeName: {
    overflow: 'hidden',
    maxWidth: '100%',
    paddingHorizontal: METRICS.SPACING_12,
    paddingVertical: METRICS.SPACING_4,
    borderRadius: METRICS.GRID_12,
    backgroundColor: COLORS.BRAND_OPACITY_20,
    color: COLORS.BRAND_DARKER,
  },
  back: { position: 'absolute', left: 0, padding: METRICS.SPACING_20 },
});
