export const editClassifiedCalendarWebview = {
  title: 'Votre calendrier',
};
