import { useCallback, useEffect, useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { previousOf, ProViewsStatsPeriod, startsOf } from '../model/statsPeriods';
import { ProViewsStatsSelectors, ProViewsStatsSlice } from '../store/ProViewsStatsSlice';

const { getProViewsStatsRequest } = ProViewsStatsSlice.actions;

/** Asks for the visits of a period that ends now. */
export const requestViewsOf = (proProfileId: string, period: ProViewsStatsPeriod) =>
  getProViewsStatsRequest({ proProfileId, since: startsOf(period).since, period });

interface ViewsQuery {
  proProfileId?: string;
  period: ProViewsStatsPeriod;
  withPreviousPeriod?: boolean;
}

/** The visits since the start of a period, and since that of the one before. Each is missing until it has come. */
export function useGetProViewsStatsFromPeriod({ proProfileId, period, withPreviousPeriod }: ViewsQuery) {
  const dispatch = useDispatch();
  const isOn = !!useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__STATS_DASHBOARD_RECENT_ACTIVITY)?.isUsed;
  const counts = useTypedSelector(ProViewsStatsSelectors.viewsStatsByPeriod);
  const hasFailed = useTypedSelector((state) => !!ProViewsStatsSelectors.hasFailedByPeriod(state)[period]);
  const starts = useMemo(() => startsOf(period), [period]);

  const load = useCallback(() => {
    if (!proProfileId || !isOn) return;
    dispatch(getProViewsStatsRequest({ proProfileId, since: starts.since, period }));
    if (withPreviousPeriod)
      dispatch(getProViewsStatsRequest({ proProfileId, since: starts.previousSince, period: previousOf(period) }));
  }, [dispatch, proProfileId, period, starts, withPreviousPeriod, isOn]);
  useEffect(load, [load]);

  return { current: counts[period], previous: counts[previousOf(period)], starts, retry: hasFailed ? load : undefined };
}

/** All counts that are held. It asks for those of the last week and the last day. */
export function useGetProViewsStatsByPeriod({ proProfileId }: { proProfileId?: string }) {
  const dispatch = useDispatch();
  const isOn = useFeatureFlag(NewFeaturesEnum.PRO_PROFILE__STATS_DASHBOARD_HEADER)?.isUsed;

  const load = useEffectEvent(() => {
    if (!proProfileId || !isOn) return;
    dispatch(requestViewsOf(proProfileId, ProViewsStatsPeriod.ONE_WEEK));
    dispatch(requestViewsOf(proProfileId, ProViewsStatsPeriod.ONE_DAY));
  });
  useEffect(() => load(), [proProfileId]);

  return useTypedSelector(ProViewsStatsSelectors.viewsStatsByPeriod);
}
