import { fromHundredths } from '@/core/hundredths';
import { vacationPublicApi } from '@/services/microservices/serviceClients';
import type { NewClassified } from './NewClassified';
import { isLetByWeek } from './nightPriceOf';

export interface CalendarDefaultsResponse {
  defaultMinNights?: number;
  defaultPriceNight100?: number | null;
}

/**
 * A vacation rental with the price and minimum stay of its calendar, which prevail; as it is when that can't be read. One
 * let by the week keeps its own price, since the calendar has a night's.
 */
export async function mergeWithCalendar<Ad extends NewClassified>(ad: Ad): Promise<Ad> {
  if (!ad.uuid) return ad;
  const answer = await vacationPublicApi.get<CalendarDefaultsResponse>('/public/classified/{classifiedId}/calendar', {
    path: { classifiedId: ad.uuid },
  });
  if (!answer.ok || !answer.data) return ad;

  const { defaultMinNights, defaultPriceNight100 } = answer.data;
  const price = defaultPriceNight100 ? fromHundredths(defaultPriceNight100) : undefined;
  return {
    ...ad,
    defaultMinimumNights: defaultMinNights,
    ...(isLetByWeek(ad) ? { defaultPricePerNight: price } : { defaultPrice: price }),
  };
}
