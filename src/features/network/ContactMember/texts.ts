import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('contactMemberModal', {
  fr: {
    title: 'Contacter le membre {member}',
    sms: 'Sms',
    whatsapp: 'WhatsApp',
    email: 'Email',
    subject: 'Peux-tu me parrainer sur Quorvel\u00a0?',
    message:
      'Bonjour {receiverName},\nPourrais-tu me parrainer sur Quorvel, pour que je puisse accéder aux annonces\u00a0?\n{url}\nMerci\u00a0!\n{senderName}',
  },
  en: {
    title: 'Contact member {member}',
    sms: 'Text',
    whatsapp: 'WhatsApp',
    email: 'Email',
    subject: 'Could you sponsor me on Quorvel?',
    message:
      'Hello {receiverName},\nCould you please sponsor me on Quorvel? I would like to become a member in order to access their services. \n{url}\nThank you!\n{senderName}',
  },
});
