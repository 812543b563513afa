import { isDeepEqual } from '@/core/isDeepEqual';
import type { NewClassified } from '../../model/records/NewClassified';

const addressesOf = ({ photos }: NewClassified) => photos?.map(({ uri }) => uri);

/** An ad as it was just read, in which these fields stay as the phone holds them. */
export function withOwnFields(read: NewClassified, held: NewClassified, own: readonly string[]): NewClassified {
  const kept = Object.fromEntries(own.map((name) => [name, Reflect.get(held, name)]));
  // Each reading draws new keys, under which the same pictures would pass for others.
  const hasSamePhotos = isDeepEqual(addressesOf(read), addressesOf(held));
  return { ...read, ...(hasSamePhotos && { photos: held.photos }), ...kept };
}
