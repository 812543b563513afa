import { type Account, type AccountName, accounts } from '../accounts';
import { idOf } from '@sandbox/kit/idOf';
import { pictureUrl } from '@sandbox/kit/pictureUrl';
import { problem, type ProblemFormat } from '@sandbox/kit/problem';
import { addRows, seeded } from '@sandbox/kit/seeded';
import { slugOf } from '@sandbox/kit/slugOf';
import { uuidOf } from '@sandbox/kit/uuidOf';
import type { Member } from './Member';
import { type MemberRow, memberSeed } from './memberSeed';
import { neighbourSeed } from './neighbourSeed';

/** The uuid of a seeded member, from their account's name or, without an account, from their vanity. */
export const memberUuid = (key: string) => uuidOf(`member ${key}`);

const vanityOf = ({ firstName, lastName }: MemberRow) => slugOf(`${firstName} ${lastName}`);

// In the range that is set aside for fiction.
const cellphoneOf = (id: number) => `+3363998${String(id % 10_000).padStart(4, '0')}`;

function seedMember(row: MemberRow, key = vanityOf(row), id = idOf(`member ${key}`)): Member {
  const { sponsors, ...fields } = row;
  const vanity = vanityOf(row);
  return {
    uuid: memberUuid(key),
    id,
    vanity,
    picture: pictureUrl(`members/${vanity}`),
    locale: 'fr',
    email: `${vanity}@example.com`,
    isEmailVerified: true,
    cellphone: cellphoneOf(id - 1),
    country: 'FR',
    category: 'INDIVIDUAL',
    roles: [],
    sponsorUuids: sponsors.map(memberUuid),
    verifiedAt: row.badge === 'APPLICANT' ? undefined : row.signedUpAt,
    analyticsId: uuidOf(`analytics ${key}`),
    // One that nobody knows.
    credentials: { password: uuidOf(`password ${key}`), appToken: `app-token-${vanity}` },
    ...fields,
  };
}

function seedAccount(account: AccountName, index: number): Member {
  const { email, password, code }: Account = accounts[account];
  const member = seedMember(memberSeed[account], account, 1001 + index);
  const [isLeaked, isLocked] = [account === 'leakedPassword', account === 'locked'];
  return { ...member, email, credentials: { ...member.credentials, password, code, isLeaked, isLocked } };
}

export const members = seeded(() => [
  ...(Object.keys(memberSeed) as AccountName[]).map(seedAccount),
  ...neighbourSeed.map((row, index) => seedMember(row, undefined, 2001 + index)),
]);

/** For a `*.seed.ts` file: more members without an account. */
export const addMembers = (rows: () => MemberRow[]) => addRows(members, () => rows().map((row) => seedMember(row)));

/** By uuid or by vanity: the platform takes either. */
export const findMember = (key: string | undefined) =>
  members.find(({ uuid, vanity }) => key === uuid || key === vanity);

/** The member whom a request is about. One who never was, or who has left, is answered 404. */
export function askedMember(key: string | undefined, format?: ProblemFormat) {
  const member = findMember(key);
  if (!member || member.isDeleted) throw problem(404, 'Ce membre n’existe pas.', { format });
  return member;
}

export function memberOf(account: AccountName) {
  const member = findMember(memberUuid(account));
  if (!member) throw new Error(`The account "${account}" has no member`);
  return member;
}

const neighbourUuids = new Set(neighbourSeed.map((row) => memberUuid(vanityOf(row))));

/** The forty members without an account, always in the same order: 36 verified ones, then 4 who are pending. */
export const neighbours = () => members.filter(({ uuid }) => neighbourUuids.has(uuid));
