/** What a route's `transition` parameter may ask for on iOS. Without one, a screen slides in from the right. */
export const TRANSITION_TYPE = {
  SLIDE_FROM_RIGHT: 'SLIDE_FROM_RIGHT',
  SLIDE_FROM_BOTTOM: 'SLIDE_FROM_BOTTOM',
  FADE: 'FADE',
} as const;
export type TRANSITION_TYPE = keyof typeof TRANSITION_TYPE;
