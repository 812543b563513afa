// The artwork's own colours: a change of the theme leaves the drawings as they are.
export const INK = '#061F18';
export const WHITE = '#FFFFFF';
export const GREEN = '#6AA086';
export const SAGE = '#A6C4B2';
export const CORAL = '#FF6D69';
export const PINK = '#E56380';
export const YELLOW = '#F7D47A';
export const APRICOT = '#FFCB88';
export const ORANGE = '#F69D64';
export const BROWN = '#B27E5B';
export const BLUE = '#96B9D3';
export const SAND = '#E0D5CF';
