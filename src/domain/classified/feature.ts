import { by, firstFor, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { is } from '@/core/persistence/is';
import { field } from '@/core/persistence/lens';
import { BrochureSlice } from './store/BrochureSlice';
import { ClassifiedRemoveSlice } from './store/ClassifiedRemoveSlice';
import { ClassifiedViewedSlice } from './store/ClassifiedViewedSlice';
import { ClassifiedCreationSlice } from './store/creation/ClassifiedCreationSlice';
import { ClassifiedDetailsSlice } from './store/details/ClassifiedDetailsSlice';
import { FavoriteClassifiedsSlice } from './store/FavoriteClassifiedsSlice';
import { ClassifiedExtendedResultsSlice } from './store/lists/ClassifiedExtendedResultsSlice';
import { ClassifiedsSlice, CountClassifiedsSlice, SearchClassifiedsSlice } from './store/lists/classifiedListSlices';
import { MemberAdsSlice } from './store/lists/MemberAdsSlice';
import { SavedClassifiedSlice } from './store/lists/SavedClassifiedSlice';
import { UserClassifiedsSlice } from './store/lists/UserClassifiedsSlice';
import { PhoneNumberAccessSlice } from './store/PhoneNumberAccessSlice';
import { changeFavorite } from './tasks/changeFavorite';
import { detailBindings } from './tasks/details/detailBindings';
import { getPhoneNumber } from './tasks/getPhoneNumber';
import { getMemberAds, getSavedClassifiedsList, listUserClassifieds, reloadOwnAds } from './tasks/listAds';
import { deleteClassified, unpublishClassified } from './tasks/removeClassified';
import { requestBrochure } from './tasks/requestBrochure';

const viewingTime = is.passing<string | boolean>(
  (at) => typeof at === 'boolean' || (typeof at === 'string' && !Number.isNaN(Date.parse(at))),
);

const { requestAddFavorite, requestRemoveFavorite } = FavoriteClassifiedsSlice.actions;
const { listRequest } = UserClassifiedsSlice.actions;
const { deleteClassifiedRequest, unpublishClassifiedRequest } = ClassifiedRemoveSlice.actions;

export const classified = feature({
  slices: [
    BrochureSlice,
    ClassifiedViewedSlice,
    ClassifiedCreationSlice,
    FavoriteClassifiedsSlice,
    PhoneNumberAccessSlice,
    ClassifiedsSlice,
    SearchClassifiedsSlice,
    CountClassifiedsSlice,
    ClassifiedExtendedResultsSlice,
    SavedClassifiedSlice,
    MemberAdsSlice,
    ClassifiedDetailsSlice,
    ClassifiedRemoveSlice,
  ],
  guestSlices: [UserClassifiedsSlice],
  bindings: [
    latestFor(BrochureSlice.actions.requestBrochure, by('uuid'), requestBrochure, 'platform'),
    firstFor([requestAddFavorite, requestRemoveFavorite], by('slug'), changeFavorite, 'platform'),
    latest(PhoneNumberAccessSlice.actions.requestPhoneNumberAccess, getPhoneNumber, 'platform'),
    latest(SavedClassifiedSlice.actions.request, getSavedClassifiedsList, 'platform'),
    latestFor(listRequest, by('vanity'), listUserClassifieds, 'platform'),
    latest(ClassifiedCreationSlice.actions.markPastDraft, reloadOwnAds),
    latestFor(MemberAdsSlice.actions.requestMemberAds, by('memberId'), getMemberAds, 'platform'),
    latestFor(unpublishClassifiedRequest, ({ payload }) => payload.classified.uuid, unpublishClassified, 'platform'),
    latestFor(deleteClassifiedRequest, ({ payload }) => payload.classified.uuid, deleteClassified, 'platform'),
    ...detailBindings,
  ],
  requestsAfterSignIn: ({ vanity }) => [listRequest({ vanity, page: 1, perPage: 30 })],
  persisted: {
    classifiedsViewedSlugRecord: field(ClassifiedViewedSlice, 'classifiedsViewedSlugRecord', is.mapOf(viewingTime)),
  },
});
