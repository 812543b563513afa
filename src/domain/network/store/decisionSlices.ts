import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import type { StatusType } from '@/core/StatusType';
import type { MemberRelation } from '../model/MemberRelation';
import type { ReferralEntry } from '../model/referrals';
import { textRequest } from './textRequest';

/** The status is that of the last request or answer: several may be under way, each about another member. */
const initialState = { statusText: '', statusType: 'IDLE' as StatusType, waitingFor: [] as string[] };
type Decisions = typeof initialState;
type MemberKey = { vanity: string };

const { pending, resolved, isPending } = textRequest<Decisions>();

const startDecision = <Payload>(memberOf: (payload: Payload) => MemberKey) =>
  pending(({ waitingFor }, payload: Payload) => void waitingFor.push(memberOf(payload).vanity));

function endWaiting(state: Decisions, { vanity }: MemberKey) {
  state.waitingFor = state.waitingFor.filter((other) => other !== vanity);
}

const endDecision = resolved(endWaiting);

function failDecision(state: Decisions, { payload }: PayloadAction<MemberKey & { error: string }>) {
  endWaiting(state, payload);
  state.statusText = payload.error;
  state.statusType = 'REJECTED';
}

const selectors = {
  ...fieldsOf<Decisions>()('statusText', 'statusType'),
  isFetching: isPending,
  /** For the button of one member's row. */
  isFetchingFor: ({ waitingFor }: Decisions, vanity: string) => waitingFor.includes(vanity),
};

/** Sponsors a member. `link` is how the sponsor knows them. */
export const SponsorUserSlice = createSlice({
  name: 'SponsorUser',
  initialState,
  reducers: {
    sponsorUserRequest: startDecision((member: MemberKey & { link: string }) => member),
    sponsorUserSuccess: endDecision,
    sponsorUserFailure: failDecision,
  },
  selectors,
});

/** Asks a possible sponsor, without a motivation. */
export const AskSponsorShipSlice = createSlice({
  name: 'AskSponsorShip',
  initialState,
  reducers: {
    requestAskSponsorShip: startDecision((member: MemberKey & { origin?: string }) => member),
    successAskSponsorShip: endDecision,
    failureAskSponsorShip: failDecision,
  },
  selectors,
});

/** Hides a member from both lists of suggestions. */
export const HideSuggestedReferralSlice = createSlice({
  name: 'HideSuggestedReferral',
  initialState,
  reducers: {
    requestIgnorePotentialSponsor: startDecision((member: MemberKey) => member),
    successIgnorePotentialSponsor: endDecision,
    failureIgnorePotentialSponsor: failDecision,
  },
  selectors,
});

/** Declines a received request. */
export const IgnorePendingSponsorshipSlice = createSlice({
  name: 'IgnorePendingSponsorship',
  initialState,
  reducers: {
    requestIgnorePendingSponsorship: startDecision(({ relatedMember }: MemberRelation) => relatedMember),
    successIgnorePendingSponsorship: endDecision,
    failureIgnorePendingSponsorship: failDecision,
  },
  selectors,
});

/** Hides an entry of the platform's pending referees. */
export const HideReferralSlice = createSlice({
  name: 'HideReferral',
  initialState,
  reducers: {
    requestIgnorePendingReferee: startDecision(({ member }: ReferralEntry) => member),
    successIgnoredPendingReferee: endDecision,
    failureIgnorePendingReferee: failDecision,
  },
  selectors,
});

export const SponsorUserSelectors = SponsorUserSlice.selectors;
export const AskSponsorShipSelectors = AskSponsorShipSlice.selectors;
export const HideSuggestedReferralSelectors = HideSuggestedReferralSlice.selectors;
export const IgnorePendingSponsorshipSelectors = IgnorePendingSponsorshipSlice.selectors;
/** @public */
export const HideReferralSelectors = HideReferralSlice.selectors;
