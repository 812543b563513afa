/** How far a member has come, from the lowest level to the highest. */
export const Badge = {
  APPLICANT: 'APPLICANT',
  BEGINNER: 'BEGINNER',
  PRINCE: 'PRINCE',
  CONFIRMED: 'CONFIRMED',
  CAPTAIN: 'CAPTAIN',
  AMBASSADOR: 'AMBASSADOR',
} as const;
export type Badge = keyof typeof Badge;

const levels: unknown[] = Object.values(Badge);

export const isValidBadgeType = (value: unknown): value is Badge => levels.includes(value);

/** From 0 to 5; -1 for what names no badge. */
export const getBadgeLevel = (badge: string = Badge.APPLICANT) => levels.indexOf(badge);
