/*
 * Holds the identity sheet's wording in French and English, and gives the `t` through which the
 * sheet reads it by key.
 */
import { ts18n } from '@/i18n/ts18n';

export const t = ts18n.useTranslations('bottomSheetIbanInformation', {
  fr: {
    title: 'Accepter la demande de réservation',
    subtitle:
      'Certaines informations sont manquantes pour vous verser les 30\u00a0% de la réservation, via notre partenaire de paiement Stripe.',
    acknowledgeCheckboxLabel:
      "J’accepte que Quorvel me crée un compte auprès de son partenaire\u00a0: la plateforme de paiement <a id='stripePage'>Stripe</a>",
    acceptRequestButtonText: 'Accepter la demande',
    birthdate: 'Date de naissance',
    address: 'Adresse',
    postalCode: 'Code postal',
    city: 'Ville',
    country: 'Pays',
    email: 'Adresse email',
    firstName: 'Prénom',
    lastName: 'Nom',
    errorMessageTemplate: 'Une erreur est survenue\u00a0: {errorMessage}',
    placeholder: {
      address: '17 avenue de la Gare',
      postalCode: '75000',
      city: 'Paris',
      country: 'France',
      email: 'claire.martin@example.com',
      firstName: 'Claire',
      lastName: 'Martin',
    },
    errors: {
      mandatory: 'Ce champ est obligatoire',
      postalCodeIncorrect: 'Votre code postal est incorrect',
    },
  },
  en: {
    title: 'Accept the booking request',
    subtitle: 'Some information is missing in order to pay you 30% of the booking, via our payment partner Stripe.',
    acknowledgeCheckboxLabel:
      "I authorize Quorvel to create an account for me with its partner: the payment platform <a id='stripePage'>Stripe</a>",
    acceptRequestButtonText: 'Accept the request',
    birthdate: 'Date of birth',
    address: 'Address',
    postalCode: 'Zip/post Code',
    city: 'City',
    country: 'Country',
    email: 'Email address',
    firstName: 'First Name',
    lastName: 'Last Name',
    errorMessageTemplate: 'An error occurred: {errorMessage}',
    placeholder: {
      address: '17 Station Avenue',
      postalCode: '75000',
      city: 'London',
      country: 'United Kingdom',
      email: 'claire.smith@example.com',
      firstName: 'Claire',
      lastName: 'Smith',
    },
    errors: {
      mandatory: 'This field is mandatory',
      postalCodeIncorrect: 'The zip/post code is incorrect',
    },
  },
});
