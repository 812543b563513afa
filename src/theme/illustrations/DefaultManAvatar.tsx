/*
 * Joins face and hair into one head for the avatar; each starts with its own `M`, so they stay
 * separate subpaths.
 */
import { defaultAvatar } from './defaultAvatar';

const FACE =
  'M29.5 38Q32.5 35.5 33 31.5C38 33.3 43 32.8 47 30.8Q47.5 35.5 50.5 38C54 36.5 54.5 43.5 50.5 44.3C49.3 50.5 45 54 40 54S30.7 50.5 29.5 44.3C25.5 43.5 26 36.5 29.5 38Z';
const HAIR =
  'M28.3 36.5C25.5 29 27 23.5 32 22.3C36 17.5 47 17.5 49.5 23.5C53.5 25 54 30.5 51.7 36.5Q48.7 34 48.3 28.2C43.5 31.2 37.5 31.8 31.7 29.2Q31.3 34 28.3 36.5Z';

export const DefaultManAvatar = defaultAvatar(FACE + HAIR);
