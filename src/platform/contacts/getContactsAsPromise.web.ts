import { permissions } from '../permissions/permissions';
import { playedPhone } from '../playedPhone';
import type * as phone from './getContactsAsPromise';

const withEmail = (email: string) => ({ emails: [{ label: 'home', email }] });
const withMobile = (number: string) => ({ phoneNumbers: [{ label: 'mobile', number }] });

// All but the last two are members in the sandbox.
const ADDRESS_BOOK: phone.Contact[] = [
  { id: '1', firstName: 'Camille', lastName: 'Durand', ...withEmail('camille@example.com') },
  { id: '2', firstName: 'Antoine', lastName: 'Girard', ...withMobile('06 39 98 10 03') },
  { id: '3', firstName: 'Margaux', lastName: 'Bennett', ...withEmail('Margaux@example.com') },
  { id: '4', firstName: 'Hélène', ...withEmail('helene@staff.example.com') },
  { id: '5', firstName: 'Bertrand', lastName: 'Delorme', ...withEmail('bertrand@example.com') },
  { id: '6', firstName: 'Mamie', ...withMobile('01 99 00 12 34') },
  { id: '7', lastName: 'Garage du Canal', ...withEmail('garage@example.org'), ...withMobile('01 99 00 56 78') },
];

export const getContactsAsPromise: typeof phone.getContactsAsPromise = async () => {
  const status = await permissions.check('contacts');
  if (status !== 'granted' && status !== 'limited') throw new Error('Missing contacts permission');
  return playedPhone().contacts ?? ADDRESS_BOOK;
};
