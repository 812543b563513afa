import { setTimeout as sleep } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { QUIET_MS } from '@/core/root';
import { memberUuid } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import type { TenantPerson } from '../model/TenantPerson';
import { TenantProfileSelectors, TenantProfileSlice } from '../store/TenantProfileSlice';

const sandbox = withSandbox();
const { actions: file } = TenantProfileSlice;

const profileMemberId = memberUuid('english');
const own = { memberToId: profileMemberId };

async function openFile() {
  const signedIn = await signedInStore(sandbox, 'english');
  const { store, until } = signedIn;
  const held = () => TenantProfileSelectors.tenantProfileById(store.getState(), own)!;
  async function read() {
    store.dispatch(file.requestTenantProfile(own));
    await until((state) => !TenantProfileSelectors.isTenantProfileLoading(state, own));
    return held();
  }
  const earns = (person: TenantPerson, amount: number) =>
    store.dispatch(
      file.updateTenant({ profileMemberId, tenant: { ...person, revenues: [{ type: 'intern', amount }] } }),
    );

  const { mainTenant, otherTenants, guarantors } = await read();
  return { ...signedIn, held, read, earns, main: mainTenant!, other: otherTenants![0], guarantor: guarantors![0] };
}

const puts = async () => (await sandbox.requests('tenant_profile')).filter(({ method }) => method === 'PUT');
const amountsSent = async () => (await puts()).map(({ body }) => (body as TenantPerson).revenues[0].amount);

test('a burst of changes is sent once for each person, after the pause and without a toast', async () => {
  const { store, earns, main, other, toasts, until } = await openFile();
  for (const amount of [1, 18, 180]) earns(main, amount);
  earns(other, 900);
  earns(main, 1800);
  expect(TenantProfileSelectors.updateTenantStatus(store.getState())).toBe('PENDING');
  expect(store.getState().UnsavedTenantFile.sending).toEqual([]);

  await until(({ UnsavedTenantFile: { waiting, sending } }) => waiting.length + sending.length === 0);
  expect((await amountsSent()).sort((a, b) => a - b)).toEqual([900, 1800]);
  expect(TenantProfileSelectors.updateTenantStatus(store.getState())).toBe('IDLE');
  expect(toasts()).toEqual([]);
});

test('on a slow server the last text wins, and a read waits for it', async () => {
  const { store, earns, main, read, until } = await openFile();
  await sandbox.fault({ path: '/person/', delay: 400, times: 1 });
  earns(main, 18);
  await until((state) => state.UnsavedTenantFile.sending.length);
  earns(main, 1800);
  store.dispatch(file.updateTenantProfileRelationship({ profileMemberId, tenantRelationship: 'partners' }));

  const reading = read();
  expect(store.getState().UnsavedTenantFile.sending).toContain('relationship');
  expect(await reading).toMatchObject({ mainTenant: { revenues: [{ amount: 1800 }] }, tenantRelationship: 'partners' });
});

test('refused changes are told once, and hold up no read', async () => {
  const { earns, guarantor, read, toasts } = await openFile();
  await sandbox.fault({ path: '/person/', abort: true });
  for (const amount of [1, 2]) {
    earns(guarantor, amount);
    await read();
  }
  expect(await amountsSent()).toEqual([1, 2]);
  expect(toasts()).toEqual(['Une erreur est survenue lors de la mise à jour des informations du garant']);
});

test('a second addition leaves the first to its end, whose failure is told', async () => {
  const { store, actions, held, toasts, until } = await openFile();
  const tenant: TenantPerson = { personType: 'tenant', firstName: 'Zoé', lastName: 'Bennett', revenues: [] };
  const nameless: TenantPerson = { ...tenant, personType: 'guarantor', lastName: '' };
  store.dispatch(file.addTenant({ profileMemberId, tenant: nameless }));
  store.dispatch(file.addTenant({ profileMemberId, tenant }));

  await until(() => toasts().length === 2 && held().otherTenants?.length === 2);
  expect(toasts().sort()).toEqual([
    'Le locataire a bien été ajouté',
    'Une erreur est survenue lors de l’ajout du garant',
  ]);
  expect(actions.find(file.addTenantFailure.match)?.payload.tenant).toBe(nameless);
  expect(held()).toMatchObject({ status: 'draft', otherTenants: [{}, { ...tenant, personId: expect.any(String) }] });
});

test('removing one of two tenants, even in the middle of a change, takes the relationship away', async () => {
  const { store, earns, other, held, toasts, until } = await openFile();
  earns(other, 12);
  const { personId = '', personType } = other;
  store.dispatch(file.removeTenant({ profileMemberId, personId, personType, shouldResetRelation: true }));

  await until(() => held().otherTenants?.length === 0);
  expect(held()).not.toHaveProperty('tenantRelationship');
  expect((await puts()).at(-1)?.body).toEqual({});
  expect(toasts()).toEqual(['Le locataire a bien été supprimé']);
  // Its timer would outlive the file.
  await until(() => toasts().length === 0);
});

test('a logout drops what waits, and nothing is read after it', async () => {
  const { store, actions, earns, main, guarantor } = await openFile();
  await sandbox.fault({ path: '/person', method: 'POST', delay: 5000 });
  store.dispatch(file.addTenant({ profileMemberId, tenant: guarantor }));
  await waitFor(async () => expect(await sandbox.requests('/person')).toHaveLength(1));
  earns(main, 1);

  actions.length = 0;
  store.dispatch(CurrentUserSlice.actions.logoutSuccess());
  await sleep(QUIET_MS + 100);
  expect(actions.filter(({ type }) => type.includes('Tenant'))).toEqual([]);
});
