import { toNewClassifiedLocationResponse } from '@/domain/location/model/LocationValue';
import { toAdvantagesResponse } from '../attributes/Advantage';
import { toBusinessSectorResponse } from '../attributes/BusinessSector';
import type { PlainAttributes } from '../attributes/ClassifiedAttributes';
import { toContractTypeResponse } from '../attributes/ContractType';
import { toEducationLevelResponse } from '../attributes/EducationLevel';
import { toEquipmentListResponse } from '../attributes/Equipment';
import { toMinimumExperienceResponse } from '../attributes/MinimumExperience';
import { toPropertyTypeResponse } from '../attributes/PropertyType';
import { toResidenceTypeResponse } from '../attributes/ResidenceType';
import { toWorkingTimeTypeResponse } from '../attributes/WorkingTimeType';
import { toAdsVisibilityResponse } from '../statuses/AdsVisibility';
import { toClassifiedModerationStatusResponse } from '../statuses/ClassifiedModerationStatus';
import { toClassifiedPaymentStatusResponse } from '../statuses/ClassifiedPaymentStatus';
import { toClassifiedPublicationStatusResponse } from '../statuses/ClassifiedPublicationStatus';
import { toClassifiedStatusResponse } from '../statuses/ClassifiedStatus';
import { toOwnerTypesResponse } from '../statuses/ownerTypeForms';
import { amountOf } from './amountOf';
import type { ClassifiedForm, NewClassifiedResponse } from './NewClassified';

/** `defaultMinimumNights` is none of them: the minimum stay is saved through the rental's calendar. */
// prettier-ignore
const PLAIN_ATTRIBUTES = new Set<string>([
  'arrivalTime', 'birthday', 'defaultPrice', 'defaultPriceType', 'departureTime', 'dpe', 'dpeDate', 'eventDate',
  'feeSchedule', 'ges', 'isInvestorEligible', 'listings', 'nbBedrooms', 'nbChildren', 'nbGuests', 'nbKilometers',
  'nbPieces', 'nbPlaces', 'nbRooms', 'nbSleepingPlaces', 'nbSquareMeters', 'nbTickets', 'openToAgencyCalls',
  'openToRoomates', 'purchaseYear', 'realEstateCompany', 'registrationNumber', 'rentalCharge', 'size',
  'yearOfCirculation', 'brellanNetworkNotificationEnabled', 'rentalContractType', 'rentalAvailabilityDate',
] satisfies (keyof PlainAttributes)[]);

/** A field that isn't set stays out of the body, where its converter would write "unknown" or "other". */
const whenSet = <Value, Wire>(value: Value | null | undefined, convert: (value: Value) => Wire) =>
  value ? convert(value) : undefined;

/** The body that creates or updates an ad. */
export function toNewClassifiedResponse(ad: ClassifiedForm) {
  // prettier-ignore
  const {
    businessSector, contractType, educationLevel, equipments, isFurnished, minimumExperience, propertyType,
    residenceType, workingTimeType, isAnonymous, isFavorite, isPhoneNumberHidden, isPro, isSecureBookingActivated,
    isSmsNotificationEnabled, isUrgent, servedAudiences,
    defaultPricePerNight: _ofCalendar, ...rest
  } = ad;
  const fields = Object.entries(rest);

  return {
    ...Object.fromEntries(fields.filter(([name]) => !PLAIN_ATTRIBUTES.has(name))),
    attributes: {
      ...Object.fromEntries(fields.filter(([name]) => PLAIN_ATTRIBUTES.has(name))),
      furnished: isFurnished,
      businessSector: whenSet(businessSector, toBusinessSectorResponse),
      contractType: whenSet(contractType, toContractTypeResponse),
      educationLevel: whenSet(educationLevel, toEducationLevelResponse),
      equipments: whenSet(equipments, toEquipmentListResponse),
      minimumExperience: whenSet(minimumExperience, toMinimumExperienceResponse),
      propertyType: whenSet(propertyType, toPropertyTypeResponse),
      residenceType: whenSet(residenceType, toResidenceTypeResponse),
      workingTimeType: whenSet(workingTimeType, toWorkingTimeTypeResponse),
    },
    anonymous: isAnonymous,
    favorite: isFavorite,
    phoneNumberHidden: isPhoneNumberHidden,
    pro: isPro,
    secureBookingActivated: isSecureBookingActivated,
    smsNotificationEnabled: isSmsNotificationEnabled,
    urgent: isUrgent,
    advantage: toAdvantagesResponse(ad.advantage),
    description: ad.description?.trim() ? ad.description : undefined,
    price: amountOf(ad.price),
    currency: ad.price?.currency || ad.currency,
    photos: ad.photos?.map(({ uri }) => uri),
    location: whenSet(ad.location, toNewClassifiedLocationResponse),
    ownerType: whenSet(ad.ownerType, toOwnerTypesResponse),
    visibility: whenSet(ad.visibility, (visibility) => toAdsVisibilityResponse(visibility, servedAudiences)),
    status: whenSet(ad.status, toClassifiedStatusResponse),
    moderationStatus: whenSet(ad.moderationStatus, toClassifiedModerationStatusResponse),
    paymentStatus: whenSet(ad.paymentStatus, toClassifiedPaymentStatusResponse),
    publicationStatus: whenSet(ad.publicationStatus, toClassifiedPublicationStatusResponse),
  } as NewClassifiedResponse;
}
