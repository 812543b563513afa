export const textfieldvalidator = {
  errorDateEventPast: 'La date ne doit pas être passée',
  errorMandatory: 'Ce champ est obligatoire',
  errorFirstName: 'Votre prénom est incorrect',
  errorLastName: 'Votre nom est incorrect',
  errorProTitle: 'Aidez les membres à comprendre votre activité en une phrase',
  errorProMinLengthTitle: 'Votre titre doit contenir 5 caractères minimum.',
  errorProMinLength: 'Votre avis doit contenir 10 caractères minimum.',
  errorInvalid: 'Cette date ne semble pas valide.',
  errorTooLongAgo: 'Veuillez choisir une date plus récente',
  errorIsInTheFuture: 'Veuillez choisir une date antérieure.',
  errorProCategory: 'Sélectionnez une catégorie pour faciliter la recherche',
  errorProSiren: 'Veuillez entrer un numéro de SIREN (9 chiffres) valide',
  errorMailFormat: 'Email invalide',
  errorZip: 'Votre code postal est incorrect',
  errorPasswordMinLength: 'Votre mot de passe doit contenir 6 caractères minimum',
  errorReferralLinkMinLength: 'Le lien de parrainage doit contenir 3 caractères minimum',
  errorPhoneOnlyDigit: 'Veuillez entrer un numéro de téléphone valide',
  errorPhoneNumberEmpty: 'Votre numéro de téléphone ne peut pas être vide',
  errorPhoneCountryEmpty: 'L’indicateur pays est obligatoire',
  errorYearNotValid: 'La valeur doit être comprise entre 1900 et {year}',
  errorYearFuture: 'Veuillez entrer une année antérieure',
  errorNotANumber: 'Veuillez entrer un chiffre',
  classifiedCreation: {
    titleMaxLength:
      'Le titre doit contenir {count, plural, =0 {# caractères} one {# caractère} other {# caractères}} maximum',
    titleMinLength:
      'Le titre doit contenir {count, plural, =0 {# caractères} one {# caractère} other {# caractères}} minimum',
    descriptionMinLength:
      'La description doit contenir {count, plural, =0 {# caractères} one {# caractère} other {# caractères}} minimum',
  },
  errorSupoortMessageMinLength: 'Votre message est trop court',
  errorSupoortMessageMaxLength: 'Votre message est trop long',
  reviews: {
    errorMinLength: 'Votre avis doit contenir {minNumber} caractères minimum.',
  },
  classifiedCreateProProfileTitle: {
    errorMinLength: 'Votre rôle doit contenir {minNumber} caractères minimum.',
  },
  errorRegistrationNumberFormat:
    'Ce numéro d’enregistrement n’est pas valide, il doit contenir 13 caractères (lettres et chiffres)',
  errorRegistrationNumberMissing:
    'Ce champ est obligatoire pour votre commune. Le numéro d’enregistrement est composé de 13 caractères (lettres et chiffres). Exemple\u00a0: 52749529402JD',
};
