import type { ApiResponse } from '@/core/ApiResponse';
import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { contactsOf, normalizeProClassifiedsStatsResponse } from '../model/ClassifiedStats';
import { ProClassifiedsStatsSlice } from '../store/ProClassifiedsStatsSlice';
import { ProContactsSlice } from '../store/ProContactsSlice';
import { ProViewsStatsSlice } from '../store/ProViewsStatsSlice';

const views = ProViewsStatsSlice.actions;
const adStats = ProClassifiedsStatsSlice.actions;
const contacts = ProContactsSlice.actions;

export function* getProViewsStats(
  platform: PlatformClient,
  { payload: { proProfileId, since, period } }: ReturnType<typeof views.getProViewsStatsRequest>,
) {
  yield* ask(() => platform.getProViewsStats({ profileId: proProfileId, since }), {
    success: ({ visitCount }) => views.getProViewsStatsSuccess({ period, stats: visitCount }),
    failure: (error) => views.getProViewsStatsFailure({ period, error }),
  });
}

export function* getProClassifiedsStats(
  platform: PlatformClient,
  { payload: { proProfileId, classifiedUuids } }: ReturnType<typeof adStats.getProClassifiedsStatsRequest>,
) {
  yield* ask(() => platform.getProClassifiedsStats({ profileId: proProfileId, classifiedUuids }), {
    success: (body) => adStats.getProClassifiedsStatsSuccess({ items: normalizeProClassifiedsStatsResponse(body) }),
    failure: (error) => adStats.getProClassifiedsStatsFailure({ classifiedUuids, error }),
  });
}

/** Their uuids travel in an address, which servers keep short. */
const ADS_PER_REQUEST = 50;

/** Goes through all the ads of a profile, offline ones too. One refusal fails the whole: half a count would be wrong. */
export function* getProContacts(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof contacts.getProContactsRequest>,
) {
  const times: number[] = [];
  let next: number | undefined = 1;

  async function contactsOfPage(page: number): Promise<ApiResponse<{ dates: string[]; hasMore: boolean }>> {
    const list = await platform.getProClassifiedsByStatus({
      profileId: proProfileId,
      page,
      itemsPerPage: ADS_PER_REQUEST,
    });
    if (!list.ok) return list;
    const classifiedUuids = list.data?.items?.flatMap(({ uuid }) => uuid || []) ?? [];
    if (!classifiedUuids.length) return { ok: true, data: { dates: [], hasMore: false } };

    const stats = await platform.getProClassifiedsStats({ profileId: proProfileId, classifiedUuids });
    if (!stats.ok) return stats;
    const dates = stats.data?.items.flatMap(contactsOf).map(({ date }) => date) ?? [];
    return { ok: true, data: { dates, hasMore: page * ADS_PER_REQUEST < (list.data?.aggregations?.all ?? 0) } };
  }

  while (next) {
    const page: number = next;
    next = undefined;
    yield* ask(() => contactsOfPage(page), {
      failure: (error) => contacts.getProContactsFailure({ proProfileId, error }),
      success({ dates, hasMore }) {
        times.push(...dates.map(Date.parse));
        if (hasMore) next = page + 1;
        return hasMore ? [] : contacts.getProContactsSuccess({ proProfileId, times });
      },
    });
  }
}
