import type { PermissionStatus } from '@/platform/permissions/permissions';

/** An iPhone's member may share a choice of their contacts: it is searched like a whole address book. */
export const mayReadContacts = (status?: PermissionStatus) => status === 'granted' || status === 'limited';
