import type { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isRecord } from '@/core/isRecord';
import { mergeStateDeepRight } from '@/core/merge';
import type { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { LocationSelection } from '@/domain/location/model/LocationValue';

export type IntRange = { min?: number; max?: number };

/** Each end is a calendar day or the timestamp of a local midnight: read them with `readDateRange`. */
export type DateRange = { startDate?: string; endDate?: string };

/** The map's area, in decimal degrees: the minima are its south-west corner. */
export type BoundingBoxFilters = Record<(typeof CORNERS)[number], string>;

const CORNERS = ['latitude_min', 'latitude_max', 'longitude_min', 'longitude_max'] as const;

/** Merged into a search, it clears the map's area. */
export const NO_BOUNDING_BOX: ActiveFilters = Object.fromEntries(CORNERS.map((corner) => [corner, undefined]));

/** One search. A field without a value reads as absent, except in a merge, where it clears. */
export type ActiveFilters = Partial<BoundingBoxFilters> & {
  /** What the member typed: the one field that no filter defines. */
  terms?: string;
  /** The empty text stands for all categories. */
  category?: CategoryEnum | '';
  location?: LocationSelection;
  type?: ClassifiedsTypes;
  owner_type?: string[];
  language?: string[];
  price?: IntRange;

  realestate_rent?: IntRange;
  realestate_property_type?: string[];
  realestate_area?: IntRange;
  realestate_nb_rooms?: string[];
  realestate_energy_class?: string[];
  realestate_greenhouse_gas?: string[];
  /** Of a property, despite its name: holidays have `vacations_min_nb_bedroom`. */
  vacations_nb_bedroom?: string[];

  vacations_discount?: boolean;
  vacations_rentals_dates?: DateRange;
  vacations_guest_rooms_nightly_price?: IntRange;
  vacations_rentals_weekly_price?: IntRange;
  vacations_rentals_accommodation_type?: string[];
  vacations_min_nb_bedroom?: number;
  vacations_equipments_and_services?: string[];
  min_nb_sleeping_place?: number;

  event_nb_event_tickets?: IntRange;
  event_nb_travel_tickets?: IntRange;
  event_travel_date?: DateRange;
  event_date?: DateRange;

  childcare_hourly_price?: IntRange;
  job_monthly_salary?: IntRange;
  clothing_women_size?: string[];
  clothing_men_size?: string[];
  clothing_children_size?: string[];
  vehicles_number_kilometers?: IntRange;
  vehicles_registration_year?: IntRange;
};

export type FilterFieldName = Exclude<keyof ActiveFilters, 'terms'>;

export type HomeFilters = Pick<ActiveFilters, 'location'>;

/** A search, or the values of a form in which one is edited. */
export type FilterFields = { readonly [Name in keyof ActiveFilters]?: unknown };

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    ActiveFilters: ActiveFilters;
  }
}

/** False for nothing, 0, false, and for a text, a list or a record that is empty. */
export const isFilterSet = (value: unknown) =>
  Array.isArray(value) || isRecord(value) ? Object.keys(value).length > 0 : !!value;

/** An empty text counts as a corner. */
export const savedSearchHasABoundingBox = (search: FilterFields) =>
  CORNERS.every((corner) => search[corner] !== undefined && search[corner] !== null);

export const hasFiltersBoundingBox = (search: FilterFields) => CORNERS.every((corner) => !!search[corner]);

// Merged field by field, a new place would keep parts of the old one, and a new arrival the old departure.
const REPLACED_WHOLE = ['location', 'vacations_rentals_dates', 'event_date', 'event_travel_date'] as const;

/** A field that the changes lack is kept; one that they hold without a value is cleared. */
export function mergeFilters(filters: ActiveFilters, changes: ActiveFilters): ActiveFilters {
  const kept = { ...filters };
  for (const name of REPLACED_WHOLE) if (name in changes) delete kept[name];
  return mergeStateDeepRight(kept, changes);
}
