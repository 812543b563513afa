import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import { putAll } from '@/core/putAll';
import { errorToast, platformFailure } from '@/domain/members/tasks/failures';
import { getContactsAsPromise, type Contact } from '@/platform/contacts/getContactsAsPromise';
import { failureText } from '@/services/answers/failureText';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeReferral } from '../model/referrals';
import { PhoneContactsSelectors, PhoneContactsSlice } from '../store/PhoneContactsSlice';
import { PotentialSponsorsSlice } from '../store/PotentialSponsorsSlice';
import { askList } from './askList';
import { SUGGESTIONS_PER_PAGE } from './listTasks';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    sendPhoneContacts: { response?: string[] };
  }
}

const WEEK_MS = 7 * 86_400_000;

const contacts = PhoneContactsSlice.actions;
const { potentialSponsorsSuccess, potentialSponsorsFailure } = PotentialSponsorsSlice.actions;

/** Nothing else of a contact leaves the phone. */
const filterContactsData = (addressBook: Contact[] = []) =>
  addressBook.map((contact) => ({
    givenName: contact.firstName ?? null,
    familyName: contact.lastName ?? null,
    emailAddresses: contact.emails ?? [],
    phoneNumbers: contact.phoneNumbers ?? [],
    recordID: contact.id,
  }));

function* doRetrievePhoneContactsCall(platform: PlatformClient) {
  const form = new FormData();
  form.append('contacts', JSON.stringify(filterContactsData(yield* call(getContactsAsPromise))));
  return yield* call(() => platform.sendPhoneContacts(form));
}

/** Tells whether the address book has arrived. */
function* upload(platform: PlatformClient, failure: (error: string) => Action) {
  try {
    const answer = yield* doRetrievePhoneContactsCall(platform);
    if (answer.ok && isRecord(answer.data)) {
      yield* put(contacts.success({ lastSyncDate: Date.now(), alreadyMemberRecordID: answer.data.response ?? [] }));
      return true;
    }
    const text = failureText(answer.ok ? undefined : answer.data);
    yield* putAll([failure(text), errorToast(text)]);
  } catch (error) {
    // A revoked permission is no fault to report, and the system's words for it aren't meant for a member.
    logger.warn('The address book was not uploaded', error);
    const message = error instanceof Error ? error.message : undefined;
    yield* putAll([failure(failureText({ message })), errorToast(failureText(undefined))]);
  }
  return false;
}

export function* checkAndImportContacts() {
  const lastSyncDate = yield* select(PhoneContactsSelectors.lastSyncDate);
  if (!lastSyncDate || Date.now() - lastSyncDate >= WEEK_MS) yield* put(contacts.request());
}

export function* retrievePhoneContacts(platform: PlatformClient) {
  yield* upload(platform, (error) => contacts.failure({ error }));
}

export function* retrieveContactAndGetPotentialSponsors(platform: PlatformClient) {
  if (!(yield* upload(platform, potentialSponsorsFailure))) return;
  const failing = platformFailure((text) => [potentialSponsorsFailure(text), errorToast(text)]);
  yield* askList(
    () => platform.getPotentialSponsors({ type: 'suggest_referrers' }),
    (found) =>
      potentialSponsorsSuccess({ items: found.map(normalizeReferral), itemsPerPage: SUGGESTIONS_PER_PAGE, page: 1 }),
    {
      ...failing,
      failure: (problem) => failing.failure({ message: problem?.message || 'Invalid response from back-end' }),
    },
  );
}
