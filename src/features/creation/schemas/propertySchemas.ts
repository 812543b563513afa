/*
 * Lists the fields for property ads, step by step: sales, rentals and flat shares on one side,
 * holiday stays on the other. Each schema is a function of the ad, put together from smaller
 * helpers, so a change in `lettingFields` or `stayFields` reaches every schema built on it. A
 * condition that fails leaves `false` in a list, which the `Fields` type allows. The rental with
 * secure booking goes further: its contact step depends on values passed in later, and it sets
 * defaults of its own.
 */
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { PRICE_TYPE } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import * as general from '../fields/generalFields';
import * as holiday from '../fields/holidayFields';
import * as estate from '../fields/realEstateFields';
import { isOffer, unlessFree, type Fields, type FieldsByStep, type Schema } from './buildSteps';

/**
 * Shared by sale, rent and flat share, and spread into each list; the order here is the order in
 * all three.
 */
const SIZE_FIELDS = [estate.PiecesField, estate.RoomsField, estate.SurfaceField];

/** What only the one who has the place can tell. */
const diagnosisFields = (ad: NewClassified): Fields =>
  isOffer(ad) || ad.type === ClassifiedsTypes.LENDINGS_TYPE
    ? [estate.DpeDateField, estate.DpeField, estate.GesField, isOffer(ad) && estate.FeeScheduleField]
    : [];

/** Agencies may call whatever the owner says, so the question isn't asked. */
export const SaleSchemaMandatoryAgencyCalls: Schema = (ad) => ({
  details: unlessFree(ad, general.PriceField),
  more: [estate.PropertyTypeRealEstateAllField, ...SIZE_FIELDS, ...diagnosisFields(ad)],
});

/**
 * Takes over the details and the `more` step unchanged and adds the contact step, which the schema
 * for mandatory calls doesn't have.
 */
export const SaleSchema: Schema = (ad) => ({
  ...SaleSchemaMandatoryAgencyCalls(ad),
  contact: [general.PhoneField, estate.CanvassingField],
});

/**
 * The caller's fields come first in `more` and the diagnosis fields close it. A professional is
 * asked for a phone number but not about canvassing; an ad without an owner type is asked both.
 */
const lettingFields = (ad: NewClassified, more: Fields): FieldsByStep => ({
  details: unlessFree(ad, general.PriceMensualField, estate.ChargesField),
  more: [...more, ...diagnosisFields(ad)],
  contact: [general.PhoneField, ad.ownerType !== OwnerTypes.PRO && estate.CanvassingField],
});

const LEASE_FIELDS = [estate.RentalContractTypeRealEstateField, estate.RentalAvailabilityDateRealEstateField];

/**
 * The two lease questions appear only while `hasTenantMatching` accepts the ad, and then sit
 * between the property type and the furnished question.
 */
export const RentSchema: Schema = (ad) =>
  lettingFields(ad, [
    estate.PropertyTypeRealEstateAllField,
    ...(estate.hasTenantMatching(ad) ? LEASE_FIELDS : []),
    estate.FurnishedField,
    ...SIZE_FIELDS,
    estate.RoomatesField,
  ]);

export const ShareSchema: Schema = (ad) =>
  lettingFields(ad, [estate.PropertyTypeRealEstateLivingField, estate.FurnishedField, ...SIZE_FIELDS]);

const isExchange = ({ type }: NewClassified) => type === ClassifiedsTypes.EXCHANGE;
/**
 * Defined by exclusion: an ad whose type isn't set counts as to let, and gets the fields that go
 * with it.
 */
const isToLet = (ad: NewClassified) => !isExchange(ad) && ad.type !== ClassifiedsTypes.RESEARCHES_TYPE;

/**
 * `kind` is slotted in after the sleeping places. Guest rooms leave it out and so are asked
 * nothing about the type of residence or property.
 */
const stayFields = (details: Fields, kind: Fields = []): FieldsByStep => ({
  details,
  more: [
    holiday.BedroomsField,
    holiday.SleepingPlacesField,
    ...kind,
    holiday.EquipmentsField,
    holiday.ArrivalTimeField,
    holiday.DepartureTimeField,
  ],
  visibility: [
    general.VacationsLocationField,
    holiday.RegistrationNumberField,
    general.PublicAndAllNetworkVisibilityField,
    general.AdvantageField,
  ],
});

const rentalFields = (ad: NewClassified, details: Fields) =>
  stayFields(details, [isToLet(ad) && holiday.ResidenceTypeField, holiday.PropertyTypeVacationsRentalsAllField]);

/**
 * For an exchange the details come to `[false, DefaultMinimumNightsField, false]`: only the nights
 * are asked. A search keeps the price and the nights but not the booking, and an ad to let has all
 * three.
 */
export const VacationRentalSchema: Schema = (ad) => ({
  ...rentalFields(ad, [
    !isExchange(ad) && holiday.DefaultPricePerNightField,
    holiday.DefaultMinimumNightsField,
    isToLet(ad) && holiday.SecureBookingField,
  ]),
  // Booking is read from the argument, not from `ad`, so the choice of phone field follows the
  // value given at the time of the call. That value may be a plain boolean or an object with
  // `isChecked`. Since `typeof null` is also 'object', the `?.` is needed for a null.
  contact({ isSecureBookingActivated: booking }) {
    const isBookable = typeof booking === 'object' ? booking?.isChecked : booking;
    const offersSms = FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.VACATION_RENTAL_SMS_BOOKING);
    return [offersSms && isOffer(ad) && isBookable ? holiday.HostPhoneFieldWithSmsOption : holiday.HostPhoneField];
  },
  // Online booking counts in nights: a week's price would pass for a night's. Writing the same unit again would make the
  // price this phone's, and undo one that was set elsewhere.
  setDefaultValuesForStep: (setFields, { defaultPriceType }) =>
    defaultPriceType === PRICE_TYPE.DAY
      ? undefined
      : setFields({
          defaultPriceType: PRICE_TYPE.DAY,
          ...(defaultPriceType === PRICE_TYPE.WEEK && { defaultPrice: undefined }),
        }),
});

/**
 * Asks for the price type along with the price, where the schema above sets the type to a day by
 * itself. Both fields are listed for an exchange too.
 */
export const VacationRentalSchemaWithoutSecureBooking: Schema = (ad) =>
  rentalFields(ad, [holiday.DefaultPriceTypeField, holiday.DefaultPriceField]);

export const VacationGuestRoomRentalSchema: Schema = (ad) => stayFields([!isExchange(ad) && general.PriceNightField]);
