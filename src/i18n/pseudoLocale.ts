import type { PostProcessorModule } from 'i18next';
import { PSEUDO_LOCALE } from './locales';

const LETTERS = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const LOOK_ALIKES = 'áḅçḍéḟĝĥíĵķĺṃñóṗʠŕšţúṽŵẋýžÁḄÇḌÉḞĜĤÍĴĶĹṂÑÓṖǪŔŠŢÚṼŴẊÝŽ';
const STRETCHED = 'Boat';

const disguise = (letter: string) => LOOK_ALIKES[LETTERS.indexOf(letter)].repeat(STRETCHED.includes(letter) ? 4 : 1);

export const pseudoLocale: PostProcessorModule = {
  type: 'postProcessor',
  name: 'pseudo',
  process(text, _key, _options, { language }) {
    if (language !== PSEUDO_LOCALE) return text;
    // Tags stay as they are, or `RichText` could no longer read them.
    return text.replace(/<\/?[a-z][^<>]*>|[a-z]/gi, (found) => (found.length > 1 ? found : disguise(found)));
  },
};
