/*
 * Answers, for one field of the ad form, whether it must be filled in for a given category and
 * type. A few fields have a rule of their own in the switch; the others are looked up in two
 * lists. A field that is in neither list is required for every type.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isCategoryIn, JobArray, VacationArray } from '../categories/categoryGroups';
import { ClassifiedsTypes } from '../categories/ClassifiedsTypes';
import type { ClassifiedField } from '../records/NewClassified';

// prettier-ignore
const REQUIRED_IN_OFFERS: ClassifiedField[] = [
  'defaultPrice', 'defaultPriceType', 'eventDate', 'nbBedrooms', 'nbPlaces', 'nbSleepingPlaces', 'nbSquareMeters',
  'nbTickets', 'residenceType', 'propertyType',
];

// prettier-ignore
const OPTIONAL_FIELDS: ClassifiedField[] = [
  'arrivalTime', 'departureTime', 'description', 'dpeDate', 'feeSchedule', 'isFurnished', 'isSecureBookingActivated',
  'nbGuests', 'nbPieces', 'nbRooms', 'phoneNumber', 'photos', 'purchaseYear', 'registrationNumber', 'rentalCharge',
];

const PRICE_OPTIONAL_IN = [
  ...JobArray,
  CategoryEnum.SERVICE_ONE_TIME,
  CategoryEnum.EVENT_PRIVATESALES,
  CategoryEnum.EVENT_TICKETS,
  CategoryEnum.REALESTATE_BUY_NEW,
];

/** Whether the creation form demands the field. Until category and type are known, it demands all. */
export function isRequired(field: ClassifiedField, category?: CategoryEnum | null, type?: ClassifiedsTypes | null) {
  // Comes before the lists, so that even a field of `OPTIONAL_FIELDS` counts as required here.
  if (!category || !type) return true;
  const isOffer = type === ClassifiedsTypes.OFFERS_TYPE;
  switch (field) {
    case 'price':
      return isOffer && !isCategoryIn(PRICE_OPTIONAL_IN, category);
    // The type plays no part here: a search for a car needs its kilometers as much as an offer
    // does, unlike `yearOfCirculation`.
    case 'nbKilometers':
      return category !== CategoryEnum.VEHICLES_COLLECTION;
    case 'yearOfCirculation':
      return isOffer && category !== CategoryEnum.VEHICLES_COLLECTION;
    case 'equipments':
      return isOffer && isCategoryIn(VacationArray, category);
    default:
      // The first list wins over the second. `nbSquareMeters` is required in an offer and not in
      // an exchange, `description` in neither, `location` in both. A field newly added to the type
      // is therefore mandatory until it is listed or given a case.
      return REQUIRED_IN_OFFERS.includes(field) ? isOffer : !OPTIONAL_FIELDS.includes(field);
  }
}
