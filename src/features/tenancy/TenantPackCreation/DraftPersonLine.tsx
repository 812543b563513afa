import type { ReactNode } from 'react';
import { joinNames } from '@/core/member/joinNames';
import { PersonLine } from '@/domain/tenancy/components/PersonLine';
import type { Identity } from './draft/PersonDraft';

export const LINE_PICTURE_SIZE = 80;

export const lastNameFirst = ({ lastName, firstName }: Identity) => joinNames(lastName, firstName);

/** A tenant as the steps show them: large, and last name first. */
export function DraftPersonLine({ identity, children }: { identity: Identity; children?: ReactNode }) {
  return (
    <PersonLine person={identity} name={lastNameFirst(identity)} size={LINE_PICTURE_SIZE}>
      {children}
    </PersonLine>
  );
}
