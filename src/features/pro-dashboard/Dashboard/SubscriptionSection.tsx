import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { computeRenewalDate } from '@/domain/members/model/pro/plans';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { SubscriptionSelectors } from '@/domain/payments/store/SubscriptionSlice';
import { proTracking } from '@/domain/pros/model/proTracking';
import { proT as t } from '@/domain/pros/texts';
import { formatDate } from '@/i18n/dates/formatDate';
import { toLocalDate } from '@/i18n/dates/toLocalDate';
import { navigateToProProfilePlanWebviewScreen } from '@/navigation/destinations/payments';
import { IconArrowRight, IconClockOutline } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { RichText } from '@/ui/text/RichText';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { getIsLoading } from '../model/getIsLoading';
import { hasPlanPage } from '../model/hasPlanPage';

/** The next renewal and the way to the plan. A failure to load it is told by the options, right above. */
export function SubscriptionSection({ proProfile }: { proProfile: ProProfile }) {
  const dispatch = useDispatch();
  const subscription = useTypedSelector(SubscriptionSelectors.subscription);
  const status = useTypedSelector(SubscriptionSelectors.statusType);
  const locale = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.locale) || 'fr';
  if (!subscription) return null;
  // Once cancelled, it runs to its end and isn't renewed.
  const startAt = subscription.status === 'active' && !subscription.askedToCancelAt && subscription.startAt;

  if (getIsLoading(status)) {
    return (
      <Skeleton style={styles.row}>
        {!!startAt && <Bone width={40} height={40} radius={16} />}
        <View style={[styles.column, styles.bones]}>
          {!!startAt && <Bone />}
          <Bone width="75%" />
        </View>
      </Skeleton>
    );
  }
  if (!hasPlanPage(proProfile)) return null;

  function openPlan() {
    trackQvlEvent('pro - profile real estate offers card clicked', proTracking(proProfile));
    dispatch(navigateToProProfilePlanWebviewScreen());
  }

  const isSubscribed = !!proProfile.activeSubscriptionId;
  const renewal = isSubscribed && startAt && computeRenewalDate(toLocalDate(startAt));

  return (
    <View style={styles.row}>
      {!!renewal && (
        <View style={styles.clock}>
          <IconClockOutline size={20} color={COLORS.GREY_3} />
        </View>
      )}
      <View style={styles.column}>
        {!!renewal && (
          <RichText style={styles.text}>
            {t('nextSubscriptionDate', { date: formatDate(renewal, locale === 'fr' ? 'dd/MM/yyyy' : 'yyyy-MM-dd') })}
          </RichText>
        )}
        <TrackedPressable role="link" hitSlop={METRICS.SPACING_12} onPress={openPlan} style={styles.link}>
          <Text fontWeight={600} style={styles.linkText}>
            {t(isSubscribed ? 'manageYourSubscription' : 'subscriptions')}
          </Text>
          {isSubscribed && <IconArrowRight size={16} color={COLORS.BRAND} />}
        </TrackedPressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12 },
  column: { flex: 1 },
  bones: { gap: METRICS.SPACING_8, paddingVertical: METRICS.SPACING_4 },
  clock: {
    alignItems: 'center',
    justifyContent: 'center',
    width: METRICS.GRID_40,
    height: METRICS.GRID_40,
    borderRadius: 16,
    backgroundColor: COLORS.GREY_1,
  },
  text: { lineHeight: 24, color: COLORS.BLACK },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: METRICS.SPACING_4 },
  linkText: { flexShrink: 1, lineHeight: 24, color: COLORS.BRAND },
});
