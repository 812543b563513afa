import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('pictureViewer', {
  fr: { picture: 'Photo {position} sur {total}' },
  en: { picture: 'Picture {position} of {total}' },
});
