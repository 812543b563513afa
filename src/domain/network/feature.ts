import { by, every, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { storeAccess } from '@/core/storeAccess';
import { NotificationSlice } from '@/domain/notifications/store/NotificationSlice';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import {
  AskSponsorShipSlice,
  HideReferralSlice,
  HideSuggestedReferralSlice,
  IgnorePendingSponsorshipSlice,
  SponsorUserSlice,
} from './store/decisionSlices';
import { MemberRelationSlice } from './store/MemberRelationSlice';
import { PendingRefereesSlice } from './store/PendingRefereesSlice';
import { PendingReferrerSlice } from './store/PendingReferrerSlice';
import { PendingSponsorshipsSlice } from './store/PendingSponsorshipsSlice';
import { PhoneContactsSlice } from './store/PhoneContactsSlice';
import { PotentialSponsorsSlice } from './store/PotentialSponsorsSlice';
import { ReferralRequestSlice } from './store/ReferralRequestSlice';
import { ReferralRequestStatsSlice } from './store/ReferralRequestStatsSlice';
import { SearchMemberRelationsSlice } from './store/SearchMemberRelationsSlice';
import { SentMotivatedRequestsSlice } from './store/SentMotivatedRequestsSlice';
import { SuggestedRefereesSlice } from './store/SuggestedRefereesSlice';
import {
  askSponsorShip,
  hideSuggestedReferral,
  ignorePendingReferees,
  ignorePendingSponsorship,
  sponsorUser,
} from './tasks/decisionTasks';
import { followAdmission } from './tasks/followAdmission';
import {
  getPendingReferees,
  getPendingReferrers,
  getPendingSponsorships,
  getPotentialSponsors,
  getRefereesSuggestion,
} from './tasks/listTasks';
import { getSentMotivatedRequests, referralRequest, referralRequestStats } from './tasks/motivatedRequestTasks';
import {
  checkAndImportContacts,
  retrieveContactAndGetPotentialSponsors,
  retrievePhoneContacts,
} from './tasks/phoneContactsTasks';
import { getMemberRelation, searchMemberRelations } from './tasks/relationTasks';

const { requestPotentialSponsors, sendContactAndRequestPotentialSponsors } = PotentialSponsorsSlice.actions;

const byVanity = by('vanity');

/** The counters tell of new requests, which the list in front then loads. A newcomer's own record is read with them. */
const readCounters = (ofNewcomer: boolean) => () => {
  const member = CurrentUserSelectors.currentUser(storeAccess.getState());
  if (member?.vanity && !!member.isPending === ofNewcomer)
    storeAccess.dispatch(NotificationSlice.actions.requestUpdate());
};

export const network = feature({
  slices: [
    MemberRelationSlice,
    SearchMemberRelationsSlice,
    PendingSponsorshipsSlice,
    PendingRefereesSlice,
    PendingReferrerSlice,
    PotentialSponsorsSlice,
    SuggestedRefereesSlice,
    AskSponsorShipSlice,
    HideReferralSlice,
    HideSuggestedReferralSlice,
    IgnorePendingSponsorshipSlice,
    SponsorUserSlice,
    ReferralRequestSlice,
    ReferralRequestStatsSlice,
    SentMotivatedRequestsSlice,
    PhoneContactsSlice,
  ],
  bindings: [
    latestFor(MemberRelationSlice.actions.requestMemberRelation, by('relatedMemberId'), getMemberRelation, 'platform'),
    latest(SearchMemberRelationsSlice.actions.request, searchMemberRelations, 'platform'),

    latest(PendingSponsorshipsSlice.actions.requestPendingSponsorships, getPendingSponsorships, 'platform'),
    latest(PendingRefereesSlice.actions.requestPendingReferees, getPendingReferees, 'platform'),
    latest(PendingReferrerSlice.actions.requestPendingReferrers, getPendingReferrers, 'platform'),
    latest(SuggestedRefereesSlice.actions.requestSuggestedReferees, getRefereesSuggestion, 'platform'),
    latest(requestPotentialSponsors, getPotentialSponsors, 'platform'),

    // The server carries out each of these, so each runs to its end.
    every(IgnorePendingSponsorshipSlice.actions.requestIgnorePendingSponsorship, ignorePendingSponsorship, 'platform'),
    every(HideReferralSlice.actions.requestIgnorePendingReferee, ignorePendingReferees, 'platform'),
    every(HideSuggestedReferralSlice.actions.requestIgnorePotentialSponsor, hideSuggestedReferral, 'platform'),
    every(AskSponsorShipSlice.actions.requestAskSponsorShip, askSponsorShip, 'platform'),
    latestFor(SponsorUserSlice.actions.sponsorUserRequest, byVanity, sponsorUser, 'platform'),

    latestFor(ReferralRequestSlice.actions.requestReferralRequest, by('requestedTo'), referralRequest, 'platform'),
    latest(ReferralRequestStatsSlice.actions.requestReferralRequestStats, referralRequestStats, 'platform'),
    latest(SentMotivatedRequestsSlice.actions.requestSentMotivatedRequests, getSentMotivatedRequests, 'platform'),

    { ...latest(NotificationSlice.actions.requestUpdate, followAdmission), endsAtLogout: true },

    latest(PhoneContactsSlice.actions.check, checkAndImportContacts),
    latest(PhoneContactsSlice.actions.request, retrievePhoneContacts, 'platform'),
    latest(sendContactAndRequestPotentialSponsors, retrieveContactAndGetPotentialSponsors, 'platform'),
  ],
  persisted: { phoneContactsLastSyncDate: field(PhoneContactsSlice, 'lastSyncDate', is.number) },
  afterFirstScreen() {
    // The third sponsor's push, or a word from them, brings a newcomer back within seconds.
    onLongAbsence(readCounters(true), 0);
    onLongAbsence(readCounters(false));
  },
});
