import { optionsOf } from '@/core/wireEnum';
import { RentalContractType } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import { PropertyType } from '@/domain/classified/model/attributes/PropertyType';
import { cardInput } from './cardInput';
import { dateCard, selectCard } from './genericCardInputs';
import { rentalContractTypeText } from './texts';

export const RentalContractTypeOptionsList = optionsOf(RentalContractType, rentalContractTypeText);

/** The `dependency` of these two cards is the ad's property type: only a house or a flat has a lease. */
const showForDwellings = ({ dependency }: { dependency?: unknown }) => ({
  isDisplayed: dependency === PropertyType.HOME || dependency === PropertyType.APARTMENT,
});

export const RentalContractTypeCardInput = cardInput({ ...selectCard, cardProps: showForDwellings });
export const RentalAvailabilityDateCardInput = cardInput({ ...dateCard, cardProps: showForDwellings });
