import type { PayloadAction } from '@reduxjs/toolkit';
import { put, select } from 'typed-redux-saga';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { isBeingCreated, isGuarantor, toCreate, toSave } from './PersonDraft';
import { TenantFileDraftSelectors as Draft, TenantFileDraftSlice } from './TenantFileDraftSlice';

const file = TenantProfileSlice.actions;
const { posted, refilled } = TenantFileDraftSlice.actions;

function* ownFile() {
  return { profileMemberId: (yield* select(CurrentUserSelectors.userUuid)) ?? '' };
}

export function* createWhatIsReady() {
  for (const entry of yield* select(Draft.persons)) {
    const tenant = toCreate(entry);
    if (!tenant) continue;
    yield* put(posted({ key: entry.key, person: tenant }));
    yield* put(file.addTenant({ tenant, ...(yield* ownFile()) }));
  }
}

/** Sends the entry as it stands, or its removal. One without an id waits for it. */
export function* sendEntry({ payload }: Pick<PayloadAction<{ key: string }>, 'payload'>) {
  const entry = (yield* select(Draft.persons)).find(({ key }) => key === payload.key);
  if (!entry?.identity.personId) return yield* createWhatIsReady();

  const { personId, personType } = entry.identity;
  const tenant = toSave(entry);
  if (entry.isRemoved) {
    const shouldResetRelation = !isGuarantor(entry) && (yield* select(Draft.tenantsList)).length === 1;
    yield* put(file.removeTenant({ personId, personType, shouldResetRelation, ...(yield* ownFile()) }));
  } else if (tenant) {
    yield* put(file.updateTenant({ tenant, ...(yield* ownFile()) }));
  }
}

/** Takes in the own file, then sends what waited for the ids that it brings: the steps may be closed by now. */
export function* followFile({ payload }: ReturnType<typeof file.requestTenantProfileSuccess>) {
  const { memberToId, tenantProfile } = payload;
  if (!(yield* select(Draft.visit)) || memberToId !== (yield* ownFile()).profileMemberId) return;

  const awaited = (yield* select(Draft.persons)).filter(isBeingCreated).map(({ key }) => key);
  yield* put(refilled(tenantProfile));
  const owed = (yield* select(Draft.persons)).filter(
    ({ key, identity, isEdited, isRemoved }) => awaited.includes(key) && identity.personId && (isEdited || isRemoved),
  );
  for (const { key } of owed) yield* sendEntry({ payload: { key } });
  // An update is followed by no read, and the file's screen would keep the name that was half typed.
  if (owed.some(({ isRemoved }) => !isRemoved)) yield* put(file.requestTenantProfile({ memberToId, noToast: true }));
}
