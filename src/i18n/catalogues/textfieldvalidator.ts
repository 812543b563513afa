export const textfieldvalidator = {
  fr: {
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
    errorProCategory: 'Séléctionnez une catégorie pour faciliter la recherche',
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
  },
  en: {
    errorDateEventPast: 'The date should not be in the past',
    errorMandatory: 'This field is required',
    errorFirstName: 'Your first name is incorrect',
    errorLastName: 'Your last name is incorrect',
    errorProTitle: 'Help members understand your business in one sentence',
    errorProMinLengthTitle: 'Your title must contain at least five characters.',
    errorProMinLength: 'Your review must have at least 10 characters.',
    errorInvalid: 'This date does not appear to be valid.',
    errorTooLongAgo: 'Please choose a more recent date.',
    errorIsInTheFuture: 'Please choose an earlier date.',
    errorProCategory: 'Select a category to aid searches',
    errorProSiren: 'Please enter a valid SIREN number (9 digits)',
    errorMailFormat: 'Invalid email address',
    errorZip: 'There is an error in your zip/post code',
    errorPasswordMinLength: 'Your password must contain at least six characters',
    errorReferralLinkMinLength: 'The referral link needs to contain at last three characters',
    errorPhoneOnlyDigit: 'Your phone number must only contain numbers',
    errorPhoneNumberEmpty: 'Your phone number cannot be blank',
    errorPhoneCountryEmpty: 'The country is mandatory',
    errorYearNotValid: 'The value must be between 1900 and {year}',
    errorYearFuture: 'Please enter a previous year',
    errorNotANumber: 'Please enter a number',
    classifiedCreation: {
      titleMaxLength:
        'The title may contain a maximum of {count, plural, =0 {# characters} one {# character} other {# characters}}',
      titleMinLength:
        'The title must contain at least {count, plural, =0 {# characters} one {# character} other {# characters}}',
      descriptionMinLength:
        'The description must contain at least {count, plural, =0 {# characters} one {# character} other {# characters}}',
    },
    errorSupoortMessageMinLength: 'Your message is too short',
    errorSupoortMessageMaxLength: 'Your message is too long',
    reviews: {
      errorMinLength: 'Your review must have at least {minNumber} characters.',
    },
    classifiedCreateProProfileTitle: {
      errorMinLength: 'Your title must contain at least {minNumber} characters.',
    },
    errorRegistrationNumberFormat:
      'This registration number is not valid, it must contain 13 characters (letters and numbers)',
    errorRegistrationNumberMissing:
      'This field is mandatory for your local authority. The registration number is made up of 13 characters (letters and numbers). Example: 52749529402JD',
  },
};
