import { createContext, use } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { View } from 'react-native';
import type { ProProfile, VISIBILITY_PRO_SEARCH_ENUM } from '@/domain/members/model/pro/ProProfile';

export type TextFieldName =
  | 'title'
  | 'activityDescription'
  | 'activityCategoryOther'
  | 'siren'
  | 'website'
  | 'companyName'
  | 'legalName'
  | 'companyDescription';

/** The category is held by its id, so a list of categories that comes late still names it. */
export interface ProFormValues extends Pick<ProProfile, TextFieldName | 'activityCategory' | 'jobs' | 'location'> {
  phoneNumber?: { countryCode?: string | null; number?: string | null };
  /** The stored value until the switch is touched. */
  visibilityProSearch?: boolean | VISIBILITY_PRO_SEARCH_ENUM;
  isCharterChecked?: boolean;
}

export type FieldName = keyof ProFormValues;

export interface ProForm {
  form: UseFormReturn<ProFormValues>;
  /** What the last refused save said of a field. It shows until the next save, unless a rule has something to say. */
  serverErrorOf(name: FieldName): string | undefined;
  /** For a screen that scrolls to its fields. */
  registerInput?(name: string, view: View | null): void;
}

export const FieldContext = createContext<ProForm | null>(null);

export const useProForm = () => use(FieldContext)!;
