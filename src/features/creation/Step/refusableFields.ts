import type { ClassifiedTextKey } from '@/domain/classified/model/fields/texts';

/** The fields that a refused publication may name. Each is its own key for `getClassifiedTranslation`. */
export const i18nextKeys = [
  'birthday',
  'businessSector',
  'contractType',
  'educationLevel',
  'eventDate',
  'isFurnished',
  'minimumExperience',
  'nbChildren',
  'nbGuests',
  'nbKilometers',
  'nbPieces',
  'nbPlaces',
  'nbRooms',
  'nbSquareMeters',
  'nbTickets',
  'openToAgencyCalls',
  'openToRoomates',
  'propertyType',
  'purchaseYear',
  'rentalCharge',
  'size',
  'yearOfCirculation',
  'isInvestorEligible',
  'listings',
  'realEstateCompany',
  'advantage',
  'location',
  'phoneNumber',
  'price',
  'title',
  'visibility',
  'workingTimeType',
] as const satisfies ClassifiedTextKey[];

export const isNamedField = (field: string): field is (typeof i18nextKeys)[number] =>
  i18nextKeys.some((key) => key === field);
