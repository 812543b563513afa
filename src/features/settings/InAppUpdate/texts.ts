import { ts18n } from '@/i18n/ts18n';

export const alertT = ts18n.useTranslations('InAppUpdateSaga', {
  fr: {
    title: 'Nouvelle version disponible',
    message: 'Une nouvelle version de l’app est disponible sur l’App Store',
    buttonUpgradeText: 'Mettre à jour',
    buttonCancelText: 'Annuler',
  },
  en: {
    title: 'New version available',
    message: 'A new version of the app is available on the App Store',
    buttonUpgradeText: 'Update',
    buttonCancelText: 'Cancel',
  },
});

export const mandatoryT = ts18n.useTranslations('mandatoryUpdateScreen', {
  fr: {
    affront1: 'Sacrebleu\u00a0!',
    affront2: 'Fichtre\u00a0!',
    affront3: 'Pardi\u00a0!',
    affront4: 'Bigre\u00a0!',
    affront5: 'Tudieu\u00a0!',
    download: 'Télécharger',
    newupdates:
      'Profitez de la meilleure expérience possible en téléchargeant la nouvelle version de l’application mobile',
  },
  en: {
    affront1: 'My goodness!',
    affront2: 'Golly!',
    affront3: 'Gosh!',
    affront4: 'Oh la la!',
    affront5: 'Oh no!',
    download: 'Download',
    newupdates: 'Enjoy the best possible user experience by downloading the latest version of the mobile app',
  },
});

export const sheetT = ts18n.useTranslations('InAppUpdateBottomSheet', {
  fr: {
    title: 'Mise à jour',
    description:
      'La mise à jour de l’application a été téléchargée. Souhaitez-vous l’installer maintenant ou attendre jusqu’au prochain redémarrage de l’application\u00a0?',
    actions: { install: 'Installer', cancel: 'Plus tard' },
  },
  en: {
    title: 'Update',
    description:
      'The update has been downloaded. Would you like to install it now, or wait until the app next restarts?',
    actions: { install: 'Install', cancel: 'Later' },
  },
});
