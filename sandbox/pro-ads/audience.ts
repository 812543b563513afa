import { seeded } from '@sandbox/kit/seeded';

/** The unique visitors of a professional's ad on one day. An ad's days follow each other, oldest first. */
export const visits = seeded<{ adUuid: string; date: string; count: number }[]>(() => []);

export interface Contact {
  adUuid: string;
  /** A request sent to the professional's mailbox, a look at their number, or a first message. */
  kind: 'lead' | 'phone' | 'message';
  memberUuid: string;
  date: string;
  conversationId?: string;
}

export const contacts = seeded<Contact[]>(() => []);

/** For wherever a member contacts the owner of an ad. */
export const recordContact = (contact: Omit<Contact, 'date'>) =>
  contacts.push({ ...contact, date: new Date().toISOString() });
