import { origin } from './origin';

/** The address of a picture. Any name has one, and always the same. */
export const pictureUrl = (name: string) => `${origin()}/pictures/${name}.png`;
