import { createAction } from '@reduxjs/toolkit';

export const displayForceUpdate = createAction('InAppUpdateSlice/displayForceUpdate');

// The two answers of the install sheet. Only a running optional update waits for them.
export const installInAppUpdate = createAction('InAppUpdateSlice/installInAppUpdate');
export const cancelInAppUpdate = createAction('InAppUpdateSlice/cancelInAppUpdate');
