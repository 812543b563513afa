import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('supportMessageScreen', {
  fr: {
    title: 'Contactez-nous',
    topic: 'Sujet de votre message',
    message: 'Message',
    placeholder: 'Comment peut-on vous aider\u00a0? Dites-nous en un peu plus…',
    sendbutton: 'Envoyer',
  },
  en: {
    title: 'Contact us',
    topic: 'Subject of your message',
    message: 'Message',
    placeholder: 'How can we help you? Tell us more…',
    sendbutton: 'Send',
  },
});
