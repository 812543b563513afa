/*
 * Calls `failureToast` once on load, so importers share one result.
 */
import { failureToast } from '../failureToast';

export const signInToast = failureToast('sign-in');
