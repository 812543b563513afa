import type { OwnerTypes } from '@/core/classified/OwnerTypes';
import { twoForms } from '@/core/wireEnum';
import type { GlobalKey } from '@/i18n/translate';

export const OwnerTypesResponse = { PRO: 'pro', ASSO: 'asso', INDIVIDUAL: 'individual' } as const;
export type OwnerTypesResponse = (typeof OwnerTypesResponse)[OwnerTypes];

export const { normalize: normalizeOwnerType, toResponse: toOwnerTypesResponse } = twoForms<
  OwnerTypes,
  OwnerTypesResponse
>(OwnerTypesResponse);

const OwnerTypesInfos: Record<OwnerTypes, { value: OwnerTypes; i18nKey: GlobalKey }> = {
  PRO: { value: 'PRO', i18nKey: 'classifiedfiltersscreen:ownertypes.pro' },
  ASSO: { value: 'ASSO', i18nKey: 'classifiedfiltersscreen:ownertypes.asso' },
  INDIVIDUAL: { value: 'INDIVIDUAL', i18nKey: 'classifiedfiltersscreen:ownertypes.individual' },
};

/** @public */
export const getOwnerTypeInfos = (type?: string | null) =>
  Object.values(OwnerTypesInfos).find(({ value }) => value === type);
