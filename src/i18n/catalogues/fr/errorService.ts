/** By the code name of a violation that the server reports. */
export const errorService = {
  NOT_UNIQUE_ERROR: 'Une recherche a déjà été sauvegardée sous ce nom. Entrez un nom différent.',
  INVALID_PHONE_NUMBER: 'Numéro de téléphone non valide',
  EXPRESSION_FAILED_ERROR: 'Cette valeur n’est pas correcte',
  INVALID_REFERRAL_LINK: 'Le lien de parrainage n’est pas valide',
  REGEX_FAILED_ERROR: 'La valeur saisie n’est pas dans un bon format',
};
