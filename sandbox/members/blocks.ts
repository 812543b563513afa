/*
 * Keeps one-way blocks: that A blocked B says nothing about the reverse.
 */
import { seeded } from '@sandbox/kit/seeded';

/** Members' uuids. */
export const blocks = seeded<{ by: string; blocked: string }[]>(() => []);

export const hasBlocked = (by: string, blocked: string) =>
  blocks.some((one) => one.by === by && one.blocked === blocked);
