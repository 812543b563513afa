import type * as phone from './getLaunchOption';

/** A parameter of the page's address. */
export const getLaunchOption: typeof phone.getLaunchOption = (name) =>
  new URLSearchParams(location.search).get(name) ?? undefined;
