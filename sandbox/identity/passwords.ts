/*
 * Decides whether a member may take a new password, and stores it only when no rule objects. The
 * rules run in order, and the first one broken gives the reason.
 */
import type { Member } from '../members/Member';
import { addressesOf } from './identities';

const BREACHED = ['12345678', 'azertyuiop', 'motdepasse', 'password'];

function faultOf(member: Member, password: string) {
  const lower = password.toLowerCase();
  const { isLeaked, password: current } = member.credentials;
  if (password.length < 8) return `password length must be at least 8 characters but only got ${password.length}`;
  // The part before the "@" of every address counts, verified or not: "c.durand" rules out
  // "C.Durand2024", as the password is compared in lower case.
  if (addressesOf(member).some(({ value }) => lower.includes(value.split('@')[0]))) {
    return 'the password is too similar to the user identifier';
  }
  if (BREACHED.includes(lower) || (isLeaked && password === current)) {
    return 'the password has been found in data breaches and must no longer be used';
  }
  return undefined;
}

/** Gives why a password is refused, always in English: the client tells the reasons apart by their words. */
export function setPassword(member: Member, password: string) {
  const fault = faultOf(member, password);
  // The leak mark goes with the old password; left on, it would keep refusing sign-in with the new
  // one.
  if (!fault) Object.assign(member.credentials, { password, isLeaked: false });
  return fault && `The password can not be used because ${fault}.`;
}
