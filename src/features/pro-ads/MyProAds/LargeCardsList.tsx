import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedLargeCard, ClassifiedLargeCardSkeleton } from '@/domain/pro-ads/components/card/ClassifiedLargeCard';
import { ProStatBlock } from '@/domain/pro-ads/components/stats/ProStatBlock';
import type { AdPages } from '@/domain/pro-ads/hooks/useAdPages';
import { requestViewsOf, useGetProViewsStatsByPeriod } from '@/domain/pro-ads/hooks/viewsStatsHooks';
import { ProViewsStatsPeriod } from '@/domain/pro-ads/model/statsPeriods';
import { ProViewsStatsSelectors } from '@/domain/pro-ads/store/ProViewsStatsSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { METRICS } from '@/theme/tokens';
import { AdPagesList } from '../AdPagesList';
import { OwnProfileContext } from './ownProfile';
import { t, viewsT } from './texts';

const PLACEHOLDERS = [0, 1, 2, 3];

/** The owner's ads, under the visits of the week and of the day. */
export function LargeCardsList({ pages }: { pages: AdPages }) {
  const locale = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.locale);
  const hasViews = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__STATS_DASHBOARD_HEADER)?.isUsed;

  return (
    <AdPagesList
      pages={pages}
      hasRules={false}
      sections={[{ key: 'stats', isDisplayed: hasViews, render: () => <ProViewsStats locale={locale} /> }]}
      emptyContent={{ subtitle: t('empty') }}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <ClassifiedLargeCard classified={item} locale={locale} />
        </View>
      )}
      skeleton={PLACEHOLDERS.map((index) => (
        <View key={index} style={styles.row}>
          <ClassifiedLargeCardSkeleton />
        </View>
      ))}
    />
  );
}

const PERIODS = [
  ['oneWeek', ProViewsStatsPeriod.ONE_WEEK],
  ['oneDay', ProViewsStatsPeriod.ONE_DAY],
] as const;

function ProViewsStats({ locale }: { locale?: string }) {
  const dispatch = useDispatch();
  const { proProfileId } = use(OwnProfileContext);
  const stats = useGetProViewsStatsByPeriod({ proProfileId });
  const hasFailed = useTypedSelector(ProViewsStatsSelectors.hasFailedByPeriod);

  return (
    <View style={styles.views}>
      {PERIODS.map(([label, period]) => (
        <View key={period} style={styles.half}>
          <ProStatBlock
            label={viewsT(label)}
            value={stats[period]}
            locale={locale}
            onRetry={hasFailed[period] ? () => dispatch(requestViewsOf(proProfileId, period)) : undefined}
          />
        </View>
      ))}
    </View>
  );
}

const { SPACING_8, SPACING_16, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  row: { paddingTop: SPACING_16, paddingHorizontal: SPACING_24 },
  views: { flexDirection: 'row', gap: SPACING_16, paddingTop: SPACING_8, paddingHorizontal: SPACING_24 },
  half: { flex: 1 },
});
