export const priceCardInput = {
  fr: {
    default: {
      title: 'Prix',
      modalTitle: 'Quel est son prix\u00a0?',
    },
    hours: {
      title: 'Tarif / heure',
      modalTitle: 'Quel est son tarif / heure\u00a0?',
    },
    mensual: {
      title: 'Loyer mensuel',
      modalTitle: 'Quel est son loyer\u00a0?',
    },
    night: {
      title: 'Prix / nuit',
      modalTitle: 'Quel est son prix par nuit\u00a0?',
    },
    priceFromServices: {
      title: 'Prix',
      modalTitle: 'Quel est son prix\u00a0?',
    },
  },
  en: {
    default: {
      title: 'Price',
      modalTitle: 'What is the price?',
    },
    hours: {
      title: 'Price per hour',
      modalTitle: 'What is the price per hour?',
    },
    mensual: {
      title: 'Monthly rent',
      modalTitle: 'How much is the rent?',
    },
    night: {
      title: 'Price / night',
      modalTitle: 'What is the price per night?',
    },
    priceFromServices: {
      title: 'Price',
      modalTitle: 'How much does it cost?',
    },
  },
};
