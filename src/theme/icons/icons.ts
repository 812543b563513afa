import { COLORS } from '../tokens';
import { icon } from './icon';

export const IconArrowLeft = icon({
  size: 20,
  box: [24, 24],
  shapes: [
    {
      fill: 'color',
      d: 'M16.2 3.3a1 1 0 0 1 0 1.4L8.9 12l7.3 7.3a1 1 0 0 1-1.4 1.4l-8-8a1 1 0 0 1 0-1.4l8-8a1 1 0 0 1 1.4 0z',
    },
  ],
});

/** A ring and a leaf that make a Q. */
export const IconLogo = icon({
  size: 33,
  box: [30, 33],
  color: COLORS.BRAND,
  shapes: [
    {
      fill: 'color',
      d: 'M12.48 28.86A14.5 14.5 0 1 1 29 14.5a2.6 2.6 0 0 1-5.2 0A9.3 9.3 0 1 0 13.21 23.71a2.6 2.6 0 0 1-.73 5.15z',
    },
    { fill: 'color', d: 'M15 17c9 .6 14.4 6.6 15 16-9-.6-14.4-6.6-15-16z' },
  ],
});
