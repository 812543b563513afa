export const adcreation = {
  card: {
    validate: 'Confirm',
  },
  feeSchedule: {
    placeholder: 'Fee schedule link',
  },
  individual: 'An individual',
  pro: 'A professional',
  asso: 'An association',
};
