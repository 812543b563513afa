/*
 * Defines the cards that are not tied to one kind of ad: photos, title, description, price,
 * location, phone, visibility and advantage. Each is bound by `adField`, which reads the ad from
 * the store for display and passes changes to the field's `save`. Where the card's value differs
 * from what the ad holds, `shownValue` and `save` translate in opposite directions. Some defaults
 * come from the current member's profile, and two saves also dispatch to other slices, for uploads
 * and for the profile.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { coordinatesOf } from '@/core/coordinatesOf';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { Advantage } from '@/domain/classified/model/attributes/Advantage';
import { isCategoryIn, VacationArray } from '@/domain/classified/model/categories/categoryGroups';
import { AdsVisibility } from '@/domain/classified/model/statuses/AdsVisibility';
import { getAddressPartFromGoogleLocation, isGoogleLocation } from '@/domain/location/model/LocationValue';
import { splitPhoneNumber } from '@/domain/members/model/splitPhoneNumber';
import { ProfileDetailsSlice } from '@/domain/members/store/ProfileDetailsSlice';
import { rules } from '@/forms/rules/rules';
import { CURRENCIES_ENUM } from '@/i18n/money/currencies';
import { translate } from '@/i18n/translate';
import { createFieldVariant } from '../binding/createFieldVariant';
import { AdvantageCardInput, DescriptionCardInput } from '../cards/fields/fieldCardInputs';
import { TitleCardInput } from '../cards/fields/TitleCardInput';
import { VisibilityCardInput } from '../cards/fields/VisibilityCardInput';
import { MapCardInput } from '../cards/location/MapCardInput';
import { mapCardT } from '../cards/location/texts';
import { PhoneCardInput } from '../cards/phone/PhoneCardInput';
import { CurrencyCardInput, PriceCardInput } from '../cards/price/priceCardInputs';
import { PicturesCardInput } from '../pictures/PicturesCardInput';
import {
  ClassifiedCreationPicturesSelectors,
  ClassifiedCreationPicturesSlice,
} from '../pictures/uploads/ClassifiedCreationPicturesSlice';
import { adField, requiredInDraft, selectFromAd, setField } from './adField';

/** The uploads write the photos into the ad, each once it has an address. */
export const AdPictureField = adField('photos', PicturesCardInput, {
  // The ad lacks those that still upload or have failed: a card without them would cancel them at its first change.
  shownValue(ad, state) {
    // As soon as one upload is listed, the list replaces the ad's photos as a whole; the two are
    // not merged.
    const uploadList = ClassifiedCreationPicturesSelectors.list(state);
    return uploadList.length ? uploadList : ad.photos;
  },
  save: (photos) => storeAccess.dispatch(ClassifiedCreationPicturesSlice.actions.uploadPictureRequest(photos)),
});

export const TitleField = adField('title', TitleCardInput, { rules: rules.ClassifiedCreationTitle });

export const DescriptionField = adField('description', DescriptionCardInput, {
  rules: rules.ClassifiedCreationDescription,
});

/**
 * The kinds differ in their texts alone. All of them write the same `price`, so switching the card
 * keeps the amount.
 */
const priceField = (kind: 'default' | 'priceFromServices' | 'mensual' | 'night' | 'hours') =>
  adField('price', PriceCardInput, {
    rulesWhenRequired: rules.ClassifiedCreationPriceRequired,
    props: () => ({
      title: translate(`priceCardInput:${kind}.title`),
      modalTitle: translate(`priceCardInput:${kind}.modalTitle`),
    }),
    // Both parts are needed, or nothing is written and the ad keeps its former price. The amount
    // is a string, so "0" passes while an empty one doesn't.
    save: ({ price, currency }) => price && currency && setField({ price: { currency, price } }),
  });

export const PriceField = priceField('default');
export const ServicePriceField = priceField('priceFromServices');
export const PriceMensualField = priceField('mensual');
export const PriceNightField = priceField('night');
export const PriceHoursField = priceField('hours');

/** @public */
export const CurrencyField = adField('currency', CurrencyCardInput, {
  rules: rules.ClassifiedCreationCurrency,
  // The ad keeps its currency inside `price`, so the card's value is taken from there.
  shownValue: ({ price }) => price?.currency,
  defaultInDraft: () => CURRENCIES_ENUM.EUR,
  // Replaces the price with an empty amount: after a choice of CHF, an earlier 9 EUR doesn't turn
  // into 9 CHF.
  save: (currency) => currency && setField({ price: { currency, price: '' } }),
});

/** What is let is seldom where its owner lives. */
const AWAY_FROM_HOME_CATEGORIES = [CategoryEnum.REALESTATE_RENT, ...VacationArray];

const locationField = (isRental: boolean) =>
  adField('location', MapCardInput, {
    rules: rules.ClassifiedCreationLocation,
    props: () => ({
      isEverywhereOptionEnable: false,
      ...(isRental && { title: mapCardT('title'), preciseLocationRequired: true }),
    }),
    // Proposes the member's home only if there are both coordinates and a street, and not in
    // categories where the place is usually elsewhere. Otherwise the card starts empty.
    defaultInDraft({ category }, state) {
      const member = CurrentUserSelectors.currentUser(state);
      const { latitude, longitude } = coordinatesOf(member ?? {});
      if (isCategoryIn(AWAY_FROM_HOME_CATEGORIES, category) || !latitude || !longitude || !member?.street)
        return undefined;
      const name = `${member.street}, ${member.fullAddress ?? ''}`;
      return { provider: 'local', id: '', name, infos: '', radius: 0, coordinate: { latitude, longitude } };
    },
    save(location) {
      // An emptied card writes nothing, so the ad keeps its last location.
      if (!location) return;
      if (!isGoogleLocation(location)) return setField({ location });
      // Copies the address parts to the top level of the location. A place with only a locality
      // and a country, say Lyon and FR, gets those two and an undefined postal code.
      const [city, postalCode, countryCode] = ['locality', 'postal_code', 'country'].map((part) =>
        getAddressPartFromGoogleLocation(location, part),
      );
      setField({ location: { ...location, city, postalCode, countryCode } });
    },
  });

export const LocationField = locationField(false);
export const VacationsLocationField = locationField(true);

const phoneField = (isSmsNotificationOptionAvailable: boolean) =>
  adField('phoneNumber', PhoneCardInput, {
    props: () => ({ isSmsNotificationOptionAvailable }),
    // The profile's number is only a proposal, until the member confirms it.
    shownValue(ad, state) {
      // The country code decides whether the ad's own number is usable. For "0612" none is found,
      // so the profile's number is shown instead.
      const adPhone = splitPhoneNumber(ad.phoneNumber);
      const proposedPhone = adPhone.countryCode ? undefined : CurrentUserSelectors.phone(state);
      const { number, countryCode } = adPhone.countryCode ? adPhone : (proposedPhone ?? {});
      // The sheet takes an open choice for a yes, even where it doesn't offer it.
      const defaultSmsChoice = isSmsNotificationOptionAvailable ? undefined : false;
      // `isProposed` is set only when the profile really has a number, so an empty card isn't
      // marked as a proposal.
      return {
        number,
        countryCode,
        ...(proposedPhone?.number && { isProposed: true }),
        isPhoneNumberHidden: ad.isPhoneNumberHidden ?? false,
        isSmsNotificationEnabled: ad.isSmsNotificationEnabled ?? defaultSmsChoice,
      };
    },
    save({ number, countryCode, isPhoneNumberHidden, isSmsNotificationEnabled, shouldUpdateProfile }) {
      // Comes before the check for a number, so the choice about text messages is kept even when
      // the number is removed.
      if (isSmsNotificationEnabled !== undefined) setField({ isSmsNotificationEnabled });
      // Only the number is cleared; whether it was hidden stays in the ad for the next one.
      if (!number) return setField({ phoneNumber: undefined });
      // Joins the parts that `splitPhoneNumber` separates for display: "33" and "639981234" become
      // "+33639981234".
      const cellphone = `+${countryCode}${number}`;
      setField({ phoneNumber: cellphone, isPhoneNumberHidden });
      if (shouldUpdateProfile) storeAccess.dispatch(ProfileDetailsSlice.actions.update({ user: { cellphone } }));
    },
  });

export const PhoneField = phoneField(false);
export const PhoneFieldWithSmsOption = phoneField(true);

export const VisibilityField = adField('visibility', VisibilityCardInput, {
  rules: requiredInDraft('visibility', rules.ClassifiedCreationVisibility),
  defaultInDraft: () => AdsVisibility.Public,
  save(visibility) {
    // The list that the ad came with may read like a choice that is made later, and open it to more people.
    const isOther = visibility !== selectFromAd((ad) => ad.visibility);
    setField({ visibility, ...(isOther && { servedAudiences: undefined }) });
  },
});

/**
 * Shares the rules, default and save of `VisibilityField` and only narrows the options on offer.
 */
export const PublicAndAllNetworkVisibilityField = createFieldVariant(VisibilityField, {
  availableVisibilityOptions: [AdsVisibility.Public, AdsVisibility.AllButNetwork],
});
// Tells the variant apart from the field it is made from wherever fields are keyed by
// `displayName`.
PublicAndAllNetworkVisibilityField.displayName = 'PublicAndAllNetworkVisibilityField';

/**
 * Unlike those for visibility, these rules also hold once the ad has left the draft state, where
 * no default is filled in.
 */
export const AdvantageField = adField('advantage', AdvantageCardInput, {
  rules: rules.ClassifiedCreationAdvantage,
  defaultInDraft: () => Advantage.EXCLUSIVE,
});
