import { TenantFeeStep } from '@/core/classified/TenantFeeStep';
import { stepOrder } from '@/core/stepOrder';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import type { EventProperties } from '@/tracking/EventTypes';

export const steps = stepOrder(Object.values(TenantFeeStep));

export interface StepProps {
  classified?: NewClassified;
  tenantFeeId?: string;
  /** Whether the member lets the home, and not moves in. */
  isLandlord: boolean;
  /** Known once the payment page has told it. */
  conversationId?: string;
  /** What the view of any step records. */
  tracking: EventProperties;
  goToNextStep(conversationId?: string): void;
}
