import { type Account, type AccountName, accounts } from '../accounts';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { seeded } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Member } from './Member';
import { memberSeed } from './memberSeed';

const memberUuid = (account: AccountName) => uuidOf(`member ${account}`);

function seedMember(account: AccountName, index: number): Member {
  const { sponsors, ...row } = memberSeed[account];
  const { email, password, code }: Account = accounts[account];
  const vanity = slugOf(`${row.firstName} ${row.lastName}`);
  return {
    uuid: memberUuid(account),
    id: 1001 + index,
    vanity,
    picture: pictureUrl(`members/${vanity}`),
    locale: 'fr',
    email,
    isEmailVerified: true,
    // In the range that is set aside for fiction.
    cellphone: `+3363998100${index}`,
    country: 'FR',
    category: 'INDIVIDUAL',
    roles: [],
    sponsorUuids: sponsors.map(memberUuid),
    verifiedAt: row.badge === 'APPLICANT' ? undefined : row.signedUpAt,
    analyticsId: uuidOf(`analytics ${account}`),
    credentials: {
      password,
      code,
      isLeaked: account === 'leakedPassword',
      isLocked: account === 'locked',
      appToken: `app-token-${vanity}`,
    },
    ...row,
  };
}

export const members = seeded(() => (Object.keys(memberSeed) as AccountName[]).map(seedMember));

/** By uuid or by vanity: the platform takes either. */
export const findMember = (key: string | undefined) =>
  members.find(({ uuid, vanity }) => key === uuid || key === vanity);

export function memberOf(account: AccountName) {
  const member = findMember(memberUuid(account));
  if (!member) throw new Error(`The account "${account}" has no member`);
  return member;
}
