import type { Action } from '@reduxjs/toolkit';

/** The action that a link becomes, with the link as it was finally read. */
export type ResolvedAction = Action & { internalResolvedUrl: string };
