import { StyleSheet, View } from 'react-native';
import { shallowEqual, useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileOptionsTypes } from '@/domain/members/model/pro/ProProfileOptions';
import { MemberCreditsSelectors } from '@/domain/payments/store/MemberCreditsSlice';
import { SubscriptionSelectors } from '@/domain/payments/store/SubscriptionSlice';
import { InlineFailure } from '@/domain/pro-ads/components/InlineFailure';
import { useHasBoosters } from '@/domain/pro-ads/hooks/useHasBoosters';
import { ProSectionTitle } from '@/domain/pros/components/ProSectionTitle';
import { proProfileClassifiedsSelector } from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import { ProProfileDashboardSelectors } from '@/domain/pros/store/profile/ProProfileDashboardSlice';
import { ProProfileOptionsSelectors } from '@/domain/pros/store/ProProfileOptionsSlice';
import { proT as t } from '@/domain/pros/texts';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { getIsLoading } from '../model/getIsLoading';
import { getTotalPlanAds } from '../model/ProfileSubscription';
import { ProfileSubscriptionSelectors } from '../store/ProfileSubscriptionSlice';
import { figureRequests, requestSubscription } from './useDashboardRequests';

interface Props {
  proProfileId: string;
  activeSubscriptionId?: string;
}

/** What the professional may still use: boosters, solicitations, and the ads of their plan. */
export function RemainingOptions({ proProfileId, activeSubscriptionId }: Props) {
  const dispatch = useDispatch();
  const hasBoosters = useHasBoosters();
  const { options, balance, activePlanId, profileSubscription, publishedAds } = useTypedSelector(
    (state) => ({
      options: ProProfileOptionsSelectors.items(state)?.items,
      balance: MemberCreditsSelectors.value(state)?.balance,
      activePlanId: SubscriptionSelectors.subscription(state)?.planId,
      profileSubscription: ProfileSubscriptionSelectors.profileSubscription(state),
      publishedAds: ProProfileDashboardSelectors.dashboard(state, proProfileId)?.liveAdsCount,
    }),
    shallowEqual,
  );
  const status = useTypedSelector(
    (state) => ({
      credits: hasBoosters ? undefined : MemberCreditsSelectors.status(state),
      options: ProProfileOptionsSelectors.status(state),
      dashboard: ProProfileDashboardSelectors.getStatus(state, proProfileId),
      plans: activeSubscriptionId ? ProfileSubscriptionSelectors.status(state) : undefined,
      subscription: activeSubscriptionId ? SubscriptionSelectors.statusType(state) : undefined,
      ads: proProfileClassifiedsSelector.getStatus(state, proProfileId),
    }),
    shallowEqual,
  );
  if (!activePlanId && !hasBoosters && status.subscription !== 'REJECTED') return null;

  const requests = figureRequests(proProfileId);
  const failedRequests = [
    ...(['credits', 'options', 'dashboard', 'plans'] as const).flatMap((name) =>
      status[name] === 'REJECTED' ? requests[name] : [],
    ),
    ...(activeSubscriptionId && status.subscription === 'REJECTED' ? [requestSubscription(activeSubscriptionId)] : []),
  ];

  const stockOf = (wanted: ProProfileOptionsTypes) => options?.find(({ type }) => type === wanted)?.total;
  const creditsStatus = hasBoosters ? status.options : status.credits;
  const credits = hasBoosters ? stockOf(ProProfileOptionsTypes.BOOSTER) : balance;
  const scouts = stockOf(ProProfileOptionsTypes.SCOUT);
  const planAds = getTotalPlanAds(activePlanId, profileSubscription);
  const nbKnownFigures = [scouts !== undefined, hasBoosters || balance !== undefined, planAds !== undefined].filter(
    Boolean,
  ).length;
  const areAdsLoading =
    [status.ads, status.plans, status.subscription].some(getIsLoading) ||
    (publishedAds === undefined && getIsLoading(status.dashboard));

  const rows: CounterProps[] = [
    {
      label: t('options.remainingCredits'),
      // A stock that couldn't be loaded isn't an empty one.
      count: credits ?? (creditsStatus === 'REJECTED' ? undefined : 0),
      isLoading: getIsLoading(creditsStatus),
      hasBorder: nbKnownFigures >= 2,
    },
    {
      label: t('options.remainingScouts'),
      count: scouts,
      isLoading: getIsLoading(status.options),
      hasBorder: nbKnownFigures === 3,
    },
    activeSubscriptionId
      ? {
          label: t('options.remainingAds'),
          count: planAds === undefined || publishedAds === undefined ? undefined : planAds - publishedAds,
          total: planAds,
          isLoading: areAdsLoading,
        }
      : { label: t('options.liveAds'), count: publishedAds, isLoading: areAdsLoading },
  ];
  const shownRows = rows.filter(({ count, isLoading }) => isLoading || count !== undefined);
  // The whole skeleton has the card's own rows, so that nothing below it moves at each return.
  const isAllLoading = !hasBoosters && rows.some(({ isLoading }) => isLoading);

  return (
    <View style={styles.card}>
      {isAllLoading ? (
        <Skeleton>
          <Bone width="80%" height={26} />
        </Skeleton>
      ) : (
        <ProSectionTitle size="h4">{t('options.title')}</ProSectionTitle>
      )}
      <View>
        {shownRows.map((row) => (
          <Counter key={row.label} {...row} isLoading={isAllLoading || row.isLoading} />
        ))}
      </View>
      {failedRequests.length > 0 && (
        <InlineFailure onRetry={() => failedRequests.forEach((action) => dispatch(action))} />
      )}
    </View>
  );
}

interface CounterProps {
  label: string;
  count?: number;
  total?: number;
  hasBorder?: boolean;
  isLoading: boolean;
}

function Counter({ label, count, total, hasBorder, isLoading }: CounterProps) {
  return (
    <View style={[styles.row, hasBorder && styles.border]}>
      {isLoading ? (
        <Skeleton style={styles.filling}>
          <Bone height={24} />
        </Skeleton>
      ) : (
        <>
          <Text style={[styles.text, styles.filling]}>{label}</Text>
          <Text fontWeight={600} style={styles.text}>
            {total === undefined ? `${count}` : `${count}/${total}`}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: METRICS.SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_12 },
  border: { borderBottomWidth: 1, borderColor: COLORS.GREY_1 },
  filling: { flex: 1 },
  text: { lineHeight: 24, color: COLORS.BLACK },
});
