import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

function subscribe(onChange: () => void) {
  i18n.on('languageChanged', onChange);
  return () => void i18n.off('languageChanged', onChange);
}

/** The runtime's language; draws again when it changes. A memoised component that looks up texts needs it. */
export const useLanguage = () => useSyncExternalStore(subscribe, () => i18n.language);
