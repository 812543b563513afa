/*
 * Chooses which fields the creation form asks for an ad, from the ad's category. The category is
 * looked up in a table of schemas; the schema found is called with the ad and returns lists of
 * fields under step names, which `buildSteps` turns into the step handed back. Some schemas also
 * look at feature flags, at the signed-in member or at where the creation was started, and read
 * them during the call. The same ad can therefore give another form later, so a result kept by a
 * caller may go stale.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { JobArray } from '@/domain/classified/model/categories/categoryGroups';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import {
  ClassifiedCreationSelectors,
  NewClassifiedSourceEnum,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { CURRENCIES_ENUM, getDefaultCurrency } from '@/i18n/money/currencies';
import * as specific from '../fields/categoryFields';
import * as general from '../fields/generalFields';
import type { AdCreationStep, AdField } from './AdCreationStep';
import { buildSteps, isOffer, unlessFree, USUAL_VISIBILITY_FIELDS, type Schema } from './buildSteps';
import * as property from './propertySchemas';

/**
 * Takes the key of the enum rather than its value, so a misspelt flag doesn't compile. The flag is
 * read at each call: a schema must ask from inside its function, not while the module loads.
 */
const isFlagOn = (flag: keyof typeof NewFeaturesEnum) => FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum[flag]);

/**
 * Works in two stages: the fields are fixed once, while the table below is built, and the inner
 * function runs for each ad. Only the price goes through `unlessFree`; the extras are listed
 * whatever the ad costs.
 */
const schemaWithPrice =
  (price: AdField, ...extras: AdField[]): Schema =>
  (ad) => ({ details: unlessFree(ad, price), extras });

const schemaWithUsualPrice = (...extras: AdField[]) => schemaWithPrice(general.PriceField, ...extras);

/** These alone may be kept to the author's network. */
const networkSchema =
  (...extras: AdField[]): Schema =>
  (ad) => ({
    ...schemaWithUsualPrice(...extras)(ad),
    visibility: [general.LocationField, general.VisibilityField, general.AdvantageField],
  });

/**
 * The hourly price is listed directly here, without `unlessFree`. An offer is asked for a
 * birthday, and whatever `isOffer` turns down is asked about the children instead.
 */
const BabySittingSchema: Schema = (ad) => ({
  details: [general.PriceHoursField],
  extras: [isOffer(ad) ? specific.BirthdayField : specific.ChildrenField],
});

const JobSchema: Schema = (ad) => {
  // An ad without a status counts as a draft and so gets the questions if the flag is on. With the
  // flag on, a published ad with a contract type gets them too, while a published one without it
  // ends with an empty `details`.
  const { ownerType, contractType, publicationStatus = ClassifiedPublicationStatus.DRAFT } = ad;
  // An ad that went online before these questions existed goes on without them.
  const hasDetails =
    isFlagOn('PRO_PROFILE__JOB_CATEGORY_MIGRATION') &&
    (publicationStatus === ClassifiedPublicationStatus.DRAFT || !!contractType);
  // The source comes from the store, not from the ad. A creation begun in the pro profile leaves
  // `false` in place of the business sector, which is how these lists mark a field that isn't
  // asked.
  const source = ClassifiedCreationSelectors.source(storeAccess.getState());
  const employerFields = [
    source !== NewClassifiedSourceEnum.PRO_PROFILE && specific.BusinessSectorField,
    specific.MinimumExperienceField,
    specific.EducationLevelField,
    specific.WorkingTimeTypeField,
  ];
  // Only an individual is spared the employer's questions. An ad whose owner type isn't set yet
  // gets them, since the test is for INDIVIDUAL and not for PRO.
  const details = [specific.ContractTypeField, ...(ownerType === OwnerTypes.INDIVIDUAL ? [] : employerFields)];
  // Independent of `hasDetails`: a professional's published offer may show the network field
  // although its `details` are empty.
  const tellsNetwork = isFlagOn('PRO_PROFILE__BRELLAN_NETWORK_JOB') && isOffer(ad) && ownerType === OwnerTypes.PRO;

  return {
    details: hasDetails ? unlessFree(ad, ...details) : [],
    visibility: [...USUAL_VISIBILITY_FIELDS, tellsNetwork && specific.BrellanNetworkField],
  };
};

/** Such a sale is open to agencies without its owner being asked. */
export const hasMandatoryAgencyCalls = ({ category, ownerType }: NewClassified) =>
  isFlagOn('PRO_PROFILE__MANDATORY_AGENCY_CALLS') &&
  category === CategoryEnum.REALESTATE_BUY &&
  (ownerType === OwnerTypes.INDIVIDUAL || ownerType === OwnerTypes.PRO);

/**
 * The two schemas differ in the contact step alone. An ad without an owner type falls to
 * `SaleSchema`, as the test above accepts only the two types it names.
 */
const saleSchema: Schema = (ad) =>
  hasMandatoryAgencyCalls(ad) ? property.SaleSchemaMandatoryAgencyCalls(ad) : property.SaleSchema(ad);

/** Online booking is in euros only. */
const vacationRentalSchema: Schema = (ad) => {
  // The member's country decides, not the place of the rental. With nobody signed in or no country
  // known, the form without booking is used, the same as for a country with another currency.
  const country = CurrentUserSelectors.currentUser(storeAccess.getState())?.country;
  return country && getDefaultCurrency(country) === CURRENCIES_ENUM.EUR
    ? property.VacationRentalSchema(ad)
    : property.VacationRentalSchemaWithoutSecureBooking(ad);
};

// prettier-ignore
const PLAIN_GOODS: CategoryEnum[] = [
  'vehicles__accessories', 'hobbies__sports', 'hobbies__books', 'hobbies__music', 'hobbies__bicycles',
  'hobbies__collection', 'hobbies__toys', 'hobbies__other', 'home__antiques', 'home__furniture', 'home__cooking',
  'home__electronics', 'home__audio_video', 'home__diy', 'home__gardening', 'home__food_wine', 'home__beauty',
  'home__medical', 'home__school', 'clothing__jewellery', 'clothing__luggage', 'clothing__baby', 'animals',
];

/**
 * The first row that holds the category wins, so a category put in two rows would follow the upper
 * one. A new category needs a row here, or `getAdCreationSchema` returns null for it. Entries are
 * functions still to be called with an ad, which is why the `schemaWith…` helpers are called here
 * and the named schemas are not.
 */
const SCHEMAS: [categories: readonly CategoryEnum[], Schema][] = [
  [[CategoryEnum.REALESTATE_BUY], saleSchema],
  [[CategoryEnum.REALESTATE_RENT], property.RentSchema],
  [[CategoryEnum.REALESTATE_FLATSHARE], property.ShareSchema],
  [[CategoryEnum.VACATIONS_RENTALS], vacationRentalSchema],
  [[CategoryEnum.VACATIONS_GUEST_ROOM], property.VacationGuestRoomRentalSchema],
  [JobArray, JobSchema],
  [[CategoryEnum.SERVICE_BABYSITTING], BabySittingSchema],
  [[CategoryEnum.SERVICE_TEACHING], schemaWithPrice(general.PriceHoursField)],
  [[CategoryEnum.SERVICE_CAR_SHARING], schemaWithUsualPrice(specific.PlacesField)],
  [[CategoryEnum.SERVICE_ONE_TIME], schemaWithPrice(general.ServicePriceField)],
  [[CategoryEnum.SERVICE_EVENTS], schemaWithUsualPrice(specific.GuestsField)],
  [
    [CategoryEnum.VEHICLES_COLLECTION, CategoryEnum.VEHICLES_CARS, CategoryEnum.VEHICLES_BIKES],
    schemaWithUsualPrice(specific.KilometersField, specific.YearOfCirculationField),
  ],
  [[CategoryEnum.VEHICLES_BOATS], schemaWithUsualPrice(specific.YearOfCirculationField)],
  [[CategoryEnum.HOME_COMPUTER], schemaWithUsualPrice(specific.YearField)],
  [[CategoryEnum.CLOTHING_CHILDREN], schemaWithUsualPrice(specific.ClothingSizeBabyChildField)],
  [[CategoryEnum.CLOTHING_WOMEN], schemaWithUsualPrice(specific.ClothingSizeWomenField)],
  [[CategoryEnum.CLOTHING_MEN], schemaWithUsualPrice(specific.ClothingSizeMenField)],
  [[CategoryEnum.EVENT_TRANPORTATION], networkSchema(specific.TicketsField, specific.EventTravelDateField)],
  [[CategoryEnum.EVENT_TICKETS], networkSchema(specific.TicketsField, specific.EventDateField)],
  [[CategoryEnum.EVENT_PRIVATESALES], networkSchema(specific.EventDateField)],
  [[CategoryEnum.NON_PROFIT], networkSchema()],
  [PLAIN_GOODS, schemaWithUsualPrice()],
];

/** The first of the steps that the ad asks for, given the member and the flags of this moment. */
export function getAdCreationSchema(ad?: NewClassified | null): AdCreationStep | null {
  // An ad that is missing or has no category matches no row; the empty array then lets the
  // destructuring yield an undefined schema instead of failing.
  const [, schema] = SCHEMAS.find(([categories]) => ad?.category && categories.includes(ad.category)) ?? [];
  // Null covers three cases alike: no ad, no category yet, and a category without a row.
  return ad && schema ? buildSteps(schema(ad)) : null;
}
