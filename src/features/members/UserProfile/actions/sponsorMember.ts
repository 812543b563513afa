import type { Dispatch } from '@reduxjs/toolkit';
import type { User } from '@/core/member/User';
import { decisionProperties } from '@/domain/network/model/decisionProperties';
import { navigateToConfirmSponsorshipAction } from '@/navigation/destinations/sponsorship';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';

/** Opens the confirmation, for the button and for a sponsoring link alike. */
export function sponsorMember(dispatch: Dispatch, member: Partial<User>) {
  trackQvlEvent('referral - decision button clicked', {
    request_type: 'void',
    response: 'refer',
    page: 'profil',
    ...decisionProperties(member),
  });
  dispatch(navigateToConfirmSponsorshipAction({ relatedMemberId: member.uuid }));
}
