import type { Action } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { decisionProperties } from '@/domain/network/model/decisionProperties';
import type { CardMember } from '@/domain/network/model/RelationMember';
import { HideSuggestedReferralSlice } from '@/domain/network/store/decisionSlices';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

const ACCEPT_RESPONSES = { sponsor_member: 'refer', find_referrer: 'ask_for_refer' };

/** The two handlers of a `UserCard` on one of the two pages. Its button dispatches `accept`. */
export function useSuggestionDecisions(
  page: keyof typeof ACCEPT_RESPONSES,
  { member, position, accept }: { member: CardMember; position: number; accept(): Action },
) {
  const dispatch = useDispatch();

  function decide(action: Action, response: string) {
    dispatch(action);
    trackQvlEvent('referral - decision button clicked', {
      request_type: 'suggestion',
      response,
      page,
      ...decisionProperties(member),
      suggestion_position: position,
    });
  }

  return {
    onSponsorAction: () => decide(accept(), ACCEPT_RESPONSES[page]),
    ignoreUserSuggestionAction: () =>
      decide(HideSuggestedReferralSlice.actions.requestIgnorePotentialSponsor(member), 'ignore'),
  };
}
