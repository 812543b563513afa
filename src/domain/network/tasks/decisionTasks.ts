import type { PayloadAction } from '@reduxjs/toolkit';
import { select } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { normalizeUser } from '@/domain/members/model/normalizeUser';
import { UserProfileSlice } from '@/domain/members/store/UserProfileSlice';
import { NotificationSlice } from '@/domain/notifications/store/NotificationSlice';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import type { MemberRelation } from '../model/MemberRelation';
import type { ReferralEntry } from '../model/referrals';
import {
  AskSponsorShipSlice,
  HideReferralSlice,
  HideSuggestedReferralSlice,
  IgnorePendingSponsorshipSlice,
  SponsorUserSlice,
} from '../store/decisionSlices';
import { PendingRefereesSlice } from '../store/PendingRefereesSlice';
import { PendingSponsorshipsSlice } from '../store/PendingSponsorshipsSlice';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { SuggestedRefereesSlice } from '../store/SuggestedRefereesSlice';
import { reloadActionOf } from './reloadActionOf';

const { requestAskSponsorShip, successAskSponsorShip, failureAskSponsorShip } = AskSponsorShipSlice.actions;
const { successIgnorePotentialSponsor, failureIgnorePotentialSponsor } = HideSuggestedReferralSlice.actions;
const { successIgnorePendingSponsorship, failureIgnorePendingSponsorship } = IgnorePendingSponsorshipSlice.actions;
const { successIgnoredPendingReferee, failureIgnorePendingReferee } = HideReferralSlice.actions;
const { sponsorUserRequest, sponsorUserSuccess, sponsorUserFailure } = SponsorUserSlice.actions;
const { removePendingSponsorship } = PendingSponsorshipsSlice.actions;
const { removeSuggestedSponsor, flagSuggestedSponsorAsInvited } = PotentialSponsorsSlice.actions;
const { removeSuggestedReferee, flagSuggestedRefereeAsInvited } = SuggestedRefereesSlice.actions;

/** One toast for all: the cards of a screen fail alike when the network is gone. It lies over their buttons. */
const failureToast = (field: 'detail' | 'message') => ({ toast: 'sponsorship decision', field, duration: BRIEF_MS });

export function* ignorePendingSponsorship(platform: PlatformClient, { payload }: PayloadAction<MemberRelation>) {
  const { id, vanity } = payload.relatedMember;
  // Whatever its name says, the service wants the other member's uuid here.
  yield* askAndTell(failureToast('detail'), () => platform.ignoreSponsorship({ relationId: id }), {
    failure: (_, __, error) => failureIgnorePendingSponsorship({ vanity, error }),
    success: () => [
      NotificationSlice.actions.requestUpdate(),
      removePendingSponsorship(id),
      successIgnorePendingSponsorship({ vanity }),
    ],
  });
}

export function* ignorePendingReferees(platform: PlatformClient, { payload }: PayloadAction<ReferralEntry>) {
  const { vanity } = payload.member;
  yield* askAndTell(failureToast('message'), () => platform.hideReferral(payload.id), {
    failure: (_, __, error) => failureIgnorePendingReferee({ vanity, error }),
    success: () => [
      PendingRefereesSlice.actions.removePendingReferees(vanity),
      successIgnoredPendingReferee({ vanity }),
    ],
  });
}

export function* hideSuggestedReferral(platform: PlatformClient, { payload }: PayloadAction<{ vanity: string }>) {
  const { vanity } = payload;
  yield* askAndTell(failureToast('message'), () => platform.hideSuggestedReferral({ vanity }), {
    failure: (_, __, error) => failureIgnorePotentialSponsor({ vanity, error }),
    success: () => [
      successIgnorePotentialSponsor({ vanity }),
      removeSuggestedSponsor(vanity),
      removeSuggestedReferee(vanity),
    ],
  });
}

export function* askSponsorShip(platform: PlatformClient, { payload }: ReturnType<typeof requestAskSponsorShip>) {
  const { vanity, origin } = payload;
  yield* askAndTell(failureToast('message'), () => platform.requestUserSponsorship({ vanity, origin }), {
    failure: (_, __, error) => failureAskSponsorShip({ vanity, error }),
    success: () => [successAskSponsorShip({ vanity }), flagSuggestedSponsorAsInvited(vanity)],
  });
}

export function* sponsorUser(platform: PlatformClient, { payload }: ReturnType<typeof sponsorUserRequest>) {
  const { vanity, link } = payload;
  const theirSponsors = yield* reloadActionOf('sponsors', vanity);
  const ownSponsees = yield* reloadActionOf('sponsees', yield* select(CurrentUserSelectors.userVanity));
  yield* askAndTell(
    failureToast('detail'),
    () => platform.sponsorUser({ confirmed: true, relationship: link, vanity }),
    {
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
      failure: (_, __, error) => sponsorUserFailure({ vanity, error }),
    },
  );
}
