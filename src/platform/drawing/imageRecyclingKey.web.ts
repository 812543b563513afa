import type * as phone from './imageRecyclingKey';

/** Here the view only draws the placeholder that it started with, and a blurhash comes later than that. */
export const imageRecyclingKey: typeof phone.imageRecyclingKey = (picture, placeholder) =>
  [picture, placeholder].join(' ');
