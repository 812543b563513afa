/*
 * Declares the questions that a holiday let's ad form can ask, from the price and the minimum stay
 * to the hours and the host's phone. A field ties one key of the ad to a card input, with optional
 * functions for its rules, its props, the value shown and the value saved. The price and secure
 * booking fields also convert between the ad's shape and the object that their card edits. Saving
 * a price writes several keys of the ad together, so the amount, its currency and, for a nightly
 * price, its type stay in step.
 */
import { PRICE_TYPE } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import { PropertyTypeOptionVacationsRentalsAll } from '@/domain/classified/model/attributes/PropertyType';
import { ResidenceTypeOptions } from '@/domain/classified/model/attributes/ResidenceType';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { guestNightPriceOf } from '@/domain/classified/model/records/nightPriceOf';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { rules } from '@/forms/rules/rules';
import { getFormattedHours } from '@/i18n/dates/getFormattedHours';
import { CURRENCIES_ENUM } from '@/i18n/money/currencies';
import { createFieldVariant } from '../binding/createFieldVariant';
import { DefaultMinimumNightsCardInput } from '../cards/fields/fieldCardInputs';
import { RegistrationNumberCardInput } from '../cards/fields/RegistrationNumberCardInput';
import {
  EquipmentsSelectMultipleCardInput,
  GenericIncrementalNumberCardInput,
  GenericSelectCardInput,
} from '../cards/genericCardInputs';
import { DefaultPriceCardInput, DefaultPriceTypeCardInput, PriceTypeOptions } from '../cards/price/priceCardInputs';
import { SecureBookingCardInput } from '../cards/secureBooking/SecureBookingCardInput';
import { adField, setFields, toggleSettings } from './adField';
import { PhoneField, PhoneFieldWithSmsOption } from './generalFields';

/**
 * Tells whether `defaultPrice` counts for a day or for another period, so the amount can't be read
 * without it.
 */
export const DefaultPriceTypeField = adField('defaultPriceType', DefaultPriceTypeCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationDefaultPriceTypeRequired,
  props: () => ({ options: PriceTypeOptions }),
  defaultInDraft: () => PRICE_TYPE.DAY,
});

/** Its currency lies in the ad's `price`, which has no amount of its own then. */
const defaultPriceField = (usePricePerNightModal: boolean) =>
  adField('defaultPrice', DefaultPriceCardInput, {
    rulesWhenRequired: rules.ClassifiedCreationDefaultPriceRequired,
    // The title follows the same flag as the shown amount, so a "per night" label comes with a
    // nightly figure.
    props: () => ({
      usePricePerNightModal,
      title: getClassifiedTranslation(usePricePerNightModal ? 'defaultPricePerNight' : 'defaultPrice'),
    }),
    // Turns the ad's number into the text and currency that the card edits. The nightly variant
    // converts first, and only when there is an amount to convert.
    shownValue(ad) {
      // An ad that was written outside the euro may be let by the week.
      const amount = ad.defaultPrice && usePricePerNightModal ? guestNightPriceOf(ad) : ad.defaultPrice;
      // A `defaultPrice` of 120 without a currency gives the price '120' in euros, while 0 or a
      // missing amount gives undefined. On the way back `save` needs both parts, and `parseInt`
      // keeps the whole units only: '120' is stored as 120.
      return amount ? { price: `${amount}`, currency: ad.price?.currency || CURRENCIES_ENUM.EUR } : undefined;
    },
    // The same number means another amount under another price type, so a change of type matters
    // to this field even when `defaultPrice` stays equal.
    dependency: (ad) => ad.defaultPriceType,
    save: ({ price, currency }) =>
      price &&
      currency &&
      setFields({
        defaultPrice: Number.parseInt(price, 10),
        // In the same save, or a week's price would pass for a night's, or a night's for a week's.
        ...(usePricePerNightModal && { defaultPriceType: PRICE_TYPE.DAY }),
        price: { currency, price: '' },
      }),
  });

/**
 * Both variants edit the key `defaultPrice`. This one shows the amount as it is stored and leaves
 * the ad's price type alone when it saves.
 */
export const DefaultPriceField = defaultPriceField(false);
export const DefaultPricePerNightField = defaultPriceField(true);

export const DefaultMinimumNightsField = adField('defaultMinimumNights', DefaultMinimumNightsCardInput, {
  rules: rules.ClassifiedCreationDefaultMinimumNightsRequired,
});

/**
 * Only `save` comes from the toggle settings. The shown value is built here, because the card
 * needs to know both whether booking is on and whether it is compulsory.
 */
export const SecureBookingField = adField('isSecureBookingActivated', SecureBookingCardInput, {
  save: toggleSettings('isSecureBookingActivated').save,
  // An unpublished ad shows the switch on even if false is stored, while an ad with another status
  // shows what is stored.
  shownValue({ publicationStatus, isSecureBookingActivated, mustHaveSecureBooking }) {
    // A rental that was taken offline comes back with online booking.
    const isChecked = publicationStatus === ClassifiedPublicationStatus.UNPUBLISHED || isSecureBookingActivated;
    // The loose comparison catches null and undefined but lets false through: "switched off" is an
    // answer, and a missing one is not.
    return isChecked == null ? undefined : { isChecked, mustHaveSecureBooking };
  },
  defaultInDraft: ({ mustHaveSecureBooking }) => ({ isChecked: true, mustHaveSecureBooking }),
});

export const BedroomsField = adField('nbBedrooms', GenericIncrementalNumberCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationBedroomsRequired,
  // Zero is a real answer here, as for a studio, whereas the sleeping places below start at one.
  props: () => ({ minValue: 0, inputPlaceholder: '0' }),
});

export const SleepingPlacesField = adField('nbSleepingPlaces', GenericIncrementalNumberCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationSleepingPlacesRequired,
  props: () => ({ minValue: 1, inputPlaceholder: '1' }),
});

export const ResidenceTypeField = adField('residenceType', GenericSelectCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationResidenceTypeRequired,
  props: () => ({ options: ResidenceTypeOptions }),
});

export const PropertyTypeVacationsRentalsAllField = adField('propertyType', GenericSelectCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationPropertyTypeRequired,
  props: () => ({ options: PropertyTypeOptionVacationsRentalsAll }),
});

export const EquipmentsField = adField('equipments', EquipmentsSelectMultipleCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationEquipmentsRequired,
});

function hourOptions() {
  // Both lists must cover the same range, since they are joined by index: the first label
  // describes the first value. The value keeps the default format whatever the label looks like,
  // so changing the 'p' format alters the display and not what is chosen.
  const labels = getFormattedHours(8, 23, 'p');
  return { options: getFormattedHours(8, 23).map((value, index) => ({ value, label: labels[index] })) };
}

/**
 * The function itself is passed, so the hours are formatted when the props are asked for and not
 * when this module loads.
 */
export const ArrivalTimeField = adField('arrivalTime', GenericSelectCardInput, { props: hourOptions });
export const DepartureTimeField = adField('departureTime', GenericSelectCardInput, { props: hourOptions });

/** Its card brings the rules, which depend on the town. */
export const RegistrationNumberField = adField('registrationNumber', RegistrationNumberCardInput);

// Made once: the overview asks for its fields at every change, and a new component would lose its open sheet.
export const HostPhoneField = createFieldVariant(PhoneField, { isPhoneVisibleOptionAvailable: false });
export const HostPhoneFieldWithSmsOption = createFieldVariant(PhoneFieldWithSmsOption, {
  isPhoneVisibleOptionAvailable: false,
});
