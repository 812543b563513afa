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
import * as own from '../fields/categoryFields';
import * as general from '../fields/generalFields';
import type { AdCreationStep, AdField } from './AdCreationStep';
import { chainOf, isOffer, unlessFree, USUAL_VISIBILITY, type Schema } from './chainOf';
import * as property from './propertySchemas';

const isOn = (flag: keyof typeof NewFeaturesEnum) => FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum[flag]);

const priced =
  (price: AdField, ...extras: AdField[]): Schema =>
  (ad) => ({ details: unlessFree(ad, price), extras });

const plain = (...extras: AdField[]) => priced(general.PriceField, ...extras);

/** These alone may be kept to the author's network. */
const intimate =
  (...extras: AdField[]): Schema =>
  (ad) => ({
    ...plain(...extras)(ad),
    visibility: [general.LocationField, general.VisibilityField, general.AdvantageField],
  });

const BabySittingSchema: Schema = (ad) => ({
  details: [general.PriceHoursField],
  extras: [isOffer(ad) ? own.BirthdayField : own.ChildrenField],
});

const JobSchema: Schema = (ad) => {
  const { ownerType, contractType, publicationStatus = ClassifiedPublicationStatus.DRAFT } = ad;
  // An ad that went online before these questions existed goes on without them.
  const hasDetails =
    isOn('PRO_PROFILE__JOB_CATEGORY_MIGRATION') &&
    (publicationStatus === ClassifiedPublicationStatus.DRAFT || !!contractType);
  const source = ClassifiedCreationSelectors.source(storeAccess.getState());
  const ofEmployer = [
    source !== NewClassifiedSourceEnum.PRO_PROFILE && own.BusinessSectorField,
    own.MinimumExperienceField,
    own.EducationLevelField,
    own.WorkingTimeTypeField,
  ];
  const details = [own.ContractTypeField, ...(ownerType === OwnerTypes.INDIVIDUAL ? [] : ofEmployer)];
  const tellsNetwork = isOn('PRO_PROFILE__BRELLAN_NETWORK_JOB') && isOffer(ad) && ownerType === OwnerTypes.PRO;

  return {
    details: hasDetails ? unlessFree(ad, ...details) : [],
    visibility: [...USUAL_VISIBILITY, tellsNetwork && own.BrellanNetworkField],
  };
};

/** Such a sale is open to agencies without its owner being asked. */
export const hasMandatoryAgencyCalls = ({ category, ownerType }: NewClassified) =>
  isOn('PRO_PROFILE__MANDATORY_AGENCY_CALLS') &&
  category === CategoryEnum.REALESTATE_BUY &&
  (ownerType === OwnerTypes.INDIVIDUAL || ownerType === OwnerTypes.PRO);

const sale: Schema = (ad) =>
  hasMandatoryAgencyCalls(ad) ? property.SaleSchemaMandatoryAgencyCalls(ad) : property.SaleSchema(ad);

/** Online booking is in euros only. */
const vacationRental: Schema = (ad) => {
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

const SCHEMAS: [categories: readonly CategoryEnum[], Schema][] = [
  [[CategoryEnum.REALESTATE_BUY], sale],
  [[CategoryEnum.REALESTATE_RENT], property.RentSchema],
  [[CategoryEnum.REALESTATE_FLATSHARE], property.ShareSchema],
  [[CategoryEnum.VACATIONS_RENTALS], vacationRental],
  [[CategoryEnum.VACATIONS_GUEST_ROOM], property.VacationGuestRoomRentalSchema],
  [JobArray, JobSchema],
  [[CategoryEnum.SERVICE_BABYSITTING], BabySittingSchema],
  [[CategoryEnum.SERVICE_TEACHING], priced(general.PriceHoursField)],
  [[CategoryEnum.SERVICE_CAR_SHARING], plain(own.PlacesField)],
  [[CategoryEnum.SERVICE_ONE_TIME], priced(general.ServicePriceField)],
  [[CategoryEnum.SERVICE_EVENTS], plain(own.GuestsField)],
  [
    [CategoryEnum.VEHICLES_COLLECTION, CategoryEnum.VEHICLES_CARS, CategoryEnum.VEHICLES_BIKES],
    plain(own.KilometersField, own.YearOfCirculationField),
  ],
  [[CategoryEnum.VEHICLES_BOATS], plain(own.YearOfCirculationField)],
  [[CategoryEnum.HOME_COMPUTER], plain(own.YearField)],
  [[CategoryEnum.CLOTHING_CHILDREN], plain(own.ClothingSizeBabyChildField)],
  [[CategoryEnum.CLOTHING_WOMEN], plain(own.ClothingSizeWomenField)],
  [[CategoryEnum.CLOTHING_MEN], plain(own.ClothingSizeMenField)],
  [[CategoryEnum.EVENT_TRANPORTATION], intimate(own.TicketsField, own.EventTravelDateField)],
  [[CategoryEnum.EVENT_TICKETS], intimate(own.TicketsField, own.EventDateField)],
  [[CategoryEnum.EVENT_PRIVATESALES], intimate(own.EventDateField)],
  [[CategoryEnum.NON_PROFIT], intimate()],
  [PLAIN_GOODS, plain()],
];

/** The first of the steps that the ad asks for, given the member and the flags of this moment. */
export function getAdCreationSchema(ad?: NewClassified | null): AdCreationStep | null {
  const [, schema] = SCHEMAS.find(([categories]) => ad?.category && categories.includes(ad.category)) ?? [];
  return ad && schema ? chainOf(schema(ad)) : null;
}
