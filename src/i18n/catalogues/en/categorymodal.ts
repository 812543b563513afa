export const categorymodal = {
  title: 'Select a category',
  another: 'Select another category',
};
