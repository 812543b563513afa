export const adcreation = {
  fr: {
    card: {
      validate: 'Valider',
    },
    feeSchedule: {
      placeholder: 'Lien web du barème',
    },
    individual: 'Un particulier',
    pro: 'Un professionnel',
    asso: 'Une association',
  },
  en: {
    card: {
      validate: 'Confirm',
    },
    feeSchedule: {
      placeholder: 'Fee schedule link',
    },
    individual: 'An individual',
    pro: 'A professional',
    asso: 'An association',
  },
};
