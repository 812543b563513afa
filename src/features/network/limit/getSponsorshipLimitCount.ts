import { ask } from '@/core/ask';
import { membershipFailure } from '@/domain/members/tasks/failures';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { SponsorshipLimitCountSlice } from './SponsorshipLimitCountSlice';

type LimitResponse = { sponsorshipLimit: number; sponsorshipCount: number };

const { actions } = SponsorshipLimitCountSlice;

export function* getSponsorshipLimitCount(membership: ServiceClient) {
  const failing = membershipFailure((error) => actions.error({ error }));
  yield* ask(() => membership.get<LimitResponse>('/unverified_sponsored_users'), {
    ...failing,
    success: ({ sponsorshipLimit: limit, sponsorshipCount: count }) => actions.success({ limit, count }),
    // Without the status, which the text would quote.
    failure: (problem) => failing.failure(problem),
  });
}
