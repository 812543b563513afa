/*
 * Supplies the French and English wording of the owner contact feature through a single lookup
 * function, t. ContactForm takes its labels from the contact_form group, while RentCard reads the
 * classified group and fills in the amounts. Both languages carry the same keys, so a key added to
 * one needs its counterpart in the other. The lookup is created once at module level and shared by
 * the components that import it.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('classifiedTenantFeeContactScreen', {
  fr: {
    title: 'Contacter le propriétaire',
    scouting_warning: {
      title: 'Attention',
      desciption:
        'Il est strictement interdit de démarcher les membres pour leur proposer un service, un objet, un emploi (…) non sollicité dans l’annonce. En cas de doute, adressez-vous à l’administrateur.',
    },
    landlord: {
      title: 'Propriétaire',
    },
    classified: {
      rent: 'Loyer mensuel',
      landlordSolidarity:
        'Le propriétaire prend à sa charge les <b>{amount}</b> de frais de service de cette location.',
      notice: {
        withoutTenantPack:
          'Des frais de service de <b>{amount}</b> s’appliquent à cette location. Le propriétaire demande un dépôt de garantie.',
        withTenantPack:
          'Après déduction du prix de votre Pack Locataire Prioritaire, des frais de service de <s>{subtotal}</s> <b>{amount}</b> s’appliqueront à cette location. Le propriétaire demande un dépôt de garantie.',
      },
    },
    contact_form: {
      subject: 'Objet',
      message: 'Message',
      phone: 'Téléphone',
      answerExpected: 'Je souhaite que mon correspondant me réponde',
      submit: 'Envoyer',
    },
    tips: {
      title: 'Qu’est-ce qu’un bon message à un propriétaire\u00a0?',
      description:
        'Soyez poli, concis et précis\u00a0: dites votre intérêt pour le logement et posez des questions pertinentes sur les conditions de la location.',
    },
    tenantFileCard: {
      title: 'Votre dossier est à compléter',
      description: 'Renseignez vos informations pour trouver rapidement votre logement.',
      button: 'Compléter mon Dossier Locataire',
    },
    notice:
      'En validant ce formulaire, et si vous avez indiqué votre numéro de téléphone, celui-ci sera mis à jour dans vos paramètres afin d’assurer une bonne communication avec Quorvel. Vous pouvez le modifier ou le supprimer à tout moment depuis vos paramètres.',
  },
  en: {
    title: 'Contact owner',
    scouting_warning: {
      title: 'Warning',
      desciption:
        'Soliciting members to offer a service, an item, a job (…) is strictly forbidden. In case of doubt, please ask the administrator.',
    },
    landlord: {
      title: 'Owner',
    },
    classified: {
      rent: 'Monthly rent',
      landlordSolidarity: 'The owner pays the <b>{amount}</b> service charge applicable to this rental.',
      notice: {
        withoutTenantPack:
          'A service charge of <b>{amount}</b> applies to this rental. The owner requires a security deposit.',
        withTenantPack:
          'After deducting the price of your Priority Tenant Pack, a service charge of <s>{subtotal}</s> <b>{amount}</b> will be applied to this rental. The owner requires a security deposit.',
      },
    },
    contact_form: {
      subject: 'Subject',
      message: 'Message',
      phone: 'Telephone',
      answerExpected: 'I would like a response',
      submit: 'Send',
    },
    tips: {
      title: "What's a good message to send to an owner?",
      description:
        'Be polite, concise, and to the point in your message, expressing your interest in the property and asking pertinent questions about the rental terms and conditions.',
    },
    tenantFileCard: {
      title: 'Your file requires additional information',
      description: 'Fill in your details to find your accommodation quickly.',
      button: 'Complete my Tenant File',
    },
    notice:
      'By validating this form, and if you have entered your phone number, it will be updated in your settings to ensure proper communication with Quorvel. You can modify or delete it at any time from your settings.',
  },
});
