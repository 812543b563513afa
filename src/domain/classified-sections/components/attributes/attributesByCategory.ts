/*
 * Decides which fields of an ad are shown for its category, as tiles or as rows, and in which
 * order. Both getters read one table and return an empty list for a category that is undefined or
 * has no entry, so callers can loop without a check. The keys of that table also tell which record
 * a category's characteristics are read from.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { JobArray } from '@/domain/classified/model/categories/categoryGroups';

export type MainAttribute = 'nbPieces' | 'nbRooms' | 'nbSquareMeters' | 'nbBedrooms' | 'nbSleepingPlaces';

const ENERGY_ROWS = ['dpe', 'ges'] as const;
/**
 * A name added here reaches both holiday categories and also joins HiddenWhenEmptyAttributes.
 */
const STAY_ROWS = ['arrivalTime', 'departureTime', 'equipments'] as const;
const JOB_ROWS = ['contractType', 'businessSector', 'minimumExperience', 'educationLevel', 'workingTimeType'] as const;

/** Without a value these have no row, where the others say that there is no information. */
export const HiddenWhenEmptyAttributes = [...STAY_ROWS, 'feeSchedule', ...JOB_ROWS] as const;

/**
 * Names in the shared lists enter this type by themselves; one that is written straight into a
 * category's rows has to be added here.
 */
export type SecondaryAttribute =
  | (typeof HiddenWhenEmptyAttributes | typeof ENERGY_ROWS)[number]
  | 'propertyType'
  | 'nbPieces'
  | 'nbRooms'
  | 'isFurnished'
  | 'openToRoomates';

interface AttributeNames {
  tiles: readonly MainAttribute[];
  rows: readonly SecondaryAttribute[];
}

/**
 * The same field can change places: nbPieces is a tile for a sale and a row for a rental, where
 * nbRooms is the tile. The job categories share their rows and have no tiles.
 */
const ATTRIBUTES: Partial<Record<CategoryEnum, AttributeNames>> = {
  [CategoryEnum.REALESTATE_BUY]: {
    tiles: ['nbPieces', 'nbSquareMeters'],
    rows: ['propertyType', 'nbRooms', ...ENERGY_ROWS, 'feeSchedule'],
  },
  [CategoryEnum.REALESTATE_FLATSHARE]: {
    tiles: ['nbRooms', 'nbSquareMeters'],
    rows: ['propertyType', 'nbPieces', 'isFurnished', ...ENERGY_ROWS, 'feeSchedule'],
  },
  [CategoryEnum.REALESTATE_RENT]: {
    tiles: ['nbRooms', 'nbSquareMeters'],
    rows: ['propertyType', 'nbPieces', 'isFurnished', 'openToRoomates', ...ENERGY_ROWS, 'feeSchedule'],
  },
  [CategoryEnum.VACATIONS_RENTALS]: { tiles: ['nbBedrooms', 'nbSleepingPlaces'], rows: ['propertyType', ...STAY_ROWS] },
  [CategoryEnum.VACATIONS_GUEST_ROOM]: { tiles: ['nbBedrooms', 'nbSleepingPlaces'], rows: STAY_ROWS },
  ...Object.fromEntries(JobArray.map((job) => [job, { tiles: [], rows: JOB_ROWS }])),
};

/** The categories whose characteristics are fields of the current record. The others have the older one's extra fields. */
export const AttributesCategories = Object.keys(ATTRIBUTES) as CategoryEnum[];

export const getMainAttributes = (category?: CategoryEnum) => (category && ATTRIBUTES[category]?.tiles) || [];
export const getSecondaryAttributes = (category?: CategoryEnum) => (category && ATTRIBUTES[category]?.rows) || [];
