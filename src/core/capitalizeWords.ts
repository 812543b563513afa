import { capitalizeSentence } from './capitalizeSentence';

/** Only a space starts a word: "Saint-Jean-de-Luz" stays as it is. */
export const capitalizeWords = (text: string) => text.split(' ').map(capitalizeSentence).join(' ');
