import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { TENANT_TYPE, TenantPerson } from '../model/TenantPerson';
import type { Recommendation, RecommendationRequest, TENANT_RELATION, TenantProfile } from '../model/TenantProfile';
import { type Operation, operationIn } from './Operation';

interface StoredFile extends Operation {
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
  tenantProfilesByMemberId: Record<string, StoredFile>;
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

type MemberKey = { memberToId: string };
type OwnFileKey = { profileMemberId: string };
type RequestKey = { recommendationRequestId: string };
type RecommendationKey = { recommendationId: string };
type Failure = { error: string };
export type PersonChange = OwnFileKey & { tenant: TenantPerson };
export type RelationshipChange = OwnFileKey & { tenantRelationship?: TENANT_RELATION };
type Removal = OwnFileKey & { personId: string; personType: TENANT_TYPE; shouldResetRelation: boolean };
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

const fileRequest = requestAt(
  (state: TenantProfiles, { memberToId }: MemberKey) => [entryIn(state.tenantProfilesByMemberId, memberToId)],
  { status: 'status' },
);
const tokenRequest = requestAt(
  (state: TenantProfiles, { memberToId }: MemberKey) => [entryIn(state.tenantProfileTokensByMemberId, memberToId)],
  { status: 'status' },
);

const operation = operationIn(initialState);
const loadRequest = operation('recommendationRequestById', (of: RequestKey) => of.recommendationRequestId);
const patchRequest = operation('patchRecommendation', ({ id }: { id: string }) => id);
const deleteRequest = operation('deleteRecommendation', (of: RecommendationKey) => of.recommendationId);
const addRequest = operation('addTenant');
const removeRequest = operation('removeTenant');
const updateRequest = operation('updateTenant');
const relationshipRequest = operation('updateTenantProfileRelationship');
const createRequest = operation('createTenantProfile');

const sendRequest = requestAt(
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

const fileOf = (state: TenantProfiles, { memberToId }: MemberKey): StoredFile | undefined =>
  state.tenantProfilesByMemberId[memberToId];

/** The tenant files that the member has read, and where each change to their own stands. */
export const TenantProfileSlice = createSlice({
  name: 'TenantProfile',
  initialState,
  reducers: {
    /** Without a `token` it reads the member's own file, whatever `memberToId` says. */
    requestTenantProfile: fileRequest.pending<MemberKey & { token?: string; noToast?: boolean }>((entry) => {
      entry.isMissing = false;
    }),
    // Replaced, not merged: a relationship that was cleared must go.
    requestTenantProfileSuccess: fileRequest.resolved(
      (entry, payload: MemberKey & { tenantProfile: TenantProfile }) => {
        entry.tenantProfile = payload.tenantProfile;
      },
    ),
    requestTenantProfileFailure(state, { payload }: PayloadAction<MemberKey & Failure & { isMissing?: boolean }>) {
      const { memberToId, error, isMissing } = payload;
      Object.assign(entryIn(state.tenantProfilesByMemberId, memberToId), { status: 'REJECTED', error, isMissing });
    },

    requestTenantProfileToken: tokenRequest.pending<MemberKey & { conversationId: string }>(),
    requestTenantProfileTokenSuccess: tokenRequest.resolved((entry, { token }: MemberKey & { token: string }) => {
      entry.token = token;
    }),
    requestTenantProfileTokenFailure: tokenRequest.rejected(),

    requestRecommendationRequestById: loadRequest.pending<RequestKey>((entry) => {
      entry.recommendationRequest = undefined;
    }),
    requestRecommendationRequestByIdSuccess: loadRequest.resolved(
      (entry, payload: RequestKey & { recommendationRequest: RecommendationRequest }) => {
        entry.recommendationRequest = payload.recommendationRequest;
      },
    ),
    requestRecommendationRequestByIdFailure: loadRequest.rejected(),

    postRecommendationRequest: sendRequest.pending<{ memberTo: string; message: string }>(),
    postRecommendationRequestSuccess: sendRequest.resolved(),
    postRecommendationRequestFailure: sendRequest.rejected(),

    patchRecommendation: patchRequest.pending<{ id: string; content: string }>((entry) => {
      entry.recommendation = undefined;
    }),
    patchRecommendationSuccess: patchRequest.resolved(
      (entry, payload: { id: string; recommendation: Recommendation }) => {
        entry.recommendation = payload.recommendation;
      },
    ),
    patchRecommendationFailure: patchRequest.rejected(),
    /** But for one that is still being sent. */
    patchRecommendationResetStatus: (state) =>
      patchRequest.isPending(state.patchRecommendation) ? state : patchRequest.reset(state),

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
    changeRecommendationVisibilityFailure(state, { payload }: PayloadAction<VisibilityChange & Failure>) {
      endVisibilityChange(state, payload, { status: 'REJECTED', error: payload.error });
    },

    deleteRecommendation: deleteRequest.pending<RecommendationKey>(),
    deleteRecommendationSuccess: deleteRequest.resolved(),
    deleteRecommendationFailure: deleteRequest.rejected(),
    deleteRecommendationResetStatus: deleteRequest.reset,

    // Several additions and removals may be under way: a failure names the one that a form has to undo.
    addTenant: addRequest.pending<PersonChange>(),
    addTenantSuccess: addRequest.resolved(),
    addTenantFailure: addRequest.rejected<Failure & { tenant: TenantPerson }>(({ error }) => error),
    addTenantResetStatus: addRequest.reset,

    removeTenant: removeRequest.pending<Removal>(),
    removeTenantSuccess: removeRequest.resolved(),
    removeTenantFailure: removeRequest.rejected<Failure & { personId: string }>(({ error }) => error),
    removeTenantResetStatus: removeRequest.reset,

    updateTenant: updateRequest.pending<PersonChange>(),
    updateTenantSuccess: updateRequest.resolved(),
    updateTenantFailure: updateRequest.rejected(),
    updateTenantResetStatus: updateRequest.reset,

    updateTenantProfileRelationship: relationshipRequest.pending<RelationshipChange>(),
    updateTenantProfileRelationshipSuccess: relationshipRequest.resolved(),
    updateTenantProfileRelationshipFailure: relationshipRequest.rejected(),
    updateTenantProfileRelationshipResetStatus: relationshipRequest.reset,

    createTenantProfile: createRequest.pending(),
    createTenantProfileSuccess: createRequest.resolved(),
    createTenantProfileFailure: createRequest.rejected(),
    createTenantProfileResetStatus: createRequest.reset,
  },
  selectors: {
    tenantProfileById: (state, of: MemberKey) => fileOf(state, of)?.tenantProfile,
    isTenantProfileLoading: (state, of: MemberKey) => fileRequest.isPending(fileOf(state, of)),
    isTenantProfileMissing: (state, of: MemberKey) => !!fileOf(state, of)?.isMissing,
    requestTenantProfileStatus: (state, of: MemberKey) => fileOf(state, of)?.status,
    tenantProfileToken: (state, { memberToId }: MemberKey) => state.tenantProfileTokensByMemberId[memberToId]?.token,
    recommendationRequestById: ({ recommendationRequestById: held }, id?: string) =>
      loadRequest.statusFor(held, id) === 'RESOLVED' ? held.recommendationRequest : undefined,
    recommendationRequestByIdStatus: (state, id?: string) => loadRequest.statusFor(state.recommendationRequestById, id),
    postRecommendationRequestStatus: (state, memberTo?: string) =>
      findEntry(state.postRequestRecommendationByMemberId, memberTo)?.status,
    patchRecommendationStatus: (state, id?: string) => patchRequest.statusFor(state.patchRecommendation, id),
    deleteRecommendationStatus: (state, id?: string) => deleteRequest.statusFor(state.deleteRecommendation, id),
    addTenantStatus: (state) => state.addTenant.status,
    removeTenantStatus: (state) => state.removeTenant.status,
    updateTenantStatus: (state) => state.updateTenant.status,
    createTenantProfileStatus: (state) => state.createTenantProfile.status,
  },
});

export const TenantProfileSelectors = TenantProfileSlice.selectors;
