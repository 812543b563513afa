import { source as axeSource } from 'axe-core';
import { brokenWords } from '@test/tour/brokenWords';
import { launchBrowser } from '../harness/launchBrowser';
import { inspectScreen } from './inspectScreen';

// A tour whose eyes had gone blind would pass for ever.
const FAULTY_PAGE = `<body style="margin: 0; overflow: hidden">
  <p>errors.notFound</p><p>NaN €</p><p>Bonjour {name}</p><p>camille@example.com, sur iPhone à 10:30</p>
  <div role="button" tabindex="0"><svg width="9" height="9"></svg></div>
  <div role="button" tabindex="0" aria-label="Retour"><svg width="9" height="9"></svg></div>
  <p style="margin-left: 300px">Débordement</p>
  <div style="overflow-x: auto"><p style="margin-left: 300px">Carrousel</p></div>
  <div aria-hidden="true"><button></button>undefined</div>
</body>`;

test('the tour sees broken words, a nameless control and what sticks out, in front alone', async () => {
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 320, height: 640 } });
    await page.setContent(FAULTY_PAGE);
    await page.evaluate(axeSource);
    const { texts, controls, tooWide } = await page.evaluate(inspectScreen);

    expect(brokenWords(texts, {}).map((fault) => fault.split('"')[1])).toEqual(['errors.notFound', 'NaN', '{name}']);
    expect(controls.map(({ name }) => name)).toEqual(['', 'Retour']);
    expect(tooWide).toContain('Débordement');
    expect(tooWide).not.toContain('Carrousel');
  } finally {
    await browser.close();
  }
});
