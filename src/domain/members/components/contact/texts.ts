import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('BottomSheetContact', {
  fr: {
    title: 'Contacter',
    email: 'Envoyer un message',
    call: 'Appeler',
    sms: 'Envoyer un SMS',
    agencyNotOk: 'Ce membre ne souhaite pas être contacté par des professionnels',
  },
  en: {
    title: 'Contact',
    email: 'Send a message',
    call: 'Call',
    sms: 'Send a SMS',
    agencyNotOk: 'No solicitations. This member does not wish to be contacted by professionals',
  },
});
