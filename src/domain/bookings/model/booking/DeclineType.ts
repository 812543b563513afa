import { oneOf } from '@/core/wireEnum';

/** What a host picks from. The service has the same words for them. */
const OFFERED_REASONS = {
  CALENDAR_NOT_UP_TO_DATE: 'calendar_not_up_to_date',
  BOOKED_ON_OTHER_PLATFORM: 'booked_on_other_platform',
  MIN_NIGHT_RULE_ERROR: 'min_night_rule_error',
  ONLY_SATURDAY_TO_SATURDAY: 'only_saturday_to_saturday',
  PRICE_ERROR: 'price_error',
  BOOKING_OUTSIDE_QVL: 'booking_outside_qvl',
  OTHER: 'other',
} as const;

/** `DEFAULT` stands for the service's further reasons, which share one text and are never offered. */
export const DeclineType = { ...OFFERED_REASONS, DEFAULT: 'default' } as const;
export type DeclineType = (typeof DeclineType)[keyof typeof DeclineType];

const DeclineTypeResponse = {
  ...OFFERED_REASONS,
  VACATION_NOT_MATCH_TENANT: 'vacation_not_match_tenant',
  TENANT_NOT_MATCH_RENTAL_RULES: 'tenant_not_match_rental_rules',
  NO_TRUST: 'no_trust',
} as const;
type DeclineTypeResponse = (typeof DeclineTypeResponse)[keyof typeof DeclineTypeResponse];

export const toBookingDeclineType = oneOf(OFFERED_REASONS);

export const normalizeBookingDeclineType = (reason: unknown): DeclineType | undefined =>
  oneOf(DeclineTypeResponse)(reason) && oneOf(OFFERED_REASONS, DeclineType.DEFAULT)(reason);
