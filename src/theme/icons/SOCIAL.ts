import { IconFacebookSecondary, IconInstagramSecondary, IconTwitterSecondary } from './icons';

/** The networks on which the service has a page, as discs of 40 points. */
export const SOCIAL = {
  fbicon: IconFacebookSecondary,
  twittericon: IconTwitterSecondary,
  instaicon: IconInstagramSecondary,
};
