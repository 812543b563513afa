// Browsers have all of Intl: this file only keeps the phone's polyfills out of their bundle.
export type * from './intlPolyfills';
