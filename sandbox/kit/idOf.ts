import { uuidOf } from './uuidOf';

/** A number of nine digits that depends on `name` alone: an id, or the dice of a seed (`idOf(slug) % 5`). */
export const idOf = (name: string) => 100_000_000 + (parseInt(uuidOf(name).slice(0, 8), 16) % 900_000_000);
