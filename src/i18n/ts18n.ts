import { i18n } from './i18n';
import { TypedI18n } from './TypedI18n';

/** In a `texts.ts` beside the screen: `export const t = ts18n.useTranslations('name', { fr, en })`. */
export const ts18n = TypedI18n.init(i18n);
