import { origin } from './origin';

/** The address of a picture. Any name has one, and always the same. */
export const pictureUrl = (name: string) => `${origin()}/pictures/${name}.png`;

/** For the servers that tell a default picture by its folder alone. */
export const defaultPictureUrl = (gender?: string) =>
  `${origin()}/images/defaults/${gender === 'female' ? 'woman' : 'man'}.png`;
