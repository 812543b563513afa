import type { ReactNode } from 'react';
import { DpeGesHorizontal } from '@/domain/classified/components/energy/DpeGesHorizontal';
import { getBusinessSectorTranslation } from '@/domain/classified/model/attributes/BusinessSector';
import type { ClassifiedAttributes, EnergyClass } from '@/domain/classified/model/attributes/ClassifiedAttributes';
import { getContractTypeTranslation } from '@/domain/classified/model/attributes/ContractType';
import { getEducationLevelTranslation } from '@/domain/classified/model/attributes/EducationLevel';
import { getMinimumExperienceTranslation } from '@/domain/classified/model/attributes/MinimumExperience';
import { getPropertyTypeTranslation } from '@/domain/classified/model/attributes/PropertyType';
import { getWorkingTimeTypeTranslation } from '@/domain/classified/model/attributes/WorkingTimeType';
import type { EnergyType } from '@/domain/classified/model/energy/energyClasses';
import { formatDate } from '@/i18n/dates/formatDate';
import { METRICS } from '@/theme/tokens';
import { classifiedDetailT as t } from '../texts';
import { HiddenWhenEmptyAttributes, type MainAttribute, type SecondaryAttribute } from './attributesByCategory';

type RowName = Exclude<SecondaryAttribute, 'equipments'>;
type Values = Required<Pick<ClassifiedAttributes, RowName>>;

/** False and 0 are answers too. */
export const isFullFilled = <Value,>(value: Value): value is NonNullable<Value> => value != null && value !== '';

export function formatMainClassifiedAttributes(name: MainAttribute, value?: number) {
  if (!value) return undefined;
  return name === 'nbSquareMeters' ? t('attributesSection.nbSquareMetersValue', { value }) : `${value}`;
}

// Any day serves on which no country changes its clocks.
const localTime = (time: string) => formatDate(`2001-01-10T${time}`, 'p');

const energyBar = (energyType: EnergyType, value: EnergyClass) => (
  <DpeGesHorizontal energyType={energyType} value={value} style={{ marginTop: METRICS.SCALED.SPACING_4 }} />
);

const FORMATS: { [Name in RowName]: (value: Values[Name]) => ReactNode } = {
  arrivalTime: localTime,
  departureTime: localTime,
  dpe: (value) => energyBar('dpe', value),
  ges: (value) => energyBar('ges', value),
  feeSchedule: (address) => address,
  isFurnished: (isOn) => t(`attributesSection.furnishedValue${isOn ? 'On' : 'Off'}`),
  openToRoomates: (isOn) => t(`attributesSection.openToRoomatesValue${isOn ? 'On' : 'Off'}`),
  nbPieces: (count) => t('attributesSection.nbPiecesValue', { count }),
  nbRooms: (count) => t('attributesSection.nbRoomsValue', { count }),
  propertyType: getPropertyTypeTranslation,
  contractType: getContractTypeTranslation,
  businessSector: getBusinessSectorTranslation,
  educationLevel: getEducationLevelTranslation,
  minimumExperience: getMinimumExperienceTranslation,
  workingTimeType: getWorkingTimeTypeTranslation,
};

/** What stands under a row's label: a text, a drawing, or nothing when the row has no place. */
export function formatSecondaryClassifiedAttributes<Name extends RowName>(name: Name, value?: Values[Name]) {
  if (isFullFilled(value)) return FORMATS[name](value);
  return HiddenWhenEmptyAttributes.some((hidden) => hidden === name) ? undefined : t('attributesSection.notFulfilled');
}
