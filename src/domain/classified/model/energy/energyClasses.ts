import { optionsOf } from '@/core/wireEnum';
import { COLORS } from '@/theme/tokens';
import type { EnergyClass } from '../attributes/ClassifiedAttributes';
import { dpeDateT, dpeT, gesT } from './texts';

/** The two halves of a dwelling's diagnosis: energy performance, and greenhouse gas. */
export type EnergyType = 'dpe' | 'ges';

export const ENERGY_LETTERS = ['A', 'B', 'C', 'D', 'E', 'F', 'G'] as const;

/** A blank diagnosis, and one in progress. */
export const noIconEnergyValues: readonly EnergyClass[] = ['NA', 'IP'];

export const EnergyValues: readonly EnergyClass[] = [...ENERGY_LETTERS, ...noIconEnergyValues];

/** The letter's place on the scale from 0, or -1. */
export const rankOf = (value?: string | null) => ENERGY_LETTERS.findIndex((letter) => letter === value);

// What a letter stands for changed on 1 July 2021. An ad has one date for both of its classes.
export const OldDpeDate = '<01-07-2021';
export const NewDpeDate = '>30-06-2021';

export const DpeDateOptions = optionsOf([OldDpeDate, NewDpeDate], (date) =>
  dpeDateT(date === OldDpeDate ? 'beforeFirstJuly2021' : 'afterThirtyJune2021'),
);

/** The colours carry the meaning of the classes, so they don't follow the theme. */
const SCALES = {
  dpe: { t: dpeT, colors: ['#65D7A1', '#8AEC52', '#DFF97C', '#F4DC4E', '#F1AE3D', '#EB7843', '#C95158'] },
  ges: { t: gesT, colors: ['#FAEBFD', '#FADFFB', '#F0C1F9', '#EB88F8', '#E464F4', '#D246EC', '#A531B3'] },
};

export const getEnergyColor = (type: EnergyType, value?: string | null) =>
  SCALES[type].colors[rankOf(value)] ?? COLORS.WHITE;

export const getEnergyLetterColor = (value?: string | null) => (value === 'G' ? COLORS.WHITE : COLORS.BLACK);

/** The range that a class stands for: on the new scale unless the date is the old one. No text for an unknown class. */
export function getEnergyTranslation(type: EnergyType, value?: string | null, dpeDate?: string | null) {
  const known = EnergyValues.find((one) => one === value);
  return known ? SCALES[type].t(`${dpeDate === OldDpeDate ? 'old' : 'new'}.${known}`) : '';
}
