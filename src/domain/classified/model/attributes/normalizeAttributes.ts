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
  if (!attributes) return {};
  const { furnished, defaultMinNights, ...kept } = attributes;
  return {
    ...kept,
    // Its converter takes what it doesn't know for "other", and would give a sector to every ad.
    businessSector: kept.businessSector ? normalizeBusinessSector(kept.businessSector) : undefined,
    contractType: normalizeContractType(kept.contractType),
    educationLevel: normalizeEducationLevel(kept.educationLevel),
    minimumExperience: normalizeMinimumExperience(kept.minimumExperience),
    workingTimeType: normalizeWorkingTimeType(kept.workingTimeType),
    propertyType: normalizePropertyType(kept.propertyType),
    residenceType: normalizeResidenceType(kept.residenceType),
    equipments: normalizeEquipments(kept.equipments ?? []),
    isFurnished: furnished,
    defaultMinimumNights: defaultMinNights ?? 1,
  };
}
