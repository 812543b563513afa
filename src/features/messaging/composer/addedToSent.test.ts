import { addedToSent } from './addedToSent';

test.each([
  ['Mecri', 'Merci', ''],
  ['ca', 'Ça', ''],
  ['Nonjour', 'Bonjour', ''],
  ['sa va', 'Ça va', ''],
  ['Oui, mecri', 'Oui, merci', ''],
  ['Oui, mecri', 'merci ', ''],
  ['Viens qvec', 'Viens avec', ''],
  ['Viens qvec', 'avec', ''],
  ['Mecri', 'Mecriou', 'ou'],
  ['👍', '👍👍', '👍'],
  // The next message, whole.
  ['Merci', 'M', undefined],
  ['Oui', 'Merci', undefined],
  ['k', 'k', undefined],
  ['1', '12', undefined],
  ['👍', '👍', undefined],
  ['👍', '🎉', undefined],
  ['Merci 👍', 'Parfait', undefined],
  ['', 'Merci', undefined],
])('%j was sent, and the field then holds %j: that adds %j', (sent, typed, added) => {
  expect(addedToSent(sent, typed)).toBe(added);
});
