import { CREDENTIALS_LEAKED } from './CREDENTIALS_LEAKED';
import { extractErrorMessage } from './extractErrorMessage';

const message = (id: number, text = 'As written', type = 'error') => ({ id, text, type });
const form = (...messages: object[]) => ({ ui: { messages, nodes: [] } });
const fields = (...messages: object[]) => ({ ui: { messages: [], nodes: [{}, { messages }] } });

const CHECK = 'Veuillez vérifier les infos saisies et réessayer.';
const SAVED = 'Les modifications ont été enregistrées.';
const BAD_REQUEST = 'Erreur serveur\u00a0: code 400';

test.each([
  ['a known id', form(message(4000006)), CHECK],
  ['an unknown id', form(message(4999999)), 'As written'],
  ['messages of any type', form(message(1050001, '', 'info'), message(4000006)), `${SAVED}\n${CHECK}`],
  ['a leak', form(message(4019901)), CREDENTIALS_LEAKED],
  ['a leak among others', form(message(4019901), message(4000006)), `4019901\n${CHECK}`],
  [
    'a text that quotes the server',
    form(message(4000001, 'No {x}')),
    expect.stringMatching(/réessayer\.\n\nNo \{x\}$/),
  ],
  ['a general error', { error: { id: 'session_refresh_required', message: 'Again', reason: 'Old' } }, 'Again\nOld'],
  ['a plain message', { id: 4000006, message: 'Invalid' }, CHECK],
  [
    'the errors of fields',
    { ...fields(message(4000006), message(1050001, '', 'info')), reason: 'Why' },
    `${CHECK}\nWhy`,
  ],
  ['fields without an error', fields(message(1050001, '', 'info')), BAD_REQUEST],
  ['a page', '<html>', BAD_REQUEST],
  ['another shape', { ui: { messages: 'none', nodes: [null] }, error: null }, BAD_REQUEST],
])('%s', (_, body, text) => {
  expect(extractErrorMessage(body, 400)).toEqual(text);
});

test.each([
  ['It is TOO SIMILAR and was found in data breaches', 'failles de données'],
  ['It is too similar to the identifier', 'trop similaire'],
  ['The length must be at least 8', 'au moins 8 caractères'],
  [undefined, 'veuillez recommencer'],
])('a password refused as "%s"', (text, words) => {
  expect(extractErrorMessage(form({ id: 4000005, text }))).toContain(words);
});

test('neither a body nor a status', () => {
  expect(extractErrorMessage(undefined)).toBe('Une erreur est survenue…');
});
