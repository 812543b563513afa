import { buildSync } from 'esbuild';
import { withApp } from '../harness/withApp';

const { open } = withApp();

/** An empty page with one stand-in of `platform` under its own name. */
async function pageWith(folder: string, name: string) {
  const { page } = await open();
  const contents = `export * from './src/platform/${folder}/${name}.web'`;
  const { outputFiles } = buildSync({
    stdin: { contents, resolveDir: '.' },
    bundle: true,
    write: false,
    globalName: 'standIn',
  });
  await page.addScriptTag({ content: `${outputFiles[0].text}; var ${name} = standIn.${name}, heard = [];` });
  return { page, heard: () => page.evaluate('heard') };
}

test('an alert stays until a button is pressed, and runs that one', async () => {
  const { page, heard } = await pageWith('dialogs', 'Alert');
  await page.evaluate(`Alert.alert('Supprimer ?', '<b>Vélo</b>', [
    { text: 'Non', onPress: () => heard.push('no') },
    { text: 'Oui', onPress: () => heard.push('yes') },
  ])`);
  await page.keyboard.press('Escape');
  await page.getByRole('alertdialog', { name: 'Supprimer ?' }).getByText('<b>Vélo</b>').waitFor();
  await page.getByRole('button', { name: 'Oui' }).click();
  expect([await heard(), await page.getByRole('alertdialog').count()]).toEqual([['yes'], 0]);
});

test('the keyboard shows with the first field, stays for the next, and goes when dismissed', async () => {
  const { page, heard } = await pageWith('input', 'Keyboard');
  await page.evaluate(`
    document.body.innerHTML = '<input type="checkbox"><input><textarea></textarea>';
    for (const event of ['keyboardDidShow', 'keyboardDidHide']) Keyboard.addListener(event, () => heard.push(event));
    for (const field of document.body.children) field.focus();
    Keyboard.dismiss();
  `);
  expect(await heard()).toEqual(['keyboardDidShow', 'keyboardDidHide']);
});
