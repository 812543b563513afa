import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, heldIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { TENANT_TYPE, TenantPerson } from '../model/TenantPerson';
import type { Recommendation, RecommendationRequest, TENANT_RELATION, TenantProfile } from '../model/TenantProfile';
import { type Operation, operationIn } from './Operation';

interface HeldFile extends Operation {
  tenantProfile?: TenantProfile;
  /** The last read found no file, as opposed to no service. */
  isMissing?: boolean;
}

interface Visibility extends Operation {
  nbUnanswered?: number;
  /** What the service is known to hold, while the file shows what the member asked for. */
  confirmedHiddenAt?: string;
}

interface TenantProfiles {
  tenantProfilesByMemberId: Record<string, HeldFile>;
  tenantProfileTokensByMemberId: Record<string, Operation & { token?: string }>;
  recommendationRequestById: Operation & { recommendationRequest?: RecommendationRequest };
  /** By the member who is asked: several may be, one after the other. */
  postRequestRecommendationByMemberId: Record<string, Operation>;
  patchRecommendation: Operation & { recommendation?: Recommendation };
  deleteRecommendation: Operation;
  changeRecommendationVisibilityStatusById: Record<string, Visibility>;
  addTenant: Operation;
  removeTenant: Operation;
  updateTenant: Operation;
  updateTenantProfileRelationship: Operation;
  createTenantProfile: Operation;
}

type OfMember = { memberToId: string };
type OfOwnFile = { profileMemberId: string };
type OfRequest = { recommendationRequestId: string };
type OfRecommendation = { recommendationId: string };
type Failed = { error: string };
export type PersonChange = OfOwnFile & { tenant: TenantPerson };
export type RelationshipChange = OfOwnFile & { tenantRelationship?: TENANT_RELATION };
type Removal = OfOwnFile & { personId: string; personType: TENANT_TYPE; shouldResetRelation: boolean };
type VisibilityChange = { recommendationId: string; memberId: string; isHidden: boolean };
type DatedChange = VisibilityChange & { hiddenAt?: string };

const initialState: TenantProfiles = {
  tenantProfilesByMemberId: {},
  tenantProfileTokensByMemberId: {},
  recommendationRequestById: { status: 'IDLE' },
  postRequestRecommendationByMemberId: {},
  patchRecommendation: { status: 'IDLE' },
  deleteRecommendation: { status: 'IDLE' },
  changeRecommendationVisibilityStatusById: {},
  addTenant: { status: 'IDLE' },
  removeTenant: { status: 'IDLE' },
  updateTenant: { status: 'IDLE' },
  updateTenantProfileRelationship: { status: 'IDLE' },
  createTenantProfile: { status: 'IDLE' },
};

const file = requestAt(
  (state: TenantProfiles, { memberToId }: OfMember) => [entryIn(state.tenantProfilesByMemberId, memberToId)],
  { status: 'status' },
);
const sharing = requestAt(
  (state: TenantProfiles, { memberToId }: OfMember) => [entryIn(state.tenantProfileTokensByMemberId, memberToId)],
  { status: 'status' },
);

const operation = operationIn(initialState);
const reading = operation('recommendationRequestById', (of: OfRequest) => of.recommendationRequestId);
const writing = operation('patchRecommendation', ({ id }: { id: string }) => id);
const deleting = operation('deleteRecommendation', (of: OfRecommendation) => of.recommendationId);
const adding = operation('addTenant');
const removing = operation('removeTenant');
const updating = operation('updateTenant');
const relating = operation('updateTenantProfileRelationship');
const creating = operation('createTenantProfile');

const asking = requestAt(
  (state: TenantProfiles, { memberTo }: { memberTo: string }) => [
    entryIn(state.postRequestRecommendationByMemberId, memberTo),
  ],
  { status: 'status' },
);

const recommendationOf = (state: TenantProfiles, { memberId, recommendationId }: VisibilityChange) =>
  state.tenantProfilesByMemberId[memberId]?.tenantProfile?.recommendations?.find(({ id }) => id === recommendationId);

function setHiddenAt(recommendation: Recommendation | undefined, hiddenAt: string | undefined) {
  if (!recommendation) return;
  if (hiddenAt) recommendation.hiddenAt = hiddenAt;
  else delete recommendation.hiddenAt;
}

/** Once the last change of a recommendation has its answer, the file shows what the service holds. */
function endVisibilityChange(state: TenantProfiles, change: VisibilityChange, outcome: Partial<Visibility>) {
  const entry = Object.assign(
    entryIn(state.changeRecommendationVisibilityStatusById, change.recommendationId),
    outcome,
  );
  entry.nbUnanswered = (entry.nbUnanswered || 1) - 1;
  if (!entry.nbUnanswered) setHiddenAt(recommendationOf(state, change), entry.confirmedHiddenAt);
}

const fileOf = (state: TenantProfiles, { memberToId }: OfMember): HeldFile | undefined =>
  state.tenantProfilesByMemberId[memberToId];

/** The tenant files that the member has read, and where each change to their own stands. */
export const TenantProfileSlice = createSlice({
  name: 'TenantProfile',
  initialState,
  reducers: {
    /** Without a `token` it reads the member's own file, whatever `memberToId` says. */
    requestTenantProfile: file.pending<OfMember & { token?: string; noToast?: boolean }>((entry) => {
      entry.isMissing = false;
    }),
    // Replaced, not merged: a relationship that was cleared must go.
    requestTenantProfileSuccess: file.resolved((entry, payload: OfMember & { tenantProfile: TenantProfile }) => {
      entry.tenantProfile = payload.tenantProfile;
    }),
    requestTenantProfileFailure(state, { payload }: PayloadAction<OfMember & Failed & { isMissing?: boolean }>) {
      const { memberToId, error, isMissing } = payload;
      Object.assign(entryIn(state.tenantProfilesByMemberId, memberToId), { status: 'REJECTED', error, isMissing });
    },

    requestTenantProfileToken: sharing.pending<OfMember & { conversationId: string }>(),
    requestTenantProfileTokenSuccess: sharing.resolved((entry, { token }: OfMember & { token: string }) => {
      entry.token = token;
    }),
    requestTenantProfileTokenFailure: sharing.rejected(),

    requestRecommendationRequestById: reading.pending<OfRequest>((entry) => {
      entry.recommendationRequest = undefined;
    }),
    requestRecommendationRequestByIdSuccess: reading.resolved(
      (entry, payload: OfRequest & { recommendationRequest: RecommendationRequest }) => {
        entry.recommendationRequest = payload.recommendationRequest;
      },
    ),
    requestRecommendationRequestByIdFailure: reading.rejected(),

    postRecommendationRequest: asking.pending<{ memberTo: string; message: string }>(),
    postRecommendationRequestSuccess: asking.resolved(),
    postRecommendationRequestFailure: asking.rejected(),

    patchRecommendation: writing.pending<{ id: string; content: string }>((entry) => {
      entry.recommendation = undefined;
    }),
    patchRecommendationSuccess: writing.resolved((entry, payload: { id: string; recommendation: Recommendation }) => {
      entry.recommendation = payload.recommendation;
    }),
    patchRecommendationFailure: writing.rejected(),
    /** But for one that is still being sent. */
    patchRecommendationResetStatus: (state) =>
      writing.isPending(state.patchRecommendation) ? state : writing.reset(state),

    changeRecommendationVisibility: {
      prepare: (change: VisibilityChange) => ({
        payload: { ...change, hiddenAt: change.isHidden ? String(Date.now()) : undefined },
      }),
      reducer(state, { payload }: PayloadAction<DatedChange>) {
        const recommendation = recommendationOf(state, payload);
        const entry = entryIn(state.changeRecommendationVisibilityStatusById, payload.recommendationId);
        if (!entry.nbUnanswered) entry.confirmedHiddenAt = recommendation?.hiddenAt;
        entry.nbUnanswered = (entry.nbUnanswered ?? 0) + 1;
        setHiddenAt(recommendation, payload.hiddenAt);
      },
    },
    changeRecommendationVisibilitySuccess(state, { payload }: PayloadAction<DatedChange>) {
      endVisibilityChange(state, payload, {
        status: 'RESOLVED',
        error: undefined,
        confirmedHiddenAt: payload.hiddenAt,
      });
    },
    changeRecommendationVisibilityFailure(state, { payload }: PayloadAction<VisibilityChange & Failed>) {
      endVisibilityChange(state, payload, { status: 'REJECTED', error: payload.error });
    },

    deleteRecommendation: deleting.pending<OfRecommendation>(),
    deleteRecommendationSuccess: deleting.resolved(),
    deleteRecommendationFailure: deleting.rejected(),
    deleteRecommendationResetStatus: deleting.reset,

    // Several additions and removals may be under way: a failure names the one that a form has to undo.
    addTenant: adding.pending<PersonChange>(),
    addTenantSuccess: adding.resolved(),
    addTenantFailure: adding.rejected<Failed & { tenant: TenantPerson }>(({ error }) => error),
    addTenantResetStatus: adding.reset,

    removeTenant: removing.pending<Removal>(),
    removeTenantSuccess: removing.resolved(),
    removeTenantFailure: removing.rejected<Failed & { personId: string }>(({ error }) => error),
    removeTenantResetStatus: removing.reset,

    updateTenant: updating.pending<PersonChange>(),
    updateTenantSuccess: updating.resolved(),
    updateTenantFailure: updating.rejected(),
    updateTenantResetStatus: updating.reset,

    updateTenantProfileRelationship: relating.pending<RelationshipChange>(),
    updateTenantProfileRelationshipSuccess: relating.resolved(),
    updateTenantProfileRelationshipFailure: relating.rejected(),
    updateTenantProfileRelationshipResetStatus: relating.reset,

    createTenantProfile: creating.pending(),
    createTenantProfileSuccess: creating.resolved(),
    createTenantProfileFailure: creating.rejected(),
    createTenantProfileResetStatus: creating.reset,
  },
  selectors: {
    tenantProfileById: (state, of: OfMember) => fileOf(state, of)?.tenantProfile,
    isTenantProfileLoading: (state, of: OfMember) => file.isPending(fileOf(state, of)),
    isTenantProfileMissing: (state, of: OfMember) => !!fileOf(state, of)?.isMissing,
    requestTenantProfileStatus: (state, of: OfMember) => fileOf(state, of)?.status,
    tenantProfileToken: (state, { memberToId }: OfMember) => state.tenantProfileTokensByMemberId[memberToId]?.token,
    recommendationRequestById: ({ recommendationRequestById: held }, id?: string) =>
      reading.statusFor(held, id) === 'RESOLVED' ? held.recommendationRequest : undefined,
    recommendationRequestByIdStatus: (state, id?: string) => reading.statusFor(state.recommendationRequestById, id),
    postRecommendationRequestStatus: (state, memberTo?: string) =>
      heldIn(state.postRequestRecommendationByMemberId, memberTo)?.status,
    patchRecommendationStatus: (state, id?: string) => writing.statusFor(state.patchRecommendation, id),
    deleteRecommendationStatus: (state, id?: string) => deleting.statusFor(state.deleteRecommendation, id),
    addTenantStatus: (state) => state.addTenant.status,
    removeTenantStatus: (state) => state.removeTenant.status,
    updateTenantStatus: (state) => state.updateTenant.status,
    createTenantProfileStatus: (state) => state.createTenantProfile.status,
  },
});

export const TenantProfileSelectors = TenantProfileSlice.selectors;
