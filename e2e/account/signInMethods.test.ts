/*
 * Covers sign-ins that take more than an address and a password: a code as second factor, an
 * account at Google, Facebook or Apple, and a fingerprint. What the provider or the sensor will
 * answer is set with app.plays before the button is pressed. Between attempts the tests look at
 * the Login and Toast states, to see that a failed try leaves nothing that hinders the next.
 */
import { accounts } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const WRONG_CODE = 'Le code saisi n’est pas valide.';

describe('the second factor', () => {
  // Stops where the password has been accepted and the code is awaited, so each test begins at the
  // second step.
  async function askedForCode() {
    const app = await open();
    const form = signInScreen(app);
    await form.open();
    await form.submit('secondFactor');
    await form.code.waitFor();
    return { app, form };
  }

  test('two wrong codes, then the right one', async () => {
    const { app, form } = await askedForCode();
    for (const wrong of ['000000', '111111']) {
      // The keys go to whatever has the focus, so this also shows that the code field has it
      // without a click.
      await app.page.keyboard.type(wrong);
      const error = await app.sees(WRONG_CODE);
      // Touching the field takes away the error and the refused digits; otherwise the next code
      // would be added to them.
      await form.code.click();
      await error.waitFor({ state: 'detached' });
      expect(await form.code.inputValue()).toBe('');
    }
    await app.page.keyboard.type(accounts.secondFactor.code);
    await app.standsOn(HOME);

    // A login request without a code yields an empty list, which flatMap drops. What remains are
    // the codes in the order sent, each of them once.
    const sent = (await sandbox.requests('self-service/login')).flatMap(({ body }: any) => body?.totp_code ?? []);
    expect(sent).toEqual(['000000', '111111', '123456']);
    expect(await app.state('currentUser')).toMatchObject({ item: { firstName: 'Inès' } });
  });

  test('leaving it keeps no token anywhere, and a failure there leads back too', async () => {
    const { app, form } = await askedForCode();
    await form.button('Retour').click();
    await eventually(async () => expect(await app.state('Login')).toEqual({ statusType: 'IDLE' }));
    // Storage, cookies and the whole store are searched together for the shape of a session token:
    // « session- », eight word characters and a dash.
    const held = [
      await app.stored(),
      await app.page.context().cookies(),
      await app.page.evaluate('qvl.store.getState()'),
    ];
    expect(JSON.stringify(held)).not.toMatch(/session-\w{8}-/);
    expect(await app.state('Toast')).toEqual({ messages: [] });

    await form.button('Se connecter').click();
    await form.code.waitFor();
    // Set only once the code is asked for, so that the password step passes and the failure falls
    // on the code.
    await sandbox.fault({ path: 'self-service/login', status: 503 });
    await form.code.fill(accounts.secondFactor.code);
    await app.sees('Erreur serveur\u00a0: code 503');
    await app.standsOn('LOGIN');
  });
});

test.each([
  ['Google', 'android', 'Une erreur est survenue lors de la connexion à Google'],
  ['Facebook', 'android', 'Une erreur est survenue lors de la connexion à Facebook'],
  ['Apple', 'ios', 'Une erreur est survenue lors de la connexion avec Apple'],
] as const)('%s: given up, a stranger’s account, a failure, then a member’s', async (provider, system, failed) => {
  const app = await open({ system });
  const form = signInScreen(app);
  await form.open();

  // The first three answers leave the member on the same screen, where the button can be pressed
  // again. Only the last leads to « Explorer », the name of a tab.
  const attempts = [
    ['cancel', failed],
    [{ email: 'stranger@example.com' }, `Aucun compte Quorvel n’est associé à ce compte ${provider}`],
    ['failure', failed],
    [{ email: accounts.host.email }, 'Explorer'],
  ] as const;
  for (const [providerAnswer, text] of attempts) {
    await app.plays({ providerAnswer });
    await form.button(`Se connecter avec ${provider}`).click();
    // An earlier toast with the same text may still be sliding away.
    await eventually(async () => expect((await app.state('Login')).statusType).not.toBe('PENDING'));
    await app.sees(text);
  }
  const authenticationMethod = provider.toLowerCase();
  expect(await app.state('currentUser')).toMatchObject({ authenticationMethod, item: { firstName: 'Antoine' } });
  // The message of the last failure must not follow the member into the application.
  expect(await app.state('Toast')).toEqual({ messages: [] });
});

test('a finger signs in with what the device keeps, once it keeps something and the finger is known', async () => {
  await sandbox.setFlags({ security__biometric__login: true });
  const app = await open();
  const form = signInScreen(app);
  const sensor = form.button('Se connecter par biométrie');
  await app.plays({ biometricSensor: { type: 'fingerprint', recognises: false } });
  await form.open();
  // count doesn't wait, so another button of the form is awaited first; a zero would otherwise
  // prove nothing.
  await form.button('Se connecter avec Google').waitFor();
  expect(await sensor.count()).toBe(0);

  const { email: username, password } = accounts.member;
  // The form is opened again after this, as the button is offered only when there are credentials
  // to use.
  await app.store({ 'secure/biometric.credentials': JSON.stringify({ username, password }) });
  await form.open();
  await sensor.click();
  // A finger that isn't recognised starts no sign-in at all.
  expect(await app.state('Login')).toEqual({ statusType: 'IDLE' });

  await app.plays({ biometricSensor: { type: 'fingerprint', recognises: true } });
  await sensor.click();
  await app.standsOn(HOME);
});
