import { LetterRounded } from '@/domain/classified/components/energy/LetterRounded';
import {
  EnergyValues,
  getEnergyColor,
  getEnergyLetterColor,
  getEnergyTranslation,
  noIconEnergyValues,
  type EnergyType,
} from '@/domain/classified/model/energy/energyClasses';

/** The nine choices of a class, worded for the date of the diagnosis. */
export const getEnergyOptions = (type: EnergyType, dpeDate?: string | null) =>
  EnergyValues.map((value) => ({
    value,
    label: getEnergyTranslation(type, value, dpeDate),
    icon: noIconEnergyValues.includes(value) ? undefined : (
      <LetterRounded
        label={value}
        backgroundColor={getEnergyColor(type, value)}
        textColor={getEnergyLetterColor(value)}
      />
    ),
  }));
