import { call, select } from 'typed-redux-saga';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { changeLanguage } from './changeLanguage';
import { PSEUDO_LOCALE } from './locales';

/** Applies a locale, by default the member's. The developer's pseudo-locale wins over both. */
export function* handleLanguage(locale?: string) {
  const chosenLocale = locale || (yield* select(CurrentUserSelectors.locale));
  const isPseudoLocaleUsed = yield* select(DevConfigSelectors.isPseudoLocaleUsed);
  yield* call(changeLanguage, isPseudoLocaleUsed ? PSEUDO_LOCALE : chosenLocale);
}

/** For bindings, which would hand over their action as the locale. */
export function* handleLanguageNoParam() {
  yield* handleLanguage();
}
