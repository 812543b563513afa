/*
 * Reports the steps of a newcomer's written request as one event, told apart by `response`.
 */
import type { User } from '@/core/member/User';
import { decisionProperties } from '@/domain/network/model/decisionProperties';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

/**
 * Opening the request and sending it are separate steps, so abandoned ones can be counted.
 */
type Step = 'start_not_yet_request_motivated' | 'not_yet_request_motivated_sent';

/** Counted as the onboarding's, wherever the request is written. */
export const trackMotivatedRequest = (response: Step, member: Partial<User>) =>
  trackQvlEvent('referral - decision button clicked', {
    request_type: 'not_yet_request_motivated',
    response,
    page: 'onboarding',
    ...decisionProperties(member),
  });
