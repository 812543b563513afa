export const priceCardInput = {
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
};
