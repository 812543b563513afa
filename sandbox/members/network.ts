import type { Member } from './Member';
import { members } from './members';

export const sponseesOf = ({ uuid }: Member) => members.filter(({ sponsorUuids }) => sponsorUuids.includes(uuid));

const knows = (one: Member, other: Member) =>
  one.sponsorUuids.includes(other.uuid) || other.sponsorUuids.includes(one.uuid);

/** Those who sponsor, or are sponsored by, each of the two. */
export const commonFriendsOf = (member: Member, viewer: Member) =>
  members.filter((friend) => knows(friend, member) && knows(friend, viewer));
