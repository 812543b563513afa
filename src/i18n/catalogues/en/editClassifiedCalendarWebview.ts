export const editClassifiedCalendarWebview = {
  title: 'Your calendar',
};
