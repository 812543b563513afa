import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { checkAndOpenURL } from './checkAndOpenURL';
import { t } from './texts';

/** For a link that a member has pressed: hands it to the system, or says in a toast that it can't be opened. */
export const openOrTell = (url: string) =>
  checkAndOpenURL(url).catch((error) => {
    logger.warn('Failed to open a link', error);
    storeAccess.dispatch(ToastSlice.actions.pushError({ message: { text: t('failedToOpenLink') } }));
  });
