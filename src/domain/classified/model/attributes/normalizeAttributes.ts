/*
 * Turns the attributes of a response into the form that the application holds. Coded values pass
 * through the converter of their own type, two fields get new names, and the others are copied as
 * they came.
 */
import { normalizeBusinessSector } from './BusinessSector';
import type { AttributesResponse, ClassifiedAttributes } from './ClassifiedAttributes';
import { normalizeContractType } from './ContractType';
import { normalizeEducationLevel } from './EducationLevel';
import { normalizeEquipments } from './Equipment';
import { normalizeMinimumExperience } from './MinimumExperience';
import { normalizePropertyType } from './PropertyType';
import { normalizeResidenceType } from './ResidenceType';
import { normalizeWorkingTimeType } from './WorkingTimeType';

export function normalizeAttributes(attributes?: AttributesResponse | null): ClassifiedAttributes {
  // Missing attributes give an empty object, without the empty list and the minimum of 1 night
  // that `{}` gets.
  if (!attributes) return {};
  // Taken out of `rest` so that the wire names don't end up beside the new ones.
  const { furnished, defaultMinNights, ...rest } = attributes;
  // `rest` has to come first: the converted values below then replace the raw ones, even with
  // undefined. A `defaultMinNights` of 0 stays 0, as `??` replaces only null and undefined.
  return {
    ...rest,
    // Its converter takes what it doesn't know for "other", and would give a sector to every ad.
    businessSector: rest.businessSector ? normalizeBusinessSector(rest.businessSector) : undefined,
    contractType: normalizeContractType(rest.contractType),
    educationLevel: normalizeEducationLevel(rest.educationLevel),
    minimumExperience: normalizeMinimumExperience(rest.minimumExperience),
    workingTimeType: normalizeWorkingTimeType(rest.workingTimeType),
    propertyType: normalizePropertyType(rest.propertyType),
    residenceType: normalizeResidenceType(rest.residenceType),
    equipments: normalizeEquipments(rest.equipments ?? []),
    isFurnished: furnished,
    defaultMinimumNights: defaultMinNights ?? 1,
  };
}
