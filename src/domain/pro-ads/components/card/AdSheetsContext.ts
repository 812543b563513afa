import { createContext, use } from 'react';
import type { Classified } from '@/domain/classified/model/records/Classified';

/** What the large cards of a list ask of the `AdSheets` around them. Opening a sheet redraws no card. */
export interface AdSheetsHandle {
  openActions(ad: Classified): void;
  openStats(ad: Classified): void;
  openBoost(ad: Classified): void;
  retryStats(): void;
  /** The member leaves for a screen that changes an ad. */
  expectChange(): void;
}

export const AdSheetsContext = createContext<AdSheetsHandle | undefined>(undefined);

export function useAdSheets() {
  const sheets = use(AdSheetsContext);
  if (!sheets) throw new Error('A large card needs AdSheets around its list.');
  return sheets;
}
