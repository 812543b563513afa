import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('deeplinkSaga', {
  fr: { actionsRequiresAuthentication: 'Vous devez être authentifié pour accéder à cette page' },
  en: { actionsRequiresAuthentication: 'You must be authenticated to access this page' },
});
