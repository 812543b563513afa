import { useNavigationState } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { BackButton } from '@/ui/header/BackButton';
import { Header } from '@/ui/header/Header';
import { t } from '../texts';
import { useNavigation } from '../useNavigation';
import { EmptyPage } from './EmptyPage';

/** Shown by every route for which no feature has handed over a screen. */
export default function PlaceholderScreen() {
  const { state } = useNavigation();
  const liesOnAnother = useNavigationState(({ type, routes }) => type === 'stack' && routes[0].key !== state.key);

  return (
    <>
      <EmptyPage title={t('placeholder')}>
        <Text size="tiny" fontWeight={700} style={styles.routeName}>
          {state.routeName}
        </Text>
      </EmptyPage>
      {liesOnAnother && <Header isAbsolute hasShadow={false} left={<BackButton />} style={styles.header} />}
    </>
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
  header: { backgroundColor: COLORS.TRANSPARENT },
});
