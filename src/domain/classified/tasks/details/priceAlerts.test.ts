import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { keysOfAd } from '@test/keysOfAd';
import { signedInStore } from '@test/signedInStore';
import {
  ClassifiedPriceAlertSelectors,
  ClassifiedPriceAlertSlice,
} from '../../store/details/ClassifiedPriceAlertSlice';

const sandbox = withSandbox();
const { actions } = ClassifiedPriceAlertSlice;
const table = keysOfAd('table-de-ferme-en-chene-massif');

async function signIn(account: AccountName) {
  const { store, run, toasts } = await signedInStore(sandbox, account);
  const held = () => ClassifiedPriceAlertSelectors.priceAlerts(store.getState(), table.slug);
  return {
    held,
    toasts,
    list: () =>
      run(
        actions.classifiedPriceAlertRequestList(table),
        actions.classifiedPriceAlertRequestListSuccess,
        actions.classifiedPriceAlertRequestListFailure,
      ),
    offer: (price: number) =>
      run(
        actions.classifiedPriceAlertRequestCreate({ ...table, price, priceAlertUuid: held()?.[0]?.uuid }),
        actions.classifiedPriceAlertRequestCreateSuccess,
        actions.classifiedPriceAlertRequestCreateFailure,
      ),
  };
}

test('a member sets an alert and changes it; the owner has it with the others, by name', async () => {
  const buyer = await signIn('host');
  await buyer.list();
  expect(buyer.held()).toEqual([]);

  await buyer.offer(300);
  await buyer.offer(350);
  expect((await sandbox.requests('/price_alerts/')).map(({ method, body }) => [method, body])).toEqual([
    ['PUT', { price: 350 }],
  ]);
  expect(buyer.toasts()).toContain('Votre alerte de prix a été communiquée à l’auteur de l’annonce\u00a0!');

  const alert = { price: 350, classified: table.uuid, member: memberOf('host').uuid, user: undefined };
  await buyer.offer(450);
  expect(buyer.toasts()).toContain('Votre prix doit être inférieur à celui de l’annonce.');
  expect(buyer.held()).toMatchObject([alert]);
  await buyer.list();
  expect(buyer.held()).toMatchObject([alert]);
  expect(await sandbox.requests('/v2/members')).toEqual([]);

  const owner = await signIn('member');
  await owner.list();
  expect(owner.held()?.map(({ user, price }) => `${user?.firstName} ${price}`)).toEqual([
    'Marc 380',
    'Margaux 400',
    'Antoine 350',
  ]);
});

test('the list fails when the names don’t come', async () => {
  const owner = await signIn('member');
  await sandbox.fault({ path: '/v2/members', status: 200 });
  const state = await owner.list();
  expect(ClassifiedPriceAlertSelectors.error(state, table.slug)?.title).toBe('Une erreur inconnue est survenue…');
  expect(owner.held()).toBeUndefined();
});
