export const priceCardInput = {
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
};
