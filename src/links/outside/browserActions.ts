import { createAction } from '@reduxjs/toolkit';

// Links from outside end as these actions, so their tasks open only what `isSafeToOpen`.

export const openUrl = createAction<string>('BrowserAction/openUrl');

export const openAndroidCustomTab = createAction<string>('BrowserAction/openAndroidCustomTab');
