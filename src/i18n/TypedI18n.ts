import type { i18n as Runtime } from 'i18next';
import type { Catalogue, PathsOf, TextValues } from './Catalogue';
import { icuFormat } from './icuFormat';
import { PSEUDO_LOCALE } from './locales';

interface Translate<Key extends string> {
  /** The text in the language of the moment; in French when English lacks it. */
  (key: Key, values?: TextValues): string;
  /** For keys that are made of what a server said. */
  exists(key: string): key is Key;
}

/** The keys of a translate function, for tables that keep them: `label: KeyOf<typeof t>`. */
export type KeyOf<Function> = Function extends Translate<infer Key> ? Key : never;

interface Texts<French> {
  fr: French;
  en: Catalogue;
}

function init(runtime: Runtime) {
  let registrations = 0;
  let listener: ((key: string, text: string) => void) | undefined;

  function register<French extends Catalogue>(name: string, texts: Texts<French>): Translate<PathsOf<French>> {
    // Names repeat, or are empty: the number keeps each registration apart.
    const ns = `${name}#${++registrations}`;
    const { store } = runtime;
    store.data.fr[ns] = texts.fr;
    store.data.en[ns] = texts.en;

    /** Straight to a text that its language has: the runtime takes eighty calls, for each text of each screen. */
    function findText(key: string, values?: TextValues) {
      const language = runtime.languages.find((one) => store.data[one]?.[ns]);
      if (!language || runtime.language === PSEUDO_LOCALE) return undefined;
      const text = key.split('.').reduce<any>((node, step) => node?.[step], store.data[language][ns]);
      return typeof text === 'string' ? icuFormat.parse(text, { replace: values }, language, ns, key) : undefined;
    }

    function translate(key: string, values?: TextValues) {
      // Values travel apart from the runtime's options, so that a placeholder may have any name.
      const text = findText(key, values) ?? runtime.t(key, { ns, nsSeparator: false, replace: values });
      listener?.(key, text);
      return text;
    }
    const exists = (key: string): key is PathsOf<French> =>
      runtime.exists(key, { ns, nsSeparator: false, returnObjects: false });
    return Object.assign(translate, { exists });
  }

  return {
    /** Not a hook: call it once, when the module loads, and keep the function. */
    useTranslations: register,
    /** The same for several catalogues, each under the first step of its keys. */
    useTranslationsBundle: <French extends Record<string, Catalogue>>(texts: Texts<French>) => register('', texts),
    /** For the display of keys in internal builds: told of every text that is looked up. */
    onTranslation(next: typeof listener) {
      listener = next;
    },
  };
}

export const TypedI18n = { init };
