/*
 * Shows a dismissible card whose visibility depends on a date in the store. Closing it dispatches
 * the current time, the selector then returns that date, and the card renders nothing from then
 * on. It keeps no state of its own, so wherever it is mounted it follows the same stored date.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { proT as t } from '@/domain/pros/texts';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';

/** Announces the dashboard, until it is closed once. */
export function NewDashboardCard() {
  const dispatch = useDispatch();
  const closedAt = useTypedSelector(profileProSelectors.proNewDashboardCardCloseDate);
  // Any date hides the card, however old; the value is never compared with the present time.
  if (closedAt) return null;

  return (
    <InfoCard
      icon={null}
      title={
        <View style={styles.badge}>
          <Text size="small" fontWeight={600} style={styles.badgeText}>
            {t('newBadge')}
          </Text>
        </View>
      }
      text={t('discoverDashboard')}
      onClose={() => dispatch(proProfileSlice.actions.setProNewDashboardCardCloseDate({ date: Date.now() }))}
      style={styles.card}
    />
  );
}

/**
 * The badge and its text are styled here because the card's title is given as an element, not as a
 * string.
 */
const styles = StyleSheet.create({
  card: { padding: METRICS.SPACING_16, borderRadius: 8, backgroundColor: COLORS.GREY_4 },
  badge: { paddingHorizontal: METRICS.SPACING_8, borderRadius: 4, backgroundColor: COLORS.MINT },
  badgeText: { lineHeight: 20, color: COLORS.BLACK },
});
