/** Each is named after the colour of the surface that it is meant for. */
export const BackgroundRippleColor = {
  GREEN: 'rgba(0,0,0, 0.3)',
  GREY: 'rgba(0,0,0, 0.1)',
  RED: 'rgba(0,0,0, 0.3)',
  WHITE: 'rgba(0,0,0, 0.05)',
} as const;
