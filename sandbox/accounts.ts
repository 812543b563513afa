export interface Account {
  email: string;
  password: string;
  description: string;
  /** The second factor, which never changes here. */
  code?: string;
}

const password = 'bac-a-sable';

/** Who can sign in to the sandbox. */
export const accounts = {
  member: { email: 'camille@example.com', password, description: 'a member with sponsors and ads' },
  pending: { email: 'lucas@example.com', password, description: 'a pending member, not yet sponsored' },
  professional: { email: 'sophie@example.com', password, description: 'a professional: an estate agent' },
  host: { email: 'antoine@example.com', password, description: 'a host with vacation rentals' },
  english: { email: 'margaux@example.com', password, description: 'a member who reads British English' },
  secondFactor: { email: 'ines@example.com', password, code: '123456', description: 'asked for the code 123456' },
  leakedPassword: { email: 'hugo@example.com', password, description: 'refused: the password has leaked' },
  unverifiedEmail: { email: 'chloe@example.com', password, description: 'a newcomer whose e-mail is not verified' },
  locked: { email: 'victor@example.com', password, description: 'refused: the account is locked' },
} satisfies Record<string, Account>;

export type AccountName = keyof typeof accounts;
