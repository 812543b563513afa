import { permissions } from '../permissions/permissions';
import { playedPhone } from '../playedPhone';
import type * as phone from './getContactsAsPromise';

const mail = (email: string) => ({ emails: [{ label: 'home', email }] });
const mobile = (number: string) => ({ phoneNumbers: [{ label: 'mobile', number }] });

// All but the last two are members in the sandbox.
const ADDRESS_BOOK: phone.Contact[] = [
  { id: '1', firstName: 'Camille', lastName: 'Durand', ...mail('camille@example.com') },
  { id: '2', firstName: 'Antoine', lastName: 'Girard', ...mobile('06 39 98 10 03') },
  { id: '3', firstName: 'Margaux', lastName: 'Bennett', ...mail('Margaux@example.com') },
  { id: '4', firstName: 'Hélène', ...mail('helene@staff.example.com') },
  { id: '5', firstName: 'Bertrand', lastName: 'Delorme', ...mail('bertrand@example.com') },
  { id: '6', firstName: 'Mamie', ...mobile('01 99 00 12 34') },
  { id: '7', lastName: 'Garage du Canal', ...mail('garage@example.org'), ...mobile('01 99 00 56 78') },
];

export const getContactsAsPromise: typeof phone.getContactsAsPromise = async () => {
  const status = await permissions.check('contacts');
  if (status !== 'granted' && status !== 'limited') throw new Error('Missing contacts permission');
  return playedPhone().contacts ?? ADDRESS_BOOK;
};
