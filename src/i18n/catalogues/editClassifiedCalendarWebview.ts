export const editClassifiedCalendarWebview = {
  fr: {
    title: 'Votre calendrier',
  },
  en: {
    title: 'Your calendar',
  },
};
