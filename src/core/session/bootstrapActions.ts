import { createAction } from '@reduxjs/toolkit';

export const initApp = createAction('Bootstrap/initApp');
export const terminateApp = createAction('Bootstrap/terminateApp');
export const onNewDeeplinkUrl = createAction<{ initialUrl: string }>('Bootstrap/onNewDeeplinkUrl');
