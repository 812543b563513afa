import type { Person } from '@/core/member/normalizePerson';
import { AvatarsStack } from '@/ui/avatar/AvatarsStack';

interface Props {
  persons: Person[];
  /** Of discs: where a counter is needed, it takes the last. */
  max?: number;
  /** Of an avatar, without its ring. */
  size?: number;
}

export function MembersPicturesRow({ persons, max = 3, size = 28 }: Props) {
  const ring = (3 * size) / 56;
  return (
    <AvatarsStack
      persons={persons}
      displayLimit={persons.length > max ? max - 1 : max}
      size={size + 2 * ring}
      border={ring}
      overlap={size / 7}
      counterSize={size / 2}
    />
  );
}
