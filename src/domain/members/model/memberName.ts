import { joinNames } from '@/core/member/joinNames';
import { nameT } from './texts';

type Names = Partial<Record<'fullName' | 'firstName' | 'lastName', string | null>>;

/** What a member is called. Undefined until their record has come: whoever has no name by then is a former member. */
export function memberName({ fullName, firstName, lastName }: Names) {
  const isLoaded = [fullName, firstName, lastName].some((name) => name !== undefined);
  return joinNames(fullName) || joinNames(firstName, lastName) || (isLoaded ? nameT('former') : undefined);
}
