import type { Action } from '@reduxjs/toolkit';
import { call, put, select } from 'typed-redux-saga';
import type { Problem } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { logger } from '@/core/logger';
import { putAll } from '@/core/putAll';
import { getContactsAsPromise, type Contact } from '@/platform/contacts/getContactsAsPromise';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeReferrals } from '../model/referrals';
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

const CONTACTS_TOAST = { toast: 'address book', field: 'message' } as const;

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

function failureActions(failure: (error: string) => Action, problem?: Problem) {
  const toast = tellFailure(CONTACTS_TOAST, problem);
  return [failure(toast.payload.message.text), toast];
}

/** Tells whether the address book has arrived. */
function* uploadContacts(platform: PlatformClient, failure: (error: string) => Action) {
  yield* put(withdrawFailure(CONTACTS_TOAST));
  try {
    const answer = yield* doRetrievePhoneContactsCall(platform);
    if (answer.ok && isRecord(answer.data)) {
      yield* put(contacts.success({ lastSyncDate: Date.now(), alreadyMemberRecordID: answer.data.response ?? [] }));
      return true;
    }
    yield* putAll(failureActions(failure, answer.ok ? undefined : answer.data));
  } catch (error) {
    // A revoked permission is no fault to report, and the system's words for it aren't meant for a member.
    logger.warn('The address book was not uploaded', error);
    yield* putAll(failureActions(failure));
  }
  return false;
}

export function* checkAndImportContacts() {
  const lastSyncDate = yield* select(PhoneContactsSelectors.lastSyncDate);
  if (!lastSyncDate || Date.now() - lastSyncDate >= WEEK_MS) yield* put(contacts.request());
}

export function* retrievePhoneContacts(platform: PlatformClient) {
  yield* uploadContacts(platform, (error) => contacts.failure({ error }));
}

export function* retrieveContactAndGetPotentialSponsors(platform: PlatformClient) {
  if (!(yield* uploadContacts(platform, potentialSponsorsFailure))) return;
  yield* askList(() => platform.getPotentialSponsors({ type: 'suggest_referrers' }), {
    success: (found, sentCount) =>
      potentialSponsorsSuccess({
        items: normalizeReferrals(found),
        sentCount,
        itemsPerPage: SUGGESTIONS_PER_PAGE,
        page: 1,
      }),
    failure: (text) => [potentialSponsorsFailure(text), tellFailure({ ...CONTACTS_TOAST, text })],
  });
}
