import type { LocationSelection } from '@/domain/location/model/LocationValue';

export interface ProProfileSearchFilters {
  /** A trade or a name. */
  keywords: string;
  location?: LocationSelection;
}

export interface ProProfileSearchQueryFilters {
  filters: ProProfileSearchFilters;
  /** Where the next page starts. */
  offset: number;
  limit: number;
  orderBy?: { key: string; sort: string };
}

/** One entry of the directory. */
export interface ProProfileSearchItem {
  profileId: string;
  avatarUrl?: string;
  /** Both may be missing for a former member. */
  firstName?: string | null;
  lastName?: string | null;
  title: string;
  location?: { address?: string };
  /** A mean of 0 is no rating. */
  reviewStats?: { averageRating?: number; total: number };
}

/** What the profession in a link to the directory stands for. */
export interface ProSearchJobParams {
  filters: { keywords: string };
}

/** The same for its place. */
export interface ProSearchLocationParams {
  label: string;
  filters: { location: LocationSelection };
}
