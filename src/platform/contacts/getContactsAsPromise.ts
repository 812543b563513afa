import * as Contacts from 'expo-contacts/legacy';

export type Contact = Pick<Contacts.ExistingContact, 'id' | 'firstName' | 'lastName' | 'emails' | 'phoneNumbers'>;

/** The whole address book. It asks for no permission, and rejects without it. */
export async function getContactsAsPromise(): Promise<Contact[]> {
  const { data } = await Contacts.getContactsAsync({ fields: ['firstName', 'lastName', 'emails', 'phoneNumbers'] });
  return data;
}
