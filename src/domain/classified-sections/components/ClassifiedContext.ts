import { createContext, use } from 'react';
import type { Classified } from '@/domain/classified/model/records/Classified';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';

export interface ClassifiedContextValue {
  /** The older record: owner, tenant pack, status details, extra fields. At first only what the opener knew. */
  classified?: Partial<Classified>;
  /** The current record: photos, description, attributes, statuses. */
  newClassified?: NewClassified;
  isMyClassified?: boolean;
}

/** The ad that the sections draw. A screen gives what it has, and a section that lacks its record draws nothing. */
export const ClassifiedContext = carryIntoSheets(createContext<ClassifiedContextValue>({}));

export const useClassifiedContext = () => use(ClassifiedContext);
