import { BusinessSectorOptionsList } from '@/domain/classified/model/attributes/BusinessSector';
import { PropertyTypeOptionRealEstateAll } from '@/domain/classified/model/attributes/PropertyType';
import { DpeDateOptions, NewDpeDate } from '@/domain/classified/model/energy/energyClasses';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { rules } from '@/forms/rules/rules';
import { translate } from '@/i18n/translate';
import { ClothingSizeCardInput } from '../ClothingSizeCardInput';
import { ClothingSizesTypeBabyChild, FlattenClothingSizesChild } from '../clothingSizes';
import { DpeCardInput, GesCardInput } from '../fields/energyCardInputs';
import { FurnishedCardInput } from '../fields/FurnishedCardInput';
import * as generic from '../genericCardInputs';
import * as rental from '../rentalCardInputs';
import { CardSamples, sample } from './CardSamples';

const SAMPLES = [
  sample('propertyType', generic.GenericSelectCardInput, {
    filled: 'apartment',
    props: () => ({ options: PropertyTypeOptionRealEstateAll }),
  }),
  sample('rentalContractType', rental.RentalContractTypeCardInput, {
    filled: 'furnished_lease',
    rules: rules.ClassifiedCreateRentalContractTypeRequired,
    dependsOn: 'propertyType',
    props: () => ({ options: rental.RentalContractTypeOptionsList }),
  }),
  sample('rentalAvailabilityDate', rental.RentalAvailabilityDateCardInput, {
    filled: { day: '01', month: '09', year: '2031' },
    rules: rules.ClassifiedCreateRentalAvailabilityDateRequired,
    dependsOn: 'propertyType',
  }),
  sample('isFurnished', FurnishedCardInput, { filled: { isChecked: true } }),
  sample('dpeDate', generic.GenericSelectCardInput, { filled: NewDpeDate, props: () => ({ options: DpeDateOptions }) }),
  sample('dpe', DpeCardInput, { filled: 'C', rules: rules.ClassifiedCreationDpeRequired, dependsOn: 'dpeDate' }),
  sample('ges', GesCardInput, { filled: 'G', rules: rules.ClassifiedCreationGesRequired, dependsOn: 'dpeDate' }),
  sample('nbSquareMeters', generic.GenericNumberCardInput, {
    filled: 85,
    rules: rules.ClassifiedCreationSurfaceRequired,
    props: () => ({ unit: 'm²' }),
  }),
  sample('purchaseYear', generic.GenericNumberCardInput, { filled: 2019, rules: rules.ClassifiedCreationYear }),
  sample('nbSleepingPlaces', generic.GenericIncrementalNumberCardInput, {
    filled: 6,
    rules: rules.ClassifiedCreationSleepingPlacesRequired,
    props: () => ({ minValue: 1, inputPlaceholder: '1' }),
  }),
  sample('equipments', generic.EquipmentsSelectMultipleCardInput, {
    filled: ['garden', 'freeWifi', 'towels', 'bedding'],
    rules: rules.ClassifiedCreationEquipmentsRequired,
  }),
  sample('businessSector', generic.GenericSelectCardInput, {
    filled: 'hotel_restaurant',
    rules: rules.ClassifiedCreationBusinessSector,
    props: () => ({ options: BusinessSectorOptionsList }),
  }),
  sample('size', ClothingSizeCardInput, {
    filled: FlattenClothingSizesChild[4],
    rules: rules.ClassifiedCreationClothingSize,
    props: () => ({ options: ClothingSizesTypeBabyChild }),
  }),
  sample('feeSchedule', generic.GenericTextCardInput, {
    filled: 'https://agence.example/honoraires',
    rules: rules.ClassifiedCreationFeeSchedule,
    props: () => ({ maxLength: 70, fieldPlaceholder: translate('adcreation:feeSchedule.placeholder') }),
  }),
  sample('brellanNetworkNotificationEnabled', generic.GenericToggleCardInput, {
    filled: { isChecked: true },
    rules: rules.ClassifiedCreationBrellanNetworkNotificationEnabled,
    props: () => ({
      title: getClassifiedTranslation('brellanNetworkNotificationEnabledTitle'),
      label: getClassifiedTranslation('brellanNetworkNotificationEnabledLabel'),
    }),
  }),
];

export default function AdCardsGallery() {
  return <CardSamples title="Cards of an ad" samples={SAMPLES} />;
}
