import type * as phone from './signInKits';

/** The kits are native, and throw as soon as a browser imports them: here there is nothing to configure. */
export const configureSignInKits: typeof phone.configureSignInKits = () => {};
