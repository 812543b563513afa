/*
 * Selects the signed-in member's id, tenant file and request status from the store, so a component
 * that needs the file fresh must dispatch the request itself. isLoading is true only while the
 * status is PENDING; a failed request counts as not loading.
 */
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { TenantProfileSelectors } from '../store/TenantProfileSlice';

/** What is held of the signed-in member's file. It asks for nothing. */
export function useOwnTenantFile() {
  const memberToId = useTypedSelector(CurrentUserSelectors.userUuid) ?? '';
  const file = useTypedSelector((state) => TenantProfileSelectors.tenantProfileById(state, { memberToId }));
  const status = useTypedSelector((state) => TenantProfileSelectors.requestTenantProfileStatus(state, { memberToId }));
  return { memberToId, file, status, isLoading: status === 'PENDING' };
}
