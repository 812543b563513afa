import { seeded } from '@sandbox/kit/seeded';
import { memberUuid } from './members';

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/** The hosts who come under the new booking rules, by uuid, with the day on which their subscription runs out. */
export const bookingRenewals = seeded(() => new Map([[memberUuid('renewingHost'), inDays(30)]]));
