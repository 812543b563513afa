import { navigateToConversation } from '@/navigation/destinations/messaging';
import { memberUuid } from '@sandbox/members/members';
import { conversationIdOf } from '@sandbox/messaging/conversations';
import { rentalOf } from '@sandbox/tenancy/rentals.seed';
import { adScreen } from '../classified-detail/adScreen';
import { withApp } from '../harness/withApp';
import { tenantFilePage } from './tenantFilePage';

const { sandbox, open } = withApp();

async function inConversation(account: 'english' | 'priorityTenant', text: string) {
  const app = await open();
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const id = conversationIdOf([memberUuid(account), memberUuid('host')], rentalOf('paidByLandlord').uuid);
  await app.dispatch(navigateToConversation(id));
  await app.page.getByTestId('message').filter({ hasText: text }).waitFor();
  return { ...app, ...tenantFilePage(app), turnOn: () => adScreen(app, sandbox).flag('RECO_REZO_TENANT_PACK', true) };
}

test('with its flag a conversation’s banner leads to the file, whose list of relatives recovers from an outage', async () => {
  const app = await inConversation('english', 'Nous rentrons de Londres');
  expect(await app.shown('Manage').count()).toBe(0);
  await app.turnOn();
  await app.sees('+3');
  await app.press('Manage');
  await app.standsOn('TENANT_FILE_SCREEN');

  for (const path of ['/referrers', '/referees']) await sandbox.fault({ path, abort: true, times: 1 });
  await app.press('Request recommendation');
  await app.press(/^(Retry|Try again)$/);
  await app.sees('Request sent');
});

test('a tenant whom nobody recommends yet is invited to ask, and can put it off', async () => {
  const app = await inConversation('priorityTenant', 'Je suis mutée à Nantes');
  const title = app.shown('Valorisez votre dossier avec des recommandations QVL');
  await app.turnOn();
  await app
    .button(/^Demander une recommandation à/)
    .first()
    .waitFor();
  await app.page.keyboard.press('Escape');
  await title.waitFor({ state: 'detached' });
  await app.press('Sélectionner parmi vos proches');
  await title.waitFor();
});
