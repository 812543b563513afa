import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { JobArray } from '@/domain/classified/model/categories/categoryGroups';

export type MainAttribute = 'nbPieces' | 'nbRooms' | 'nbSquareMeters' | 'nbBedrooms' | 'nbSleepingPlaces';

const DIAGNOSIS = ['dpe', 'ges'] as const;
const STAY = ['arrivalTime', 'departureTime', 'equipments'] as const;
const JOB = ['contractType', 'businessSector', 'minimumExperience', 'educationLevel', 'workingTimeType'] as const;

/** Without a value these have no row, where the others say that there is no information. */
export const HiddenWhenEmptyAttributes = [...STAY, 'feeSchedule', ...JOB] as const;

export type SecondaryAttribute =
  | (typeof HiddenWhenEmptyAttributes | typeof DIAGNOSIS)[number]
  | 'propertyType'
  | 'nbPieces'
  | 'nbRooms'
  | 'isFurnished'
  | 'openToRoomates';

interface Lists {
  tiles: readonly MainAttribute[];
  rows: readonly SecondaryAttribute[];
}

const ATTRIBUTES: Partial<Record<CategoryEnum, Lists>> = {
  [CategoryEnum.REALESTATE_BUY]: {
    tiles: ['nbPieces', 'nbSquareMeters'],
    rows: ['propertyType', 'nbRooms', ...DIAGNOSIS, 'feeSchedule'],
  },
  [CategoryEnum.REALESTATE_FLATSHARE]: {
    tiles: ['nbRooms', 'nbSquareMeters'],
    rows: ['propertyType', 'nbPieces', 'isFurnished', ...DIAGNOSIS, 'feeSchedule'],
  },
  [CategoryEnum.REALESTATE_RENT]: {
    tiles: ['nbRooms', 'nbSquareMeters'],
    rows: ['propertyType', 'nbPieces', 'isFurnished', 'openToRoomates', ...DIAGNOSIS, 'feeSchedule'],
  },
  [CategoryEnum.VACATIONS_RENTALS]: { tiles: ['nbBedrooms', 'nbSleepingPlaces'], rows: ['propertyType', ...STAY] },
  [CategoryEnum.VACATIONS_GUEST_ROOM]: { tiles: ['nbBedrooms', 'nbSleepingPlaces'], rows: STAY },
  ...Object.fromEntries(JobArray.map((job) => [job, { tiles: [], rows: JOB }])),
};

/** The categories whose characteristics are fields of the current record. The others have the older one's extra fields. */
export const AttributesCategories = Object.keys(ATTRIBUTES) as CategoryEnum[];

export const getMainAttributes = (category?: CategoryEnum) => (category && ATTRIBUTES[category]?.tiles) || [];
export const getSecondaryAttributes = (category?: CategoryEnum) => (category && ATTRIBUTES[category]?.rows) || [];
