import type { PayloadAction } from '@reduxjs/toolkit';
import type { User } from '@/core/member/User';
import { errorReporting } from '@/platform/reporting/errorReporting';

/** Tells error reporting who is signed in. An update of other fields leaves that as it is. */
export function onCurrentUserUpdated({ payload: { vanity } }: PayloadAction<Partial<User>>) {
  if (vanity) errorReporting.setUser({ id: vanity });
}
