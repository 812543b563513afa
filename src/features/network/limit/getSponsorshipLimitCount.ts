/*
 * Reads how many newcomers the member may sponsor and has sponsored, and passes the figures to the
 * slice under its own shorter names, or the failure as `error`. An answer without a body counts as
 * a failure too.
 */
import type { Problem } from '@/core/ApiResponse';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import { SponsorshipLimitCountSlice } from './SponsorshipLimitCountSlice';

type LimitResponse = { sponsorshipLimit: number; sponsorshipCount: number };

const { actions } = SponsorshipLimitCountSlice;
// Without the status, which the text would quote.
const text = (problem?: Problem) => serviceFailureText(problem);

export function* getSponsorshipLimitCount(membership: ServiceClient, { payload }: ReturnType<typeof actions.request>) {
  const read = () => membership.get<LimitResponse>('/unverified_sponsored_users');
  yield* askAndTell({ toast: 'sponsorship limit', text, duration: BRIEF_MS }, read, {
    needsBody: true,
    // Counting a silent reading as already shown keeps its failure from raising a toast; a request
    // without a payload isn't silent.
    isShown: () => !!payload?.isSilent,
    success: ({ sponsorshipLimit: limit, sponsorshipCount: count }) => actions.success({ limit, count }),
    failure: (_problem, _status, error) => actions.error({ error }),
  });
}
