import { highlight } from './highlight';
import { xmlParser } from './xmlParser';

test.each([
  ['Saint-Étienne', 'saint et', '<b>Saint</b>-<b>Ét</b>ienne'],
  ['Marseille Sud', 's', 'Marseille <b>S</b>ud'],
  ['Électricien', 'TRIC', 'Élec<b>tric</b>ien'],
  ['🏠 Maître d’œuvre BTP', 'oeuvre b', '🏠 Maître d’<b>œuvre</b> <b>B</b>TP'],
  ['Paris (75)', '(7 .*', 'Paris <b>(7</b>5)'],
  ['Paris', ' ', 'Paris'],
  ['', 'a', ''],
])('%j for %j', (text, typed, markup) => {
  expect(highlight(text, typed)).toBe(markup);
});

test('the text is never markup', () => {
  const { children } = xmlParser(highlight('<u>Lyon</i>', 'lyon', 'regular'));
  expect(children.map(({ nodeData }) => nodeData.content ?? nodeData.tagId)).toEqual(['<u>', 'regular', '</i>']);
});
