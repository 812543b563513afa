import type { PayloadAction } from '@reduxjs/toolkit';
import { isInternalFlavor } from '@/core/flavour';
import type { User } from '@/core/member/User';
import { bugReport } from '@/platform/bugReport/bugReport';
import { errorReporting } from '@/platform/reporting/errorReporting';

/** Tells the reporting tools who is signed in. An update of other fields leaves that as it is. */
export function onCurrentUserUpdated({ payload: { email, vanity } }: PayloadAction<Partial<User>>) {
  if (email && isInternalFlavor()) bugReport.setReporter(email);
  if (vanity) errorReporting.setUser({ id: vanity });
}
