/*
 * Visits and contacts are shown for one chosen period, which is the state of the component. The
 * hook for visits turns that period into two start dates, and contacts are counted from the same
 * dates, so both blocks cover the same spans. Visits are asked for period by period, whereas
 * contacts are held as a list of times and counted here, so another period needs no new request
 * for them. Both sources yield `current`, `previous` and `retry`, which `blockOf` turns into the
 * props of a block.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProSectionTitle } from '@/domain/pros/components/ProSectionTitle';
import { proT } from '@/domain/pros/texts';
import { METRICS } from '@/theme/tokens';
import { useGetProViewsStatsFromPeriod } from '../../hooks/viewsStatsHooks';
import { previousOf, ProViewsStatsPeriod } from '../../model/statsPeriods';
import { ProContactsSelectors, ProContactsSlice } from '../../store/ProContactsSlice';
import { PeriodSelector } from './PeriodSelector';
import { ProStatBlock } from './ProStatBlock';

/**
 * The state below takes its type from these pairs, and the selector lists them in this order.
 */
const PERIODS = [
  [ProViewsStatsPeriod.ONE_MONTH, 'oneMonth'],
  [ProViewsStatsPeriod.ONE_WEEK, 'oneWeek'],
  [ProViewsStatsPeriod.CURRENT_WEEK, 'currentWeek'],
  [ProViewsStatsPeriod.CURRENT_MONTH, 'currentMonth'],
] as const;

function useContactsSince(proProfileId: string, starts: { since: string; previousSince: string }) {
  const dispatch = useDispatch();
  const times = useTypedSelector(ProContactsSelectors.times);
  const hasFailed = useTypedSelector(ProContactsSelectors.status) === 'REJECTED';

  // An empty id asks for nothing. The same function serves the first load and the retry.
  const load = useCallback(() => {
    if (proProfileId) dispatch(ProContactsSlice.actions.getProContactsRequest({ proProfileId }));
  }, [dispatch, proProfileId]);
  useEffect(load, [load]);

  // Without any times held the count is undefined rather than 0, so the block shows its skeleton.
  // A contact at the very start of the period is counted.
  const countSince = (start: string) => times?.filter((time) => time >= Date.parse(start)).length;
  return {
    current: countSince(starts.since),
    previous: countSince(starts.previousSince),
    retry: hasFailed ? load : undefined,
  };
}

/** Visits and contacts over a period of the professional's choice, beside those of the period before. */
export function RecentActivity({ proProfileId }: { proProfileId: string }) {
  const [period, setPeriod] = useState<(typeof PERIODS)[number][0]>(ProViewsStatsPeriod.ONE_MONTH);
  const views = useGetProViewsStatsFromPeriod({ proProfileId, period, withPreviousPeriod: true });
  const contacts = useContactsSince(proProfileId, views.starts);

  // `previous` counts from the earlier start, so it includes the current period: 30 since then and
  // 12 since the current start leave 18. The two counts may arrive at different moments, and the
  // floor of 0 keeps a stale pair from showing a negative number.
  const blockOf = ({ current, previous, retry }: typeof contacts) => ({
    value: current,
    onRetry: retry,
    previousStat: {
      label: proT(`stats.periodSelector.${previousOf(period)}`),
      // Both counts run until now.
      value: previous === undefined ? undefined : Math.max(0, previous - (current ?? 0)),
    },
  });

  return (
    <View>
      <ProSectionTitle size="h4">{proT('stats.title')}</ProSectionTitle>
      <PeriodSelector
        data={PERIODS.map(([value, key]) => ({ value, label: proT(`stats.periodSelector.${key}`) }))}
        value={period}
        onChange={setPeriod}
      />
      <View style={styles.blocks}>
        <ProStatBlock isOutline label={proT('stats.viewsStat')} {...blockOf(views)} />
        <ProStatBlock isOutline label={proT('stats.contactsStat')} {...blockOf(contacts)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { gap: METRICS.SPACING_16, marginTop: METRICS.SPACING_4 } });
