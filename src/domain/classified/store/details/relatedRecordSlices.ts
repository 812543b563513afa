import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { mergeStateDeepRight } from '@/core/merge';
import { withPage } from '@/core/paging';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { realtimeActions } from '@/services/realtime/realtimeActions';
import type { RentalSubscription } from '../../model/details/RentalSubscription';
import type { UsedOptions } from '../../model/details/UsedOptions';
import type { Classified } from '../../model/records/Classified';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { followFavorites } from '../lists/followFavorites';
import type { ClassifiedConversation, ClassifiedDetails, DetailSections } from './DetailEntry';
import { allEntries, requestIn, selectorsOf, sharedState } from './detailSections';

const profileRequest = requestIn('ClassifiedOwnerProProfile', { clearedBy: [] });

export const ClassifiedOwnerProProfileSlice = createSlice({
  ...sharedState,
  reducers: {
    getClassifiedOwnerProProfile: profileRequest.pending<ClassifiedKeys & { proProfileId: string }>((section) => {
      section.item = undefined;
    }),
    classifiedOwnerProProfileSuccess: profileRequest.resolved(
      (section, payload: ClassifiedKeys & { proProfile: ProProfile }) => {
        section.item = payload.proProfile;
      },
    ),
    classifiedOwnerProProfileFailure: profileRequest.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedOwnerProProfileSelectors, byId: ClassifiedOwnerProProfileByIdSelectors } = selectorsOf(
  'ClassifiedOwnerProProfile',
  {
    ...fieldsOf<DetailSections['ClassifiedOwnerProProfile']>()('error', 'statusType'),
    ownerProProfile: ({ item }) => item,
    isFetching: profileRequest.isPending,
  },
);

const subscriptionRequest = requestIn('ClassifiedRentalSubscription');

export const ClassifiedRentalSubscriptionSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedRentalSubscriptionRequest: subscriptionRequest.pending(),
    /** Without a subscription, none is active: the one that is held goes. */
    classifiedRentalSubscriptionSuccess: subscriptionRequest.resolved(
      (section, { rentalSubscription: active }: ClassifiedKeys & { rentalSubscription?: RentalSubscription }) => {
        section.rentalSubscription = active && mergeStateDeepRight(section.rentalSubscription, active);
      },
    ),
    classifiedRentalSubscriptionFailure: subscriptionRequest.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedRentalSubscriptionSelectors, byId: ClassifiedRentalSubscriptionByIdSelectors } =
  selectorsOf('ClassifiedRentalSubscription', {
    ...fieldsOf<DetailSections['ClassifiedRentalSubscription']>()('error', 'rentalSubscription', 'statusType'),
    isFetching: subscriptionRequest.isPending,
  });

const usedOptionsRequest = requestIn('ClassifiedUsedOptions');

export const ClassifiedUsedOptionsSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedUsedOptionsRequest: usedOptionsRequest.pending(),
    classifiedUsedOptionsRequestSuccess: usedOptionsRequest.resolved(
      (section, payload: ClassifiedKeys & { items: UsedOptions }) => {
        section.items = mergeStateDeepRight(section.items, payload.items);
      },
    ),
    classifiedUsedOptionsRequestFailure: usedOptionsRequest.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedUsedOptionsSelectors, byId: ClassifiedUsedOptionsByIdSelectors } = selectorsOf(
  'ClassifiedUsedOptions',
  {
    ...fieldsOf<DetailSections['ClassifiedUsedOptions']>()('error', 'items', 'statusType'),
    isFetching: usedOptionsRequest.isPending,
  },
);

// By slug only, so that they age out: they far outweigh their ad, and by uuid they would stay until the logout.
const suggestionRequest = requestIn('ClassifiedSuggestion', {}, ({ slug }: ClassifiedKeys) => ({ slug }));

export const ClassifiedSuggestionSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedSuggestionRequest: suggestionRequest.pending(),
    classifiedSuggestionSuccess: suggestionRequest.resolved(
      (section, payload: ClassifiedKeys & { suggestedClassifiedList: Classified[] }) => {
        section.list = withPage(undefined, payload.suggestedClassifiedList, 1, 'uuid');
      },
    ),
    classifiedSuggestionFailure: suggestionRequest.rejected(),
  },
  extraReducers: (builder) =>
    followFavorites(builder, (state) => allEntries(state).map((entry) => entry.ClassifiedSuggestion?.list)),
});

export const ClassifiedSuggestionSelectors = selectorsOf('ClassifiedSuggestion', {
  ...fieldsOf<DetailSections['ClassifiedSuggestion']>()('error', 'list', 'statusType'),
  isFetching: suggestionRequest.isPending,
}).bySlug;

type AdKey = { classifiedId: string };
const conversationRequest = requestIn('ClassifiedConversation', {}, ({ classifiedId }: AdKey) => ({
  uuid: classifiedId,
}));

function forgetConversation(state: ClassifiedDetails, { payload }: PayloadAction<{ conversationId: string }>) {
  for (const { ClassifiedConversation: section } of allEntries(state))
    if (section?.conversation?.id === payload.conversationId) delete section.conversation;
}

/** The member's conversation with an ad's owner. Messaging binds its worker. */
export const ClassifiedConversationSlice = createSlice({
  ...sharedState,
  reducers: {
    requestClassifiedConversation: conversationRequest.pending<AdKey & { ownerId: string }>(),
    /** Without a conversation, there is none; but the service may take its time to tell of one that has just begun. */
    classifiedConversationSuccess: conversationRequest.resolved(
      (section, { conversation: found }: AdKey & { conversation?: ClassifiedConversation }) => {
        if (!found && section.conversation?.isJustBegun) return;
        section.conversation = found && mergeStateDeepRight(section.conversation, { isJustBegun: undefined, ...found });
      },
    ),
    classifiedConversationFailure: conversationRequest.rejected(),
    /** The member has deleted it: the ad leads to it no more, nor waits for the service to tell of it. */
    forgetConversation,
  },
  extraReducers: (builder) => builder.addCase(realtimeActions.deleteConversation, forgetConversation),
});

export const ClassifiedConversationSelectors = selectorsOf(
  'ClassifiedConversation',
  fieldsOf<DetailSections['ClassifiedConversation']>()('error', 'conversation', 'statusType'),
).byId;
