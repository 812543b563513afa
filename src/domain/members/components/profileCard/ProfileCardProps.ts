import { joinNames } from '@/core/member/joinNames';
import type { Person } from '@/core/member/normalizePerson';
import type { ProfileInfo } from '../../model/ProfileInfo';

/** What a card is told of a member's summary. A figure of 0 is still a figure. */
export interface Summary extends Partial<Omit<ProfileInfo, 'commonRelations'>> {
  commonRelations?: { items?: Person[]; total: number };
}

/** The three sizes take the same props, and each draws those that it has room for. */
export interface ProfileCardProps extends Summary {
  person: Person;
  isNameTruncated?: boolean;
  email?: string;
  phone?: string;
  onPress?(): unknown;
}

/** "Camille Durand", or "Camille D.". */
export function displayNameOf({ person: { firstName, lastName }, isNameTruncated }: ProfileCardProps) {
  const last = lastName?.trim() ?? '';
  const [initial] = last;
  return joinNames(firstName, isNameTruncated && initial ? `${initial}.` : last);
}
