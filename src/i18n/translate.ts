import type { PathsOf, TextValues } from './Catalogue';
import type { GlobalCatalogues } from './globalCatalogues';
import { i18n } from './i18n';

/** "namespace:dotted.path". Tables keep such keys, and translate them when they are drawn. */
export type GlobalKey = {
  [Namespace in keyof GlobalCatalogues]: `${Namespace}:${PathsOf<GlobalCatalogues[Namespace]>}`;
}[keyof GlobalCatalogues];

/** A text of the global catalogues, in the language of the moment. */
export const translate = (key: GlobalKey, values?: TextValues): string => i18n.t(key, { replace: values });

/** For keys that are made of what a server said. */
export const translationExists = (key: string): key is GlobalKey => i18n.exists(key, { returnObjects: false });
