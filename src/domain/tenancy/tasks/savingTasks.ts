import type { PayloadAction } from '@reduxjs/toolkit';
import { cancelled, delay, put, race, select, take } from 'typed-redux-saga';
import { type Next, putAll } from '@/core/putAll';
import { QUIET_MS } from '@/core/root';
import { askAndTell, BRIEF_MS } from '@/services/answers/askAndTell';
import type { ServiceClient } from '@/services/microservices/createServiceClient';
import { TENANT_TYPE } from '../model/TenantPerson';
import { type PersonChange, type RelationshipChange, TenantProfileSlice } from '../store/TenantProfileSlice';
import { type FileChange, UnsavedTenantFileSelectors, UnsavedTenantFileSlice } from '../store/UnsavedTenantFileSlice';
import { successToast } from './successToast';
import { t } from './texts';

const { actions } = TenantProfileSlice;
const { hurry, send, answered } = UnsavedTenantFileSlice.actions;
const { hasUnsavedChanges, isSending } = UnsavedTenantFileSelectors;
const PERSON_PATH = '/public/tenant_profile/person/{personId}';

const kindOf = ({ personType }: { personType: TENANT_TYPE }) =>
  personType === TENANT_TYPE.GUARANTOR ? 'guarantor' : 'tenant';

type Change = `${'add' | 'update' | 'remove'}_${'tenant' | 'guarantor'}` | 'update_tenant_profile_relationship';
/** They lie over the steps' button. */
const failureToast = (change: Change) => ({ toast: change, text: t(`${change}.error`), duration: BRIEF_MS });

const reloadFile = ({ profileMemberId }: { profileMemberId: string }) =>
  actions.requestTenantProfile({ memberToId: profileMemberId });

/** The closing steps also follow an exception, but not a logout: nobody's file is left to read. */
function* runThenClose(closing: Next, work: Generator<any, void>) {
  try {
    yield* work;
  } finally {
    if (!(yield* cancelled())) yield* putAll(closing);
  }
}

/** Sends at once the changes that wait for a pause in the typing, and returns when all have their answer. */
export function* saveWaitingChanges() {
  if (yield* select(hasUnsavedChanges)) yield* put(hurry());
  while (yield* select(hasUnsavedChanges)) yield* take(answered);
}

/** A newer change to the same subject cancels this wait, and never a sending: `sendChange` is another worker. */
export function* waitForTurn({ payload: change }: PayloadAction<FileChange>) {
  yield* race([delay(QUIET_MS), take(hurry)]);
  // One at a time, or on a slow network the older text could be the last to arrive.
  while (yield* select(isSending, change)) yield* take(answered);
  yield* put(send(change));
}

export function* sendChange(rentals: ServiceClient, { payload: change }: ReturnType<typeof send>) {
  if ('tenant' in change) {
    yield* runThenClose([actions.updateTenantResetStatus(), answered(change)], updateTenant(rentals, change));
  } else {
    const closing = [actions.updateTenantProfileRelationshipResetStatus(), reloadFile(change), answered(change)];
    yield* runThenClose(closing, updateTenantProfileRelationship(rentals, change));
  }
}

function* updateTenant(rentals: ServiceClient, { tenant }: PersonChange) {
  const send = () => rentals.put(PERSON_PATH, { path: { personId: tenant.personId ?? '' }, data: tenant });
  // Offline, each pause in the typing fails: one toast for all tenants, and one for the guarantors.
  yield* askAndTell(failureToast(`update_${kindOf(tenant)}`), send, {
    success: () => actions.updateTenantSuccess(),
    failure: (_, __, error) => actions.updateTenantFailure({ error }),
  });
}

function* updateTenantProfileRelationship(rentals: ServiceClient, { tenantRelationship }: RelationshipChange) {
  const send = () => rentals.put('/public/tenant_profile', { data: { tenantRelationship } });
  yield* askAndTell(failureToast('update_tenant_profile_relationship'), send, {
    success: () => actions.updateTenantProfileRelationshipSuccess(),
    failure: (_, __, error) => actions.updateTenantProfileRelationshipFailure({ error }),
  });
}

export function* addTenant(rentals: ServiceClient, { payload }: ReturnType<typeof actions.addTenant>) {
  const { tenant } = payload;
  yield* runThenClose(
    [actions.addTenantResetStatus(), reloadFile(payload)],
    askAndTell(
      failureToast(`add_${kindOf(tenant)}`),
      () => rentals.post('/public/tenant_profile/person', { data: tenant }),
      {
        success: () => [actions.addTenantSuccess(), successToast(t(`add_${kindOf(tenant)}.success`))],
        failure: (_, __, error) => actions.addTenantFailure({ error, tenant }),
      },
    ),
  );
}

export function* removeTenant(rentals: ServiceClient, { payload }: ReturnType<typeof actions.removeTenant>) {
  const { personId, profileMemberId, shouldResetRelation } = payload;
  // A change that came after the person's removal would be refused, and told as an error.
  yield* saveWaitingChanges();
  yield* runThenClose(
    [actions.removeTenantResetStatus(), reloadFile(payload)],
    askAndTell(failureToast(`remove_${kindOf(payload)}`), () => rentals.delete(PERSON_PATH, { path: { personId } }), {
      success: () => [
        actions.removeTenantSuccess(),
        shouldResetRelation && actions.updateTenantProfileRelationship({ profileMemberId }),
        successToast(t(`remove_${kindOf(payload)}.success`)),
      ],
      failure: (_, __, error) => actions.removeTenantFailure({ error, personId }),
    }),
  );
}
