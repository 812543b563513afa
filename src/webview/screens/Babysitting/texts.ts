import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('BabysittingGenericScreenWebview', {
  fr: {
    errorMessage: { title: 'Babysitting', content: 'Babysitters Avora est temporairement indisponible' },
    blockUserAction: {
      message:
        'Cher modérateur,\n\nLe profil Babysitters Avora suivant paraît inconvenant. [Expliquez nous la raison de votre signalement]\n\nBien cordialement,\n{fullName}\n\nLien du profil (ne pas supprimer)\u00a0:\n{userUrl}',
    },
  },
  en: {
    errorMessage: { title: 'Babysitting', content: 'Avora Babysitters is momentarily unavailable' },
    blockUserAction: {
      message:
        'Dear Moderator,\n\nThe following babysitting profile seems inappropriate to me. → specify the reason ←\n\nSincerely yours,\n{fullName}\n\nUser profile link (do not delete)\u00a0:\n{userUrl}',
    },
  },
});
