import {
  validateBirthdate,
  validateEventDate,
  validateProReviewDate,
  validateRentalAvailabilityDate,
  validateYear,
} from './dateChecks';
import { validatePhoneNumber, validatePhoneText } from './phoneChecks';
import { createValidationRules } from './RuleSet';
import { check, validatorText, type ValidatorKey } from './ValidationResult';

const required = () => validatorText('errorMandatory');

// Some messages name their bound, as `count` or as `minNumber`.
const lengthLimit = (value: number, key: ValidatorKey) => ({
  value,
  message: () => validatorText(key, { count: value, minNumber: value }),
});

const EMAIL = { value: /^[A-Z0-9._%+'-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i, message: () => validatorText('errorMailFormat') };
const DIGITS = { value: /^\d+$/, message: () => validatorText('errorNotANumber') };

/** Blanks around a text don't count. Fails without a message. */
const hasCharacters = (count: number) => (text?: string) => (text ?? '').trim().length >= count;
const isNotEmpty = (value: unknown) => (Array.isArray(value) ? value.length > 0 : !!value) || required();

/** The limits of the application's forms. */
export const rules = createValidationRules({
  firstName: { name: 'firstName', required, minLength: lengthLimit(1, 'errorFirstName') },
  lastName: { name: 'lastName', required, minLength: lengthLimit(1, 'errorLastName') },
  email: { name: 'email', required, pattern: EMAIL },
  password: { name: 'password', required, minLength: lengthLimit(6, 'errorPasswordMinLength') },
  referralLink: {
    name: 'referralLink',
    required,
    minLength: lengthLimit(3, 'errorReferralLinkMinLength'),
    validate: { referralLinkErrors: hasCharacters(3) },
  },
  phone: { name: 'phone', validate: { phoneErrors: check(validatePhoneNumber) } },
  birthdate: { name: 'birthdate', validate: { wrongDate: check(validateBirthdate) } },
  ratingDate: { name: 'ratingDate', validate: { wrongDate: check(validateProReviewDate) } },
  ratingText: { name: 'ratingText', required, minLength: lengthLimit(10, 'errorProMinLength') },
  reviewAnswerText: { name: 'reviewAnswerText', required, minLength: lengthLimit(10, 'errorProMinLength') },
  askRatingText: { name: 'askRatingText', required, minLength: lengthLimit(10, 'errorProMinLength') },
  ClassifiedCreationTitle: {
    name: 'title',
    required,
    minLength: lengthLimit(10, 'classifiedCreation.titleMinLength'),
    maxLength: lengthLimit(110, 'classifiedCreation.titleMaxLength'),
  },
  ClassifiedCreationDescription: {
    name: 'description',
    minLength: lengthLimit(20, 'classifiedCreation.descriptionMinLength'),
  },
  ClassifiedCreationEquipmentsRequired: { name: 'equipments', required, validate: { notEmpty: isNotEmpty } },
  ClassifiedCreationFeeSchedule: {
    name: 'feeSchedule',
    maxLength: lengthLimit(70, 'classifiedCreation.titleMaxLength'),
  },
  ClassifiedCreationYear: { name: 'purchaseYear', validate: { wrongDate: check(validateYear) } },
  ClassifiedCreationYearRequired: { name: 'purchaseYear', required, validate: { wrongDate: check(validateYear) } },
  ClassifiedCreationBirthday: { name: 'birthday', required, validate: { wrongDate: check(validateBirthdate) } },
  ClassifiedCreationEventDateRequired: {
    name: 'eventDate',
    required,
    validate: { wrongDate: check(validateEventDate) },
  },
  ClassifiedCreationEventDate: { name: 'eventDate', validate: { wrongDate: check(validateEventDate) } },
  supportMessage: {
    name: 'supportMessage',
    required,
    minLength: lengthLimit(10, 'errorSupoortMessageMinLength'),
    validate: { supportMessageErrors: hasCharacters(10) },
  },
  reviewText: { name: 'text', required, minLength: lengthLimit(50, 'reviews.errorMinLength') },
  ClassifiedCreateRentalAvailabilityDateRequired: {
    name: 'rentalAvailabilityDate',
    required,
    validate: { wrongDate: check(validateRentalAvailabilityDate) },
  },
  ClassifiedCreateProProfileTitle: {
    name: 'title',
    required,
    minLength: lengthLimit(5, 'classifiedCreateProProfileTitle.errorMinLength'),
  },
  SponsorRecommendationComment: {
    name: 'comment',
    required,
    minLength: lengthLimit(10, 'errorSupoortMessageMinLength'),
    maxLength: lengthLimit(1000, 'errorSupoortMessageMaxLength'),
  },
  SponsorRecommendationResponse: {
    name: 'response',
    required,
    minLength: lengthLimit(50, 'errorSupoortMessageMinLength'),
    maxLength: lengthLimit(1000, 'errorSupoortMessageMaxLength'),
  },
  BottomSheetNewTenantLastName: { name: 'lastName', required, minLength: lengthLimit(1, 'errorLastName') },
  BottomSheetNewTenantFirstName: { name: 'firstName', required, minLength: lengthLimit(1, 'errorFirstName') },
  BottomSheetNewTenantEmail: { name: 'email', pattern: EMAIL },
  TenantPersonFirstName: { name: 'tenantPersonFirstName', required, minLength: lengthLimit(1, 'errorFirstName') },
  TenantPersonLastName: { name: 'tenantPersonLastName', required, minLength: lengthLimit(1, 'errorLastName') },
  TenantPersonEmail: { name: 'tenantPersonEmail', pattern: EMAIL },
  TenantPersonPhone: {
    name: 'tenantPersonPhone',
    required: false,
    validate: { tenantPersonPhoneErrors: check(validatePhoneText) },
  },
  TenantPersonRevenueAmount: { name: 'tenantPersonRevenueAmount', required, pattern: DIGITS },

  greetings: { name: 'greetings', required },
  address: { name: 'address', required },
  city: { name: 'city', required },
  civility: { name: 'civility', required },
  ClassifiedCreationLocation: { name: 'location', required },
  ClassifiedCreationPriceRequired: { name: 'price', required },
  ClassifiedCreationCurrency: { name: 'price', required },
  ClassifiedCreationBedroomsRequired: { name: 'nbBedrooms', required },
  ClassifiedCreationSleepingPlacesRequired: { name: 'nbSleepingPlaces', required },
  ClassifiedCreationChildren: { name: 'nbChildren', required },
  ClassifiedCreationFurnishedRequired: { name: 'isFurnished', required },
  ClassifiedCreationPlacesRequired: { name: 'nbPlaces', required },
  ClassifiedCreationPiecesRequired: { name: 'nbPieces', required },
  ClassifiedCreationSurfaceRequired: { name: 'nbSquareMeters', required },
  ClassifiedCreationKilometersRequired: { name: 'nbKilometers', required },
  ClassifiedCreationCanvassing: { name: 'openToAgencyCalls', required },
  ClassifiedCreationClothingSize: { name: 'size', required },
  ClassifiedCreationResidenceTypeRequired: { name: 'residenceType', required },
  ClassifiedCreationPropertyTypeRequired: { name: 'propertyType', required },
  ClassifiedCreationDpeRequired: { name: 'dpe', required },
  ClassifiedCreationGesRequired: { name: 'ges', required },
  ClassifiedCreationDefaultPriceTypeRequired: { name: 'defaultPriceType', required },
  ClassifiedCreationDefaultPriceRequired: { name: 'defaultPrice', required },
  ClassifiedCreationDefaultMinimumNightsRequired: { name: 'defaultMinimumNights', required },
  ClassifiedCreationRoomates: { name: 'openToRoomates', required },
  ClassifiedCreationEventTicketsRequired: { name: 'nbTickets', required },
  ClassifiedCreationVisibility: { name: 'visibility', required },
  ClassifiedCreationAdvantage: { name: 'advantage', required },
  ClassifiedCreationContractType: { name: 'contractType', required },
  ClassifiedCreationBusinessSector: { name: 'businessSector', required },
  supportMessageTopic: { name: 'supportMessageTopic', required },
  ClassifiedCreateProProfileCompanyName: { name: 'companyName', required },
  ClassifiedCreateProProfileActivitySector: { name: 'activitySector', required },
  ClassifiedCreateRentalContractTypeRequired: { name: 'rentalContractType', required },
  ClassifiedCreationBrellanNetworkNotificationEnabled: { name: 'brellanNetworkNotificationEnabled', required },
  TenantPersonRelationship: { name: 'tenantPersonRelationship', required },
  TenantPersonRevenueType: { name: 'tenantPersonRevenueType', required },
});

/** @public */
export { rules as validator };
