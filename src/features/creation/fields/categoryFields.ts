/*
 * Binds single properties of the ad being written, such as contract type, birthday, size or event
 * date, to input cards through `adField`. Most entries add only rules, options or a unit, and the
 * stored value is then shown and written as it is. The toggle and the dates spread a settings
 * helper that converts between the card's value and the stored one. Sizes and event dates come
 * from small factories, because several cards there write the same property under different
 * options or titles.
 */
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { BusinessSectorOptionsList } from '@/domain/classified/model/attributes/BusinessSector';
import { ContractTypeOptionsList } from '@/domain/classified/model/attributes/ContractType';
import { EducationLevelOptionsList } from '@/domain/classified/model/attributes/EducationLevel';
import { MinimumExperienceOptionsList } from '@/domain/classified/model/attributes/MinimumExperience';
import { WorkingTimeTypeOptionsList } from '@/domain/classified/model/attributes/WorkingTimeType';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { rules } from '@/forms/rules/rules';
import { ClothingSizeCardInput } from '../cards/ClothingSizeCardInput';
import * as sizes from '../cards/clothingSizes';
import { DateCardInput } from '../cards/fields/fieldCardInputs';
import { GenericNumberCardInput, GenericSelectCardInput, GenericToggleCardInput } from '../cards/genericCardInputs';
import { adField, datePartsOf, dateSettings, requiredInDraft, setField, toggleSettings } from './adField';

export const ContractTypeField = adField('contractType', GenericSelectCardInput, {
  rules: rules.ClassifiedCreationContractType,
  props: () => ({ options: ContractTypeOptionsList }),
});

export const BusinessSectorField = adField('businessSector', GenericSelectCardInput, {
  rules: rules.ClassifiedCreationBusinessSector,
  props: () => ({ options: BusinessSectorOptionsList }),
});

/**
 * With no rules given, the validator yields undefined, so this answer may stay empty. The two
 * selects below work the same way.
 */
export const MinimumExperienceField = adField('minimumExperience', GenericSelectCardInput, {
  props: () => ({ options: MinimumExperienceOptionsList }),
});

export const EducationLevelField = adField('educationLevel', GenericSelectCardInput, {
  props: () => ({ options: EducationLevelOptionsList }),
});

export const WorkingTimeTypeField = adField('workingTimeType', GenericSelectCardInput, {
  props: () => ({ options: WorkingTimeTypeOptionsList }),
});

export const BrellanNetworkField = adField('brellanNetworkNotificationEnabled', GenericToggleCardInput, {
  ...toggleSettings('brellanNetworkNotificationEnabled'),
  rules: requiredInDraft(
    'brellanNetworkNotificationEnabled',
    rules.ClassifiedCreationBrellanNetworkNotificationEnabled,
  ),
  // These props are spread after the title that `adField` looks up under the property's name, so
  // this title replaces that one.
  props: () => ({
    title: getClassifiedTranslation('brellanNetworkNotificationEnabledTitle'),
    label: getClassifiedTranslation('brellanNetworkNotificationEnabledLabel'),
  }),
  // A default has the card's shape, not the ad's: `save` unwraps this toggle value to a plain
  // false.
  defaultInDraft: () => ({ isChecked: false }),
});

export const BirthdayField = adField('birthday', DateCardInput, {
  ...dateSettings('birthday'),
  rules: rules.ClassifiedCreationBirthday,
  // A profile birthdate of 1999-03-04 is split into date parts here, and `save` joins them to the
  // same ISO day for the ad.
  defaultInDraft: (_, state) => datePartsOf(CurrentUserSelectors.currentUser(state)?.birthdate),
});

export const ChildrenField = adField('nbChildren', GenericNumberCardInput, { rules: rules.ClassifiedCreationChildren });

/**
 * Where `isRequired` says no for the ad's category and type, no rules apply at all, since there is
 * no plain `rules` to fall back on.
 */
export const PlacesField = adField('nbPlaces', GenericNumberCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationPlacesRequired,
});

export const GuestsField = adField('nbGuests', GenericNumberCardInput);

export const KilometersField = adField('nbKilometers', GenericNumberCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationKilometersRequired,
  props: () => ({ unit: 'km' }),
});

/**
 * The stricter set wins where the category and type demand the year; elsewhere the plain year
 * rules still check what is typed.
 */
export const YearOfCirculationField = adField('yearOfCirculation', GenericNumberCardInput, {
  rules: rules.ClassifiedCreationYear,
  rulesWhenRequired: rules.ClassifiedCreationYearRequired,
});

export const YearField = adField('purchaseYear', GenericNumberCardInput, { rules: rules.ClassifiedCreationYear });

const sizeField = (options: sizes.ClothingSizeGroup[], entries: sizes.ClothingSize[]) =>
  adField('size', ClothingSizeCardInput, {
    rules: rules.ClassifiedCreationClothingSize,
    props: () => ({ options }),
    // The stored size is looked up among this card's own entries. A baby size such as "12m" finds
    // no match in the men's list, so that card shows as empty.
    shownValue: ({ size }) => entries.find(({ value }) => value === size),
    // An entry without a value writes nothing, and the ad keeps the size it had.
    save: ({ value }) => value && setField({ size: value }),
  });

export const ClothingSizeBabyChildField = sizeField(sizes.ClothingSizesTypeBabyChild, sizes.FlattenClothingSizesChild);
export const ClothingSizeWomenField = sizeField(sizes.ClothingSizesTypeWomen, sizes.FlattenClothingSizesWomen);
export const ClothingSizeMenField = sizeField(sizes.ClothingSizesTypeMen, sizes.FlattenClothingSizesMen);

/**
 * Both event date cards read and write `eventDate` and share its rules; only the title differs, so
 * a form needs just one of them.
 */
const eventDateField = (title: 'eventDate' | 'eventTravelDate') =>
  adField('eventDate', DateCardInput, {
    ...dateSettings('eventDate'),
    rules: rules.ClassifiedCreationEventDate,
    rulesWhenRequired: rules.ClassifiedCreationEventDateRequired,
    props: () => ({ title: getClassifiedTranslation(title) }),
  });

export const EventDateField = eventDateField('eventDate');
export const EventTravelDateField = eventDateField('eventTravelDate');

export const TicketsField = adField('nbTickets', GenericNumberCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationEventTicketsRequired,
});
