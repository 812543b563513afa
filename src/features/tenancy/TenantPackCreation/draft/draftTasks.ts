import type { PayloadAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { isBeingCreated, isGuarantor, personToCreate, personToSave } from './PersonDraft';
import { TenantFileDraftSelectors, TenantFileDraftSlice } from './TenantFileDraftSlice';

const fileActions = TenantProfileSlice.actions;
const { posted, refilled } = TenantFileDraftSlice.actions;

function* ownFileKey() {
  return { profileMemberId: (yield* select(CurrentUserSelectors.userUuid)) ?? '' };
}

export function* createReadyPersons() {
  for (const entry of yield* select(TenantFileDraftSelectors.persons)) {
    const tenant = personToCreate(entry);
    if (!tenant) continue;
    yield* put(posted({ key: entry.key, person: tenant }));
    yield* put(fileActions.addTenant({ tenant, ...(yield* ownFileKey()) }));
  }
}

/** Sends the entry as it stands, or its removal. One without an id waits for it. */
export function* savePerson({ payload }: Pick<PayloadAction<{ key: string }>, 'payload'>) {
  const entry = (yield* select(TenantFileDraftSelectors.persons)).find(({ key }) => key === payload.key);
  if (!entry?.identity.personId) return yield* createReadyPersons();

  const { personId, personType } = entry.identity;
  const tenant = personToSave(entry);
  if (entry.isRemoved) {
    const shouldResetRelation =
      !isGuarantor(entry) && (yield* select(TenantFileDraftSelectors.tenantsList)).length === 1;
    yield* put(fileActions.removeTenant({ personId, personType, shouldResetRelation, ...(yield* ownFileKey()) }));
  } else if (tenant) {
    yield* put(fileActions.updateTenant({ tenant, ...(yield* ownFileKey()) }));
  }
}

/** Takes in the own file, then sends what waited for the ids that it brings: the steps may be closed by now. */
export function* syncWithFile({ payload }: ReturnType<typeof fileActions.requestTenantProfileSuccess>) {
  const { memberToId, tenantProfile } = payload;
  if (!(yield* select(TenantFileDraftSelectors.visit)) || memberToId !== (yield* ownFileKey()).profileMemberId) return;

  const keysBeingCreated = (yield* select(TenantFileDraftSelectors.persons))
    .filter(isBeingCreated)
    .map(({ key }) => key);
  yield* put(refilled(tenantProfile));
  const unsavedPersons = (yield* select(TenantFileDraftSelectors.persons)).filter(
    ({ key, identity, isEdited, isRemoved }) =>
      keysBeingCreated.includes(key) && identity.personId && (isEdited || isRemoved),
  );
  for (const { key } of unsavedPersons) yield* savePerson({ payload: { key } });
  // An update is followed by no read, and the file's screen would keep the name that was half typed.
  if (unsavedPersons.some(({ isRemoved }) => !isRemoved))
    yield* put(fileActions.requestTenantProfile({ memberToId, noToast: true }));
}
