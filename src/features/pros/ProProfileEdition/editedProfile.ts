import { getVisibilityProSearchFromFormData, type ProProfile } from '@/domain/members/model/pro/ProProfile';
import { plainSiren } from '@/forms/rules/validateSirenNumber';
import type { FieldName, ProFormValues } from '../form/ProForm';

export const OTHER_CATEGORY = 'other';

// No more than these: the record's status, copied into the form, would undo a later change of it.
const EDITED_FIELDS = [
  'phoneNumber',
  'title',
  'activityDescription',
  'activityCategory',
  'activityCategoryOther',
  'jobs',
  'location',
  'visibilityProSearch',
  'siren',
  'website',
  'companyName',
  'legalName',
  'companyDescription',
] as const satisfies FieldName[];

// The form holds an emptied field as null.
const editedFieldsOf = (source: ProFormValues): ProFormValues =>
  Object.fromEntries(EDITED_FIELDS.map((name) => [name, source[name] ?? undefined]));

// A switch that shows off must be sent as off: told nothing, the service may list the profile.
const NEW_PROFILE: ProProfile = { visibilityProSearch: 'hidden' };

export const toFormValues = (storedProfile = NEW_PROFILE): ProFormValues => ({
  ...editedFieldsOf(storedProfile),
  isCharterChecked: true,
});

/** The record to save: the held one, as the form has changed it. */
export function toEditedProfile(values: ProFormValues, storedProfile?: ProProfile): ProProfile {
  const { phoneNumber: phone, visibilityProSearch, activityCategoryOther, ...fields } = editedFieldsOf(values);
  return {
    ...storedProfile,
    ...fields,
    siren: fields.siren && plainSiren(fields.siren),
    ...(fields.activityCategory === OTHER_CATEGORY && { activityCategoryOther }),
    phoneNumber: phone && { countryCode: phone.countryCode ?? '', number: phone.number ?? '' },
    areaType: 'local',
    visibilityProSearch: getVisibilityProSearchFromFormData(visibilityProSearch) ?? storedProfile?.visibilityProSearch,
  };
}
