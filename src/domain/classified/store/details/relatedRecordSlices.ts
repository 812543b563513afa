import { createSlice } from '@reduxjs/toolkit';
import { fieldsOf } from '@/core/fieldsOf';
import { mergeStateDeepRight } from '@/core/merge';
import { withPage } from '@/core/paging';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { RentalSubscription } from '../../model/details/RentalSubscription';
import type { UsedOptions } from '../../model/details/UsedOptions';
import type { Classified } from '../../model/records/Classified';
import type { ClassifiedKeys } from '../../model/records/sharedFields';
import { followFavorites } from '../lists/followFavorites';
import type { ClassifiedConversation, Sections } from './DetailEntry';
import { allEntries, requestIn, selectorsOf, sharedState } from './sections';

const profile = requestIn('ClassifiedOwnerProProfile', { clearedBy: [] });

export const ClassifiedOwnerProProfileSlice = createSlice({
  ...sharedState,
  reducers: {
    getClassifiedOwnerProProfile: profile.pending<ClassifiedKeys & { proProfileId: string }>((section) => {
      section.item = undefined;
    }),
    classifiedOwnerProProfileSuccess: profile.resolved((section, got: ClassifiedKeys & { proProfile: ProProfile }) => {
      section.item = got.proProfile;
    }),
    classifiedOwnerProProfileFailure: profile.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedOwnerProProfileSelectors, byId: ClassifiedOwnerProProfileByIdSelectors } = selectorsOf(
  'ClassifiedOwnerProProfile',
  {
    ...fieldsOf<Sections['ClassifiedOwnerProProfile']>()('error', 'statusType'),
    ownerProProfile: ({ item }) => item,
    isFetching: profile.isPending,
  },
);

const subscription = requestIn('ClassifiedRentalSubscription');

export const ClassifiedRentalSubscriptionSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedRentalSubscriptionRequest: subscription.pending(),
    /** Without a subscription, none is active: the one that is held goes. */
    classifiedRentalSubscriptionSuccess: subscription.resolved(
      (section, { rentalSubscription: active }: ClassifiedKeys & { rentalSubscription?: RentalSubscription }) => {
        section.rentalSubscription = active && mergeStateDeepRight(section.rentalSubscription, active);
      },
    ),
    classifiedRentalSubscriptionFailure: subscription.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedRentalSubscriptionSelectors, byId: ClassifiedRentalSubscriptionByIdSelectors } =
  selectorsOf('ClassifiedRentalSubscription', {
    ...fieldsOf<Sections['ClassifiedRentalSubscription']>()('error', 'rentalSubscription', 'statusType'),
    isFetching: subscription.isPending,
  });

const usedOptions = requestIn('ClassifiedUsedOptions');

export const ClassifiedUsedOptionsSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedUsedOptionsRequest: usedOptions.pending(),
    classifiedUsedOptionsRequestSuccess: usedOptions.resolved(
      (section, got: ClassifiedKeys & { items: UsedOptions }) => {
        section.items = mergeStateDeepRight(section.items, got.items);
      },
    ),
    classifiedUsedOptionsRequestFailure: usedOptions.rejected(),
  },
});

/** @public */
export const { bySlug: ClassifiedUsedOptionsSelectors, byId: ClassifiedUsedOptionsByIdSelectors } = selectorsOf(
  'ClassifiedUsedOptions',
  {
    ...fieldsOf<Sections['ClassifiedUsedOptions']>()('error', 'items', 'statusType'),
    isFetching: usedOptions.isPending,
  },
);

// By slug only, so that they age out: they far outweigh their ad, and by uuid they would stay until the logout.
const suggestion = requestIn('ClassifiedSuggestion', {}, ({ slug }: ClassifiedKeys) => ({ slug }));

export const ClassifiedSuggestionSlice = createSlice({
  ...sharedState,
  reducers: {
    classifiedSuggestionRequest: suggestion.pending(),
    classifiedSuggestionSuccess: suggestion.resolved(
      (section, got: ClassifiedKeys & { suggestedClassifiedList: Classified[] }) => {
        section.list = withPage(undefined, got.suggestedClassifiedList, 1, 'uuid');
      },
    ),
    classifiedSuggestionFailure: suggestion.rejected(),
  },
  extraReducers: (builder) =>
    followFavorites(builder, (state) => allEntries(state).map((entry) => entry.ClassifiedSuggestion?.list)),
});

export const ClassifiedSuggestionSelectors = selectorsOf('ClassifiedSuggestion', {
  ...fieldsOf<Sections['ClassifiedSuggestion']>()('error', 'list', 'statusType'),
  isFetching: suggestion.isPending,
}).bySlug;

type AdId = { classifiedId: string };
const conversation = requestIn('ClassifiedConversation', {}, ({ classifiedId }: AdId) => ({ uuid: classifiedId }));

/** The member's conversation with an ad's owner. Messaging binds its worker. */
export const ClassifiedConversationSlice = createSlice({
  ...sharedState,
  reducers: {
    requestClassifiedConversation: conversation.pending<AdId & { ownerId: string }>(),
    /** Without a conversation, there is none. */
    classifiedConversationSuccess: conversation.resolved(
      (section, { conversation: found }: AdId & { conversation?: ClassifiedConversation }) => {
        section.conversation = found && mergeStateDeepRight(section.conversation, found);
      },
    ),
    classifiedConversationFailure: conversation.rejected(),
  },
});

export const ClassifiedConversationSelectors = selectorsOf(
  'ClassifiedConversation',
  fieldsOf<Sections['ClassifiedConversation']>()('error', 'conversation', 'statusType'),
).byId;
