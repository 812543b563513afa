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
  admin: { email: 'helene@staff.example.com', password, description: 'an administrator, on the staff' },
  priorityTenant: { email: 'julie@example.com', password, description: 'holds the priority tenant pack' },
  empty: { email: 'paul@example.com', password, description: 'verified, and nothing else: no ad, message or picture' },
  outsideEuro: { email: 'nicolas@example.com', password, description: 'lives in Geneva, outside the euro' },
  noPhone: { email: 'louise@example.com', password, description: 'a member without a phone number' },
  seller: { email: 'bertrand@example.com', password, description: 'empties a family house: ads in every state' },
  proLight: { email: 'nadia@example.com', password, description: 'a professional with a light profile' },
  proDenied: { email: 'franck@example.com', password, description: 'a professional whose profile was denied' },
  proUnpublished: { email: 'agathe@example.com', password, description: 'a professional with an unpublished profile' },
  proUnsubscribed: { email: 'olivier@example.com', password, description: 'an estate agent without a subscription' },
  proCustomPlan: { email: 'isabelle@example.com', password, description: 'a complete profile, on a custom plan' },
  proNew: { email: 'karim@example.com', password, description: 'a new professional: no ad, plan or invoice' },
  futurePro: { email: 'romane@example.com', password, description: 'has a professional’s ad, and no profile yet' },
  renewingHost: { email: 'mathilde@example.com', password, description: 'a host who is shown the new booking rules' },
} satisfies Record<string, Account>;

export type AccountName = keyof typeof accounts;
