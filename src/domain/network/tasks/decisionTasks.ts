import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { askAgain } from '@/core/toast/askAgain';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import {
  LIST_REQUESTS,
  UserProfileSelectors,
  UserProfileSlice,
  type ListName,
} from '@/domain/members/store/UserProfileSlice';
import { platformFailure } from '@/domain/members/tasks/failures';
import { NotificationSlice } from '@/domain/notifications/store/NotificationSlice';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { MemberRelation } from '../model/MemberRelation';
import type { ReferralEntry } from '../model/referrals';
import {
  AskSponsorShipSlice,
  HideReferralSlice,
  HideSuggestedReferralSlice,
  IgnorePendingSponsorshipSlice,
} from '../store/decisionSlices';
import { PendingRefereesSlice } from '../store/PendingRefereesSlice';
import { PendingSponsorshipsSlice } from '../store/PendingSponsorshipsSlice';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { SponsorUserSlice } from '../store/SponsorUserSlice';
import { SuggestedRefereesSlice } from '../store/SuggestedRefereesSlice';

const { requestAskSponsorShip, successAskSponsorShip, failureAskSponsorShip } = AskSponsorShipSlice.actions;
const { successIgnorePotentialSponsor, failureIgnorePotentialSponsor } = HideSuggestedReferralSlice.actions;
const { successIgnorePendingSponsorship, failureIgnorePendingSponsorship } = IgnorePendingSponsorshipSlice.actions;
const { successIgnoredPendingReferee, failureIgnorePendingReferee } = HideReferralSlice.actions;
const { sponsorUserRequest, sponsorUserSuccess, sponsorUserFailure } = SponsorUserSlice.actions;
const { removePendingSponsorship } = PendingSponsorshipsSlice.actions;
const { removeSuggestedSponsor, flagSuggestedSponsorAsInvited } = PotentialSponsorsSlice.actions;
const { removeSuggestedReferee, flagSuggestedRefereeAsInvited } = SuggestedRefereesSlice.actions;

/** One for all, which tells the last failure: the cards of a screen fail alike when the network is gone. */
const TOAST = 'sponsorship decision';
const tell = (text: string) => [
  ToastSlice.actions.removeMessage({ uuid: TOAST }),
  ToastSlice.actions.pushError({ uuid: TOAST, message: { text } }),
];

const told = (failure: (failed: { vanity: string; error: string }) => Action, vanity: string, ...fields: 'detail'[]) =>
  platformFailure((error) => [failure({ vanity, error }), ...tell(error)], ...fields);

export function* ignorePendingSponsorship(platform: PlatformClient, { payload }: PayloadAction<MemberRelation>) {
  const { id, vanity } = payload.relatedMember;
  // Whatever its name says, the service wants the other member's uuid here.
  yield* askAgain(TOAST, () => platform.ignoreSponsorship({ relationId: id }), {
    ...told(failureIgnorePendingSponsorship, vanity, 'detail'),
    success: () => [removePendingSponsorship(id), successIgnorePendingSponsorship({ vanity })],
  });
}

export function* ignorePendingReferees(platform: PlatformClient, { payload }: PayloadAction<ReferralEntry>) {
  const { vanity } = payload.member;
  yield* askAgain(TOAST, () => platform.hideReferral(payload.id), {
    ...told(failureIgnorePendingReferee, vanity),
    success: () => [
      PendingRefereesSlice.actions.removePendingReferees(vanity),
      successIgnoredPendingReferee({ vanity }),
    ],
  });
}

export function* hideSuggestedReferral(platform: PlatformClient, { payload }: PayloadAction<{ vanity: string }>) {
  const { vanity } = payload;
  yield* askAgain(TOAST, () => platform.hideSuggestedReferral({ vanity }), {
    ...told(failureIgnorePotentialSponsor, vanity),
    success: () => [
      successIgnorePotentialSponsor({ vanity }),
      removeSuggestedSponsor(vanity),
      removeSuggestedReferee(vanity),
    ],
  });
}

export function* askSponsorShip(platform: PlatformClient, { payload }: ReturnType<typeof requestAskSponsorShip>) {
  const { vanity, origin } = payload;
  yield* askAgain(TOAST, () => platform.requestUserSponsorship({ vanity, origin }), {
    ...told(failureAskSponsorShip, vanity),
    success: () => [successAskSponsorShip({ vanity }), flagSuggestedSponsorAsInvited(vanity)],
  });
}

/** The request that loads a held list again: a profile shows what it holds without asking. */
function* reloadOf(name: ListName, vanity = '') {
  const held = yield* select(UserProfileSelectors[name], vanity);
  return held && LIST_REQUESTS[name]({ vanity, pagination: { page: 1, perPage: held.perPage } });
}

export function* sponsorUser(platform: PlatformClient, { payload }: ReturnType<typeof sponsorUserRequest>) {
  const { vanity, link } = payload;
  const theirSponsors = yield* reloadOf('sponsors', vanity);
  const ownSponsees = yield* reloadOf('sponsees', yield* select(CurrentUserSelectors.userVanity));
  yield* askAgain(TOAST, () => platform.sponsorUser({ confirmed: true, relationship: link, vanity }), {
    success({ member }) {
      const user = normalizeUser(member);
      if (!user?.isMySponsee) logger.warn('The sponsoring answer returned a member whose referee flag is false');
      return [
        NotificationSlice.actions.requestUpdate(),
        sponsorUserSuccess({ vanity }),
        removePendingSponsorship(vanity),
        flagSuggestedRefereeAsInvited(vanity),
        user && UserProfileSlice.actions.userProfileSuccess({ user: { ...user, isMySponsee: true } }),
        theirSponsors,
        ownSponsees,
      ];
    },
    failure(problem) {
      const text = failureText({ detail: problem?.detail }, 'detail');
      return [sponsorUserFailure({ vanity, error: text }), ...tell(text)];
    },
  });
}
