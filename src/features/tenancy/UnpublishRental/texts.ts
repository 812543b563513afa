/*
 * French and English wording for the form that takes a rental ad offline and for its two sheets.
 * The sheets look texts up by dotted path, such as success_modal.paused_title, so renaming or
 * moving a key here means changing its callers too. Both languages hold the same tree of keys, and
 * a key added to one belongs in the other as well. Some paths are chosen at run time from a state,
 * for instance tenant.no_results instead of tenant.label when no contact is found, so a key that
 * looks unrelated to a screen's first display may still be in use.
 */
import { ts18n } from '@/i18n/ts18n';

/**
 * Braces are ICU placeholders that the caller fills by name, so duration and maxLength must keep
 * their spelling in both languages. In a plural, the hash sign stands for the number: in the
 * French pause notice 1 gives “1 jour” and 10 gives “10 jours”. The French success text drops the
 * number for a single day, while the English one writes “10-day” and needs no plural. The no-break
 * spaces before French exclamation and question marks keep the mark on the same line as its word.
 * Some info_card texts carry bold tags, which whoever draws them has to interpret.
 */
export const t = ts18n.useTranslations('classifiedUnpublishRentalScreen', {
  fr: {
    title: 'Mettre votre annonce hors ligne',
    reason: {
      label: 'Raison du retrait',
      placeholder: 'Sélectionnez la raison du retrait',
      options: {
        paused: 'Je mets mon annonce en pause',
        rented_internal: 'J’ai loué mon bien à un membre Quorvel',
        rented_external: 'J’ai loué mon bien hors de Quorvel',
        no_longer_rented: 'Je ne loue plus mon bien',
      },
    },
    duration: {
      label: 'Durée de la pause (en jours)',
    },
    tenant: {
      label: 'Locataire sélectionné',
      placeholder: 'Sélectionnez un locataire',
      no_results: 'Aucun locataire trouvé',
      error: 'N’oubliez pas de sélectionner votre locataire',
    },
    service: {
      label: 'Service que vous avez utilisé',
      placeholder: 'Sélectionnez la plateforme utilisée',
      error: 'N’oubliez pas de sélectionner la plateforme que vous avez utilisé',
      options: {
        leboncoin: 'Leboncoin',
        seloger: 'Se Loger',
        pap: 'PAP',
        ouestfranceimmo: 'Ouestfrance-Immo',
        studapart: 'Studapart',
        agency: 'Agence immobilière',
        other: 'Autre',
      },
      other: {
        label: 'Si autre, laquelle\u00a0?',
        placeholder: 'Indiquer la plateforme utilisée',
        error: 'Veuillez entrer un message d’une longueur maximum de {maxLength} caractères',
      },
      agency: {
        label: 'Nom de l’agence',
        placeholder: 'Indiquer le nom de l’agence utilisée',
        error: 'Veuillez entrer un message d’une longueur maximum de {maxLength} caractères',
      },
    },
    comment: {
      label: 'Expliquez-nous votre choix',
      placeholder:
        'Vous pouvez expliquer pourquoi vous changez d’avis, afin de nous aider à mieux répondre aux besoins des membres Quorvel',
      error: 'Veuillez entrer un message d’une longueur maximum de {maxLength} caractères',
    },
    info_card: {
      paused:
        '<b>Votre annonce va être mise en pause pendant {duration, plural, one {# jour} other {# jours}}.</b> Au terme de cette période, votre annonce sera réactivée. Nous vous avertirons par mail et SMS.',
      other:
        'Vous pourrez retrouver votre annonce en l’état dans la page “Vos annonces” le jour où vous souhaiterez la remettre en ligne',
    },
    submit: {
      paused: 'Mettre votre annonce en pause',
    },
    delete: 'Retirer votre annonce',
    success_modal: {
      title: 'Votre annonce est retirée\u00a0!',
      paused_title: 'Votre annonce est mise en pause\u00a0!',
      description:
        'Lorsque vous voudrez louer votre bien à nouveau, vous n’aurez qu’à réactiver votre annonce sur Quorvel depuis la page “Vos annonces”.',
      paused_description:
        'Au terme {duration, plural, one {du jour de pause} other {des # jours de pauses}}, votre annonce sera remise en ligne automatiquement.',
      button: 'Retour à mes annonces',
      fee_due: 'Il vous reste à régler les frais de service de cette location.',
      pay: 'Régler les frais de service',
    },
  },
  en: {
    title: 'Unpublish your ad',
    reason: {
      label: 'Reason for unpublishing',
      placeholder: 'Select the reason for unpublishing',
      options: {
        paused: "I'm pausing my ad",
        rented_internal: 'I rented my property to a Quorvel member',
        rented_external: 'I rented my property outside of Quorvel',
        no_longer_rented: "I'm no longer renting my property",
      },
    },
    duration: {
      label: 'Length of pause (in days)',
    },
    tenant: {
      label: 'Selected tenant',
      placeholder: 'Select a tenant',
      no_results: 'No tenants found',
      error: "Don't forget to select your tenant",
    },
    service: {
      label: 'Service you used',
      placeholder: 'Select the platform used',
      error: "Don't forget to select the platform you used",
      options: {
        leboncoin: 'Leboncoin',
        seloger: 'Se Loger',
        pap: 'PAP',
        ouestfranceimmo: 'Ouestfrance-Immo',
        studapart: 'Studapart',
        agency: 'Real Estate Agency',
        other: 'Other',
      },
      other: {
        label: 'If other, which one?',
        placeholder: 'Indicate the platform used',
        error: 'Please enter a message with no more than {maxLength} characters.',
      },
      agency: {
        label: 'Agency name',
        placeholder: 'Indicate the name of the agency used',
        error: 'Please enter a message with no more than {maxLength} characters.',
      },
    },
    comment: {
      label: 'Tell us about your choice',
      placeholder:
        'Could you explain why you change your mind, in order to help us better meet the needs of Quorvel members.',
      error: 'Please enter a message with no more than {maxLength} characters.',
    },
    info_card: {
      paused:
        '<b>Your ad will be paused for {duration, plural, one {# day} other {# days}}.</b> At the end of this period, your ad will be reactivated. We will notify you by email and text message.',
      other:
        '<b>We recommend you archive your ad</b> so you can find it again in the future should you want to put it back online.',
    },
    submit: {
      paused: 'Pause my ad',
    },
    delete: 'Delete my ad',
    success_modal: {
      title: 'Your ad has been removed!',
      paused_title: 'Your ad has been paused!',
      description:
        'When you want to rent your property again, simply reactivate your ad on Quorvel from the " My Ads " page.',
      paused_description: 'At the end of the {duration}-day pause, your ad will be automatically put back online.',
      button: 'Back to my ads',
      fee_due: 'You still have to pay the service fees for this rental.',
      pay: 'Pay service fees',
    },
  },
});
