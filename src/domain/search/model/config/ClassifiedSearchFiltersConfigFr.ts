import type { Catalogue } from '@/i18n/Catalogue';
import { getClassifiedSearchFiltersConfig } from './getClassifiedSearchFiltersConfig';
import { filterTexts } from './texts';

// This module runs at its first use, when the language may be another already.
const inFrench = (key: string) =>
  key.split('.').reduce<Catalogue | string>((node, step) => (node as Catalogue)[step], filterTexts.fr) as string;

/** The configuration until a member has signed in: French, without flags. */
export const ClassifiedSearchFiltersConfigFr = getClassifiedSearchFiltersConfig({}, inFrench);
