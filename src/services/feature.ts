/*
 * Plugs the services into the app: their state, the workers bound to uploads and logouts, and what
 * opens at sign-in and closes at logout.
 */
import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NetworkSlice } from './connectivity/NetworkSlice';
import { closeMemberServices, openMemberServices } from './memberServices';
import { upload } from './upload/upload';
import { UploadCareSlice } from './upload/UploadCareSlice';
import { vacationApi, vacationMiddleware } from './vacation/vacationApi';

/**
 * RTK Query looks for its cache under the API's `reducerPath`, so the name beside its reducer has
 * to match.
 */
export const services = feature({
  slices: [NetworkSlice, UploadCareSlice, { name: 'vacationApi', reducer: vacationApi.reducer }],
  bindings: [
    latest(UploadCareSlice.actions.upload, upload, 'upload'),
    latest(CurrentUserSlice.actions.logoutSuccess, closeMemberServices),
  ],
  onSignIn: openMemberServices,
  middleware: [vacationMiddleware],
});
