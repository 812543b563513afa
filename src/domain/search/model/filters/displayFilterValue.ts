const MAX_PLACE_LENGTH = 45;

/** The text of a filter's value, with the name of a place cut so that a radius can follow it. */
export const displayFilterValue = (fieldName: string, text: string) =>
  fieldName === 'location' && text.length > MAX_PLACE_LENGTH ? `${text.slice(0, MAX_PLACE_LENGTH)}...` : text;
