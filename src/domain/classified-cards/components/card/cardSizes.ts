/** Of a card in two columns and in a strip. */
export const CARD_HEIGHT = 400;
export const IMAGE_HEIGHT = 193;
export const IMAGE_RADIUS = 12;
