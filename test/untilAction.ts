import type { Action } from '@reduxjs/toolkit';
import { waitByClock } from './waitByClock';

/** Waits until one of these actions is among the `actions` of `startStore`: for workers that speak real HTTP. */
export const untilAction = (actions: Action[], ...creators: { type: string }[]) =>
  waitByClock(() => {
    const types = creators.map(({ type }) => type);
    if (!actions.some(({ type }) => types.includes(type))) throw new Error(`${types.join(' or ')} never came`);
  });
