import { findMarkedRoute } from './findMarkedRoute';

/** True when the application handles this path itself. The host isn't looked at. */
export const isKnownRoute = (address: string | undefined) => findMarkedRoute(address) !== undefined;
