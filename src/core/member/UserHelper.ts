import { buildSettings } from '@/platform/settings/buildSettings';
import type { User } from './User';

export const UserHelper = {
  getFormattedUserAddress: (user?: Partial<User>) =>
    [user?.street, user?.city, user?.zip].filter(Boolean).join(', ') || undefined,

  haveQvlEmail: (user?: Partial<User>) =>
    (buildSettings.STAFF_EMAIL_DOMAINS?.split(',') ?? []).some(
      (domain) => !!user?.email?.endsWith(`@${domain.trim()}`),
    ),

  /** The share of the profile that is filled in, from 0 to 1 in hundredths. */
  getUserProfileProgress({
    hasPicture,
    firstName,
    civility,
    greetings,
    birthdate,
    lastName,
    zip,
    phone,
  }: Partial<User>) {
    const countedFields = [hasPicture, firstName, civility, greetings, birthdate, lastName, zip, phone?.number];
    const filledFields = countedFields.filter((value) => value !== undefined && value !== '' && value !== false);
    return Math.round((filledFields.length / countedFields.length) * 100) / 100;
  },
};
