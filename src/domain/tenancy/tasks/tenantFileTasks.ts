import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { normalizeTenantProfile, type TenantProfileResponse } from '../model/TenantProfile';
import { TenantProfileSlice } from '../store/TenantProfileSlice';
import { saveWaitingChanges } from './savingTasks';
import { t } from './texts';

const { actions } = TenantProfileSlice;
const OWN_FILE_PATH = '/public/tenant_profile';
const failureToast = (toast: string) => ({ toast, text: t('getProfileError'), duration: BRIEF_MS });

/** Not found, answered with nothing, or no longer shared. Any other failure says nothing of whether there is a file. */
const isFileMissing = (status?: number, token?: string) =>
  status !== undefined && (status === 404 || status < 300 || (!!token && status === 403));

export function* requestTenantProfile(
  rentals: ServiceClient,
  open: ServiceClient,
  { payload: { memberToId, token, noToast } }: ReturnType<typeof actions.requestTenantProfile>,
) {
  // What is read fills the forms and the file's screen: it must hold all that the member has typed.
  if (!token) yield* saveWaitingChanges();

  const read = () =>
    token
      ? open.get<TenantProfileResponse>('/open/tenant_profile', { query: { shareableToken: token } })
      : rentals.get<TenantProfileResponse>(OWN_FILE_PATH);

  yield* askAndTell(failureToast('tenant file'), read, {
    needsBody: true,
    success: (file) => actions.requestTenantProfileSuccess({ memberToId, tenantProfile: normalizeTenantProfile(file) }),
    failure: (_, status, error) =>
      actions.requestTenantProfileFailure({ error, memberToId, isMissing: isFileMissing(status, token) }),
    isShown: () => !!noToast,
  });
}

export function* requestTenantProfileToken(
  rentals: ServiceClient,
  { payload: { memberToId, conversationId } }: ReturnType<typeof actions.requestTenantProfileToken>,
) {
  const params = { path: { id: memberToId }, query: { conversationId } };
  const read = () => rentals.get<{ token: string }>('/public/tenant_profile/{id}/shareable_token', params);
  yield* askAndTell(failureToast('tenant file to share'), read, {
    needsBody: true,
    success: ({ token }) => actions.requestTenantProfileTokenSuccess({ memberToId, token }),
    failure: (_, __, error) => actions.requestTenantProfileTokenFailure({ error, memberToId }),
    // Every conversation about a rental asks, and many have no file to share.
    isShown: (_, status) => status === 403,
  });
}

export function* createTenantProfile(rentals: ServiceClient) {
  yield* askAndTell(failureToast('tenant file'), () => rentals.post(OWN_FILE_PATH), {
    success: () => actions.createTenantProfileSuccess(),
    failure: (_, __, error) => actions.createTenantProfileFailure({ error }),
  });
}
