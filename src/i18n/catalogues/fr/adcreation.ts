export const adcreation = {
  card: {
    validate: 'Valider',
  },
  feeSchedule: {
    placeholder: 'Lien web du barème',
  },
  individual: 'Un particulier',
  pro: 'Un professionnel',
  asso: 'Une association',
};
