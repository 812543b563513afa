/*
 * Types the answer to a query for ads by status, registers it among the catalogue's answers, and
 * normalizes each ad in it while the count and the aggregations pass through unchanged.
 */
import type { NewClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';
import type { AdsOfStatus } from '@/domain/pros/store/profile/ProProfileState';

interface ClassifiedsByStatusResponse extends Pick<AdsOfStatus, 'aggregations'> {
  items?: NewClassifiedResponse[];
  nbItems: number;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProClassifiedsByStatus: ClassifiedsByStatusResponse;
  }
}

/**
 * A missing list stays undefined rather than becoming empty, so callers supply their own default.
 */
export const normalizeClassifiedsByStatus = ({ items, nbItems, aggregations }: ClassifiedsByStatusResponse) => ({
  items: items?.map((ad) => normalizeNewClassifiedResponse(ad)),
  nbItems,
  aggregations,
});
