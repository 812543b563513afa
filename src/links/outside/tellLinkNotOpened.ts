import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { t } from './texts';

/** The system's error isn't logged: it quotes the address, which may hold a member's message or a password. */
export function tellLinkNotOpened() {
  logger.warn('The system refused to open an address');
  storeAccess.dispatch(ToastSlice.actions.pushError({ uuid: 'unopened', message: { text: t('failedToOpenLink') } }));
}
