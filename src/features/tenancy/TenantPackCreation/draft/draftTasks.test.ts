import { TenantProfileSelectors, TenantProfileSlice } from '@/domain/tenancy/store/TenantProfileSlice';
import { memberUuid } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import type { Identity } from './PersonDraft';
import { TenantFileDraftSelectors as Draft, TenantFileDraftSlice } from './TenantFileDraftSlice';

const sandbox = withSandbox();
const file = TenantProfileSlice.actions;
const draft = TenantFileDraftSlice.actions;
const own = { memberToId: memberUuid('professional') };

async function openSteps() {
  const { store, run, until, toasts } = await signedInStore(sandbox, 'professional');
  const read = () => run(file.requestTenantProfile(own), file.requestTenantProfileSuccess);
  store.dispatch(draft.opened({ visit: 'first', isFresh: false }));
  await read();

  const guarantors = () => Draft.guarantors(store.getState());
  const held = () => TenantProfileSelectors.tenantProfileById(store.getState(), own)!;
  const type = (key: string, changes: Partial<Identity>) => store.dispatch(draft.identityChanged({ key, changes }));
  function addGuarantor(changes: Partial<Identity>) {
    store.dispatch(draft.guarantorAdded());
    const { key } = guarantors().at(-1)!;
    type(key, { lastName: 'Roy', relationship: 'parent', ...changes });
    return key;
  }
  const names = () => held().guarantors?.map(({ firstName }) => firstName);
  return { store, run, read, until, toasts, guarantors, held, type, addGuarantor, names };
}

test('the ids come without dropping the letters typed since, or the other new entries', async () => {
  const { until, guarantors, type, addGuarantor, names } = await openSteps();
  const unfinished = addGuarantor({ firstName: '' });
  const [marc, marie] = [addGuarantor({ firstName: 'M' }), addGuarantor({ firstName: 'M' })];
  type(marc, { firstName: 'Marc' });
  type(marie, { firstName: 'Marie' });

  await until(() => names()?.sort().join() === 'Marc,Marie');
  expect(guarantors().map(({ key }) => key)).toEqual([unfinished, marc, marie]);

  type(unfinished, { firstName: 'Zoé' });
  await until(() => names()?.length === 3);
});

test('a guarantor who is deleted while being created is deleted once their id has come', async () => {
  const { store, until, toasts, guarantors, addGuarantor, names } = await openSteps();
  store.dispatch(draft.removed({ key: addGuarantor({ firstName: 'M' }) }));
  expect(guarantors()).toEqual([]);

  await until(() => toasts().includes('Le garant a bien été supprimé') && names()?.length === 0);
  expect(guarantors()).toEqual([]);
});

test('a refused guarantor stays as typed, and is tried again only with the next one', async () => {
  const { store, until, toasts, read, type, addGuarantor, names } = await openSteps();
  await sandbox.fault({ path: '/person', abort: true, times: 1 });
  const key = addGuarantor({ firstName: 'M' });
  await until(() => toasts().length);
  type(key, { firstName: 'Marc' });
  await read();
  expect(names()).toEqual([]);

  store.dispatch(draft.guarantorAdded());
  await until(() => names()?.join() === 'Marc');
});

test('a refused change outlives a read but not the next opening; a refused relationship is undone', async () => {
  const { store, run, read, held } = await openSteps();
  const tenant = () => Draft.tenantsList(store.getState())[0];
  const { key, revenues } = tenant();
  await sandbox.fault({ path: '/tenant_profile', method: 'PUT', abort: true });
  store.dispatch(draft.revenueChanged({ key, row: revenues[0].key, changes: { type: 'intern', amount: '700' } }));
  await read();
  store.dispatch(draft.opened({ visit: 'before the file is read again', storedFile: held(), isFresh: false }));
  expect(tenant().revenues).toMatchObject([{ amount: '700' }]);
  store.dispatch(draft.opened({ visit: 'after', storedFile: held(), isFresh: true }));
  expect(tenant().revenues[0].amount).toBeUndefined();

  const married = { profileMemberId: own.memberToId, tenantRelationship: 'married' } as const;
  store.dispatch(file.updateTenantProfileRelationship(married));
  store.dispatch(draft.refilled(held()));
  expect(Draft.tenantsRelation(store.getState())).toBe('married');
  const after = await run(file.requestTenantProfile(own), file.updateTenantProfileRelationshipFailure);
  expect(Draft.tenantsRelation(after)).toBeUndefined();
});
