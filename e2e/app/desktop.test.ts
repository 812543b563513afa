import { withApp } from '../harness/withApp';

const { open } = withApp();
const size = { width: 1440, height: 900 };

test('a desktop window shows the application once, at a phone’s size, unless it is asked to fill it', async () => {
  const app = await open({ size, isDesktop: true, pixelRatio: 1 });
  await app.start();
  const phone = app.page.frameLocator('#phone');
  await phone.getByRole('button', { name: 'Se connecter', exact: true }).click();
  await phone.getByPlaceholder('Mot de passe').waitFor();
  expect(await phone.locator('#root').boundingBox()).toMatchObject({ width: 390, height: 844 });
  expect(await app.page.locator('#root').count()).toBe(0);
  await app.screenshot('desktop');

  await app.page.keyboard.press('Escape');
  await phone.getByPlaceholder('Mot de passe').waitFor({ state: 'hidden' });
  expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: false });

  await app.start({ fill: '' });
  await app.sees('Se connecter');
  expect(await app.page.locator('#root').boundingBox()).toMatchObject(size);
});
