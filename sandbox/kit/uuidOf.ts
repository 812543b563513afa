import { createHash } from 'node:crypto';

/** A UUID that depends on `name` alone: seeded records keep their id across resets and restarts. */
export const uuidOf = (name: string) =>
  createHash('sha256')
    .update(name)
    .digest('hex')
    .replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*/, '$1-$2-4$3-8$4-$5');
