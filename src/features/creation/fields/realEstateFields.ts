/*
 * Declares the questions about a property for sale or to let, and decides which of them carry
 * rules for a given ad. Two conditions steer this: whether the property is a house or an
 * apartment, and whether tenant matching applies. The energy date and the two energy classes form
 * a group that shares a staging area in the creation store. Their cards show a staged value before
 * a saved one, and `saveEnergy` moves the group into the ad once it is complete.
 */
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { OwnerTypes } from '@/core/classified/OwnerTypes';
import { storeAccess, type RootState } from '@/core/storeAccess';
import {
  PropertyType,
  PropertyTypeOptionRealEstateAll,
  PropertyTypeOptionRealEstateLiving,
} from '@/domain/classified/model/attributes/PropertyType';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { DpeDateOptions } from '@/domain/classified/model/energy/energyClasses';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { rules } from '@/forms/rules/rules';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { translate } from '@/i18n/translate';
import { DpeCardInput, GesCardInput } from '../cards/fields/energyCardInputs';
import { CanvassingCardInput, RoomatesCardInput } from '../cards/fields/fieldCardInputs';
import { FurnishedCardInput } from '../cards/fields/FurnishedCardInput';
import { GenericNumberCardInput, GenericSelectCardInput, GenericTextCardInput } from '../cards/genericCardInputs';
import { ChargesCardInput } from '../cards/price/priceCardInputs';
import {
  RentalAvailabilityDateCardInput,
  RentalContractTypeCardInput,
  RentalContractTypeOptionsList,
} from '../cards/rentalCardInputs';
import { adField, dateSettings, requiredInDraft, selectFromAd, setField, setFields, toggleSettings } from './adField';

/**
 * The flag is read at each call, so a change to it counts from the next rule or save on.
 */
const isTenantMatchingOn = () => FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.TENANT_MATCHING_MVP);

/** Such a rental is asked for its kind of lease and its date, in place of whether it is furnished. */
export const hasTenantMatching = ({ ownerType, type, category }: NewClassified) =>
  isTenantMatchingOn() &&
  ownerType === OwnerTypes.INDIVIDUAL &&
  type === ClassifiedsTypes.OFFERS_TYPE &&
  category === CategoryEnum.REALESTATE_RENT;

/**
 * The strict test: an ad without a property type is not a dwelling yet. `mayBeDwelling` gives such
 * an ad the benefit of the doubt, so the number of rooms and the energy date carry their rules
 * before the type is chosen.
 */
const isDwelling = ({ propertyType }: NewClassified) =>
  propertyType === PropertyType.HOME || propertyType === PropertyType.APARTMENT;
const mayBeDwelling = (ad: NewClassified) => !ad.propertyType || isDwelling(ad);

export const PropertyTypeRealEstateAllField = adField('propertyType', GenericSelectCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationPropertyTypeRequired,
  props: () => ({ options: PropertyTypeOptionRealEstateAll }),
  // The lease answers carry rules only for a dwelling, so with tenant matching on they are emptied
  // whenever the type is set. Otherwise a lease chosen for an apartment would remain in an ad that
  // has become something else.
  save(propertyType) {
    if (isTenantMatchingOn()) setFields({ rentalContractType: undefined, rentalAvailabilityDate: undefined });
    setField({ propertyType: propertyType as PropertyType | undefined });
  },
});

export const PropertyTypeRealEstateLivingField = adField('propertyType', GenericSelectCardInput, {
  props: () => ({ options: PropertyTypeOptionRealEstateLiving }),
});

export const FurnishedField = adField('isFurnished', FurnishedCardInput, {
  ...toggleSettings('isFurnished'),
  // For a dwelling this rule and the flag below exclude each other: with tenant matching the card
  // is told about the lease question, and without it the furnished answer has its rule. Other
  // property types get neither. The key stands after the spread, so it wins over a rule of the
  // same name there.
  rules: (ad) => isDwelling(ad) && !hasTenantMatching(ad) && rules.ClassifiedCreationFurnishedRequired,
  dependency: (ad) => ({ isRentalContactTypeDisplayed: isDwelling(ad) && hasTenantMatching(ad) }),
});

export const PiecesField = adField('nbPieces', GenericNumberCardInput, {
  // Yields false instead of a rule set once a type other than house or apartment is chosen.
  rules: (ad) => mayBeDwelling(ad) && rules.ClassifiedCreationPiecesRequired,
});

export const RoomsField = adField('nbRooms', GenericNumberCardInput);

export const SurfaceField = adField('nbSquareMeters', GenericNumberCardInput, {
  rulesWhenRequired: rules.ClassifiedCreationSurfaceRequired,
  props: () => ({ unit: 'm²' }),
});

export const RoomatesField = adField('openToRoomates', RoomatesCardInput, {
  ...toggleSettings('openToRoomates'),
  rules: requiredInDraft('openToRoomates', rules.ClassifiedCreationRoomates),
  defaultInDraft: () => ({ isChecked: true }),
});

export const ChargesField = adField('rentalCharge', ChargesCardInput);

export const FeeScheduleField = adField('feeSchedule', GenericTextCardInput, {
  rules: rules.ClassifiedCreationFeeSchedule,
  props: () => ({ maxLength: 70, fieldPlaceholder: translate('adcreation:feeSchedule.placeholder') }),
});

export const CanvassingField = adField('openToAgencyCalls', CanvassingCardInput, {
  ...toggleSettings('openToAgencyCalls'),
  rules: requiredInDraft('openToAgencyCalls', rules.ClassifiedCreationCanvassing),
  // An ad starts closed to agency calls, whereas the flat-sharing question above starts switched
  // on.
  defaultInDraft: () => ({ isChecked: false }),
});

/**
 * Shared by the two lease fields so that they appear under the same condition. It uses the strict
 * test: without a property type there is no rule for either.
 */
const leaseSettings = (ruleSet: RuleSet) => ({
  rules: (ad: NewClassified) => isDwelling(ad) && ruleSet,
  // The property type decides the rule and its change can empty both answers, so these fields
  // depend on it.
  dependency: (ad: NewClassified) => ad.propertyType,
});

export const RentalContractTypeRealEstateField = adField('rentalContractType', RentalContractTypeCardInput, {
  ...leaseSettings(rules.ClassifiedCreateRentalContractTypeRequired),
  props: () => ({ options: RentalContractTypeOptionsList }),
});

export const RentalAvailabilityDateRealEstateField = adField(
  'rentalAvailabilityDate',
  RentalAvailabilityDateCardInput,
  {
    ...leaseSettings(rules.ClassifiedCreateRentalAvailabilityDateRequired),
    ...dateSettings('rentalAvailabilityDate'),
  },
);

/**
 * Gives the type its names and `saveEnergy` its completeness check, so a name added here is also
 * waited for. The reset of the group in `saveEnergy` lists its keys separately and has to be kept
 * in line.
 */
const ENERGY_FIELDS = ['dpeDate', 'dpe', 'ges'] as const;
type EnergyField = (typeof ENERGY_FIELDS)[number];

const { setFieldTmp, clearItemTmp } = ClassifiedCreationSlice.actions;

/** The server refuses a part of the group, so its values wait aside until all three are known. */
function saveEnergy(name: EnergyField, value?: string) {
  // Both records are read before anything is dispatched, so `stagedValues` does not contain the
  // present change. That is why the change is merged in again below.
  const [ad, stagedValues] = selectFromAd((item, state) => [item, ClassifiedCreationSelectors.itemTmp(state)]);
  const change = { [name]: value };
  const others = ENERGY_FIELDS.filter((one) => one !== name);
  const hasAnyEnergy = (record: NewClassified) => ENERGY_FIELDS.some((one) => record[one]);

  // Without a date the two classes have no rule and no meaning, so emptying the date empties the
  // group. The ad is written only if it holds one of the values, but the staging area is cleared
  // either way.
  if (name === 'dpeDate' && !value) {
    if (hasAnyEnergy(ad)) setFields({ dpeDate: undefined, dpe: undefined, ges: undefined });
    return storeAccess.dispatch(clearItemTmp());
  }
  // When the ad already holds the other two and nothing is staged, the group stays complete and
  // the change can go straight in. With a date, C and B saved, choosing D for `dpe` saves that one
  // key.
  if (!hasAnyEnergy(stagedValues) && others.every((one) => ad[one])) return setField(change);

  // Starting from an empty ad, the date is staged and the function stops, then so does `dpe`. When
  // `ges` arrives the other two are found in the staging area and all three are saved.
  storeAccess.dispatch(setFieldTmp(change));
  if (!others.every((one) => stagedValues[one] || ad[one])) return;
  // The change comes last so that it replaces an older staged value of the same name.
  setFields({ ...stagedValues, ...change });
  // Staged values hide saved ones in `shownValue`, so leftovers would cover later changes to the
  // ad.
  storeAccess.dispatch(clearItemTmp());
}

const energySettings = <Name extends EnergyField>(name: Name) => ({
  shownValue: (ad: NewClassified, state: RootState) => ClassifiedCreationSelectors.itemTmp(state)[name] || ad[name],
  save: (value?: string) => saveEnergy(name, value),
});

/**
 * Reads the date as the member sees it. A date that is only staged therefore already counts for
 * the two class fields.
 */
const dpeDateOf = energySettings('dpeDate').shownValue;

export const DpeDateField = adField('dpeDate', GenericSelectCardInput, {
  ...energySettings('dpeDate'),
  rules: (ad) => mayBeDwelling(ad) && rules.ClassifiedCreationDpeRequired,
  props: () => ({ options: DpeDateOptions }),
});

const energyClassField = (name: 'dpe' | 'ges', card: typeof DpeCardInput, ruleSet: RuleSet) =>
  adField(name, card, {
    ...energySettings(name),
    // The conversion to a boolean makes a missing date give false, never an empty string or
    // undefined.
    rules: (ad, state) => !!dpeDateOf(ad, state) && ruleSet,
    dependency: dpeDateOf,
  });

export const DpeField = energyClassField('dpe', DpeCardInput, rules.ClassifiedCreationDpeRequired);
export const GesField = energyClassField('ges', GesCardInput, rules.ClassifiedCreationGesRequired);
