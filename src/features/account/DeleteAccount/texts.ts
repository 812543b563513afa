import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('deleteAccountScreen', {
  fr: {
    title: 'Supprimer votre compte',
    why: {
      title: 'Pour quelle raison souhaitez-vous supprimer votre compte\u00a0?',
      twoAccounts: 'J’ai deux comptes',
      tooManyMails: 'Je reçois trop d’e-mails',
      other: 'Autre',
      reasonField: {
        title: 'La raison',
        placeholder: 'Aidez-nous à nous améliorer en nous expliquant pourquoi supprimez-vous ce compte',
      },
    },
    oneLastCheck: {
      title: 'Dernière vérification avant de nous quitter',
      body: 'En demandant la suppression de votre compte vous confirmez n’avoir aucune annonce, réservation ou séjour en cours.\nVos données seront automatiquement supprimées.',
      confirmationCheckbox: 'Je confirme que toutes mes transactions sont bien finalisées',
    },
    deleteButton: 'Supprimer ce compte',
  },
  en: {
    title: 'Delete my account',
    why: {
      title: 'For what reason do you wish to cancel your account?',
      twoAccounts: 'I have two accounts',
      tooManyMails: 'I receive too many emails',
      other: 'Other',
      reasonField: {
        title: 'Reason',
        placeholder: 'Help us improve by telling us why you wish to delete this account',
      },
    },
    oneLastCheck: {
      title: 'Last check before leaving us',
      body: 'By requesting to delete your account, you confirm you do not have any ads, bookings, or current stays in progress.\nYour data will be automatically deleted.',
      confirmationCheckbox: 'I confirm all my transactions are finalized',
    },
    deleteButton: 'Delete my account',
  },
});
