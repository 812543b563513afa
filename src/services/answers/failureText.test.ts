import type { Problem } from '@/core/ApiResponse';
import { xmlParser } from '@/ui/text/xmlParser';
import { failureMessage, failureText } from './failureText';
import { emptyDataErrorMessageByApiErrorFormat as noData } from './problemFormats';

const GENERAL = 'Une erreur inconnue est survenue…';

test.each<[string, unknown, string, object]>([
  [
    'a refusal',
    { title: 'Refusé', detail: 'Trop tard', message: 'x' },
    'Trop tard',
    { title: 'Refusé', text: 'Trop tard' },
  ],
  ['a title alone', { title: 'Refusé', detail: ' ' }, GENERAL, { text: 'Refusé' }],
  ['a lost connection', { message: 'Pas de réseau' }, 'Pas de réseau', { text: 'Pas de réseau' }],
  ['no body', undefined, GENERAL, { text: GENERAL }],
  ['what stands in for no body', { ...noData.AdvancedApiError, ...noData.ApiError }, GENERAL, { text: GENERAL }],
  ["a gateway's page", '<html>502</html>', GENERAL, { text: GENERAL }],
  ['fields that are no texts', { detail: { code: 1 }, message: 3 }, GENERAL, { text: GENERAL }],
  ['an exception', new TypeError('undefined is not a function'), GENERAL, { text: GENERAL }],
])('%s', (_name, problem, detail, toast) => {
  expect(failureText(problem as Problem, 'detail')).toBe(detail);
  expect(failureMessage(problem as Problem)).toEqual(toast);
});

test("a server's text that quotes a tag still reads whole in a toast", () => {
  const { children } = xmlParser(failureText({ detail: '« <b> » est interdit' }, 'detail'));
  expect(children.map(({ nodeData }) => nodeData.content)).toEqual(['« <b> » est interdit']);
});
