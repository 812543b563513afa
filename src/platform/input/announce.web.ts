import type * as phone from './announce';

// A browser speaks by itself when something appears with `role="alert"` or changes within `aria-live`.
export const announce: typeof phone.announce = () => {};
