/** What follows the numbers of a slider. */
export const Unit = {
  /** Plain digits: no grouping, no unit, no plus sign. */
  Year: 0,
  SquareMeters: 'm²',
  Euros: '€',
  /** Also chooses the radius layout. */
  Radius: ' km',
  Kilometers: 'km',
  None: '',
} as const;

export type Unit = (typeof Unit)[keyof typeof Unit];
