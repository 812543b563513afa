import { ts18n } from '@/i18n/ts18n';

/** The fields of a professional profile, in the onboarding and in the whole form. */
export const t = ts18n.useTranslations('proProfileEditionScreen', {
  fr: {
    mandatory: 'Obligatoire',
    retry: 'Réessayer',
    charterAgreementAccepted: "J’ai lu la <a id='charter'>Charte des Professionnels</a>",
    firstName: {
      label: 'Prénom et nom',
      placeholder: 'Camille',
      help: 'Importés de votre profil personnel, non modifiables.',
    },
    phoneNumber: { label: 'Numéro de téléphone', codePlaceholder: '+33', numberPlaceholder: '0600000000' },
    title: { label: 'Titre pro', placeholder: 'ex\u00a0: Photographe spécialiste du mariage' },
    activityDescription: {
      label: 'Description',
      placeholder:
        'ex\u00a0: Je vous aide à trouver l’appartement ou la maison qui correspond à votre budget et à vos besoins. Laissez-moi un message, je vous réponds au plus vite du lundi au vendredi.',
    },
    activityCategory: {
      label: 'Activité',
      placeholder: 'Immobilier',
      cancelLabel: 'Annuler',
      filterPlaceholder: 'Entrez votre recherche',
    },
    activityCategoryOther: { label: 'Autre activité', placeholder: 'Précisez votre type d’activité' },
    jobs: {
      label: 'Métiers',
      placeholder: 'Spécifier votre métier',
      help: 'Sélectionnez ci-dessus jusqu’à 5 métiers, ces derniers vous permettront d’apparaitre dans l’annuaire des Pros Avora.',
    },
    location: { label: 'Localisation', placeholder: 'Indiquer une adresse, une ville…' },
    siren: { label: 'SIREN', placeholder: 'SIREN de l’entreprise' },
    website: { label: 'Lien du site web', placeholder: 'Lien vers le site de l’entreprise' },
    companyName: { label: 'Nom de l’entreprise', placeholder: 'Entreprise pour laquelle vous travaillez' },
    legalName: { label: 'Dénomination sociale', placeholder: 'Nom sous lequel l’entreprise est enregistrée' },
    companyDescription: {
      label: 'Informations complémentaires',
      placeholder: 'ex\u00a0: Ajoutez un mot sur votre entreprise',
    },
  },
  en: {
    mandatory: 'Mandatory',
    retry: 'Try again',
    charterAgreementAccepted: "I accept the <a id='charter'>Professional Charter</a>",
    firstName: {
      label: 'First and last name',
      placeholder: 'Camille',
      help: 'Imported from your personal profile, cannot be modified.',
    },
    phoneNumber: { label: 'Phone number', codePlaceholder: '+33', numberPlaceholder: '0600000000' },
    title: { label: 'Pro title', placeholder: 'ex: Wedding photographer' },
    activityDescription: {
      label: 'Description',
      placeholder:
        'ex: I can help you find an apartment or house that suits your budget and needs. Leave me a message and I will get back to you as soon as possible from Monday to Friday.',
    },
    activityCategory: {
      label: 'Business',
      placeholder: 'Real Estate',
      cancelLabel: 'Cancel',
      filterPlaceholder: 'Enter your search',
    },
    activityCategoryOther: { label: 'Other business activities', placeholder: 'Specify your type of business' },
    jobs: {
      label: 'Professions',
      placeholder: 'Specify your profession',
      help: 'Select up to five professions above. These will allow you to appear in the Quorvel Pro directory.',
    },
    location: { label: 'Location', placeholder: 'Indicate an address, a city…' },
    siren: { label: 'SIREN', placeholder: 'Company SIREN' },
    website: { label: 'Website link', placeholder: 'Link to the company website' },
    companyName: { label: 'Company name', placeholder: 'Company you work for' },
    legalName: { label: 'Company name', placeholder: 'Registered name of the company' },
    companyDescription: { label: 'Additional information', placeholder: 'ex: Add a word about your company' },
  },
});
