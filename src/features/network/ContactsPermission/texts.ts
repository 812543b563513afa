import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('onboardingPotentialSponsorsScreen', {
  fr: {
    title: 'Accès à vos contacts',
    directions: {
      ios: 'Activez l’option <b>Contacts</b> dans les <b>réglages de votre téléphone</b> pour trouver des proches déjà inscrits sur Quorvel.',
      android:
        'Depuis les <b>réglages de votre téléphone</b> allez sur la page <b>des autorisations</b> et enfin <b>contacts</b>. Activez l’option <b>Autoriser</b> pour trouver des proches déjà inscrits sur Quorvel.',
    },
    openSettingsButton: 'Ouvrir les réglages',
  },
  en: {
    title: 'Access your contacts',
    directions: {
      ios: "Enable the <b>Contacts</b> option in your <b>phone's settings</b> to find friends and relatives already registered with Quorvel.",
      android:
        "From your <b>phone's settings</b> go to the <b>authorizations</b> page, then to <b>contacts</b>. Enable the <b>Allow</b> option to find friends and relatives already registered with Quorvel.",
    },
    openSettingsButton: 'Open settings',
  },
});
