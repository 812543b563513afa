import { createContext, use } from 'react';
import type { RentalSubscription } from '@/domain/classified/model/details/RentalSubscription';
import { carryIntoSheets } from '@/ui/sheet/carryIntoSheets';

export type ClassifiedSheet =
  | 'priceAlert'
  | 'tenantPack'
  | 'pause'
  | 'pendingMember'
  | 'brochure'
  | 'share'
  | 'contact'
  | 'dpe'
  | 'ges';

export interface ClassifiedDetailContextValue {
  /** As the screen shows it: it flips at a press, ahead of the answer. */
  isStarred?: boolean;
  /** The `open` of the screen's `useSheets<ClassifiedSheet>()`. */
  modalManager?: { open(sheet: ClassifiedSheet): void };
  /** Runs the action, unless the ad is paused or reserved to priority tenants: a sheet then says so. */
  onHandleTenantPackAction?<Args extends unknown[]>(
    action: ((...args: Args) => unknown) | undefined,
    ...args: NoInfer<Args>
  ): void;
  /** Only on the member's own holiday rental. */
  rentalSubscription?: RentalSubscription;
  /** The last screenshot of the ad, a JPEG file. */
  shareUri?: string;
}

/** What a member can do on an ad's own screen. The preview, rentals and bookings draw the sections without it. */
export const ClassifiedDetailContext = carryIntoSheets(createContext<ClassifiedDetailContextValue>({}));

export const useClassifiedDetailContext = () => use(ClassifiedDetailContext);
