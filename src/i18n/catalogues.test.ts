import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Catalogue } from './Catalogue';
import { compileMessage } from './compileMessage';
import { i18n } from './i18n';

/** Texts that differ between the languages on purpose, as "catalogue:key". */
const KNOWN_DIFFERENCES: string[] = [
  'classifiedDetailScreen:reviewsSection.emptyState.cannotAddReview.notVacations.title',
  // The French text has the name written out.
  'bottomSheetFees:description',
  // Only French agrees with the reviewer's gender.
  'listReviewsScreen:placeholder',
  // Only French agrees with the reader's gender.
  'sponsorshipToConfirmListItem:relationship',
];

const source = join(__dirname, '..');
for (const file of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
  if (/(^|[\\/])texts\.ts$/.test(file)) require(join(source, file));
}

const messagesOf = (node: Catalogue | string, path: string[] = []): [string, string][] =>
  typeof node === 'string'
    ? [[path.join('.'), node]]
    : Object.entries(node).flatMap(([key, child]) => messagesOf(child, [...path, key]));

type Elements = ReturnType<ReturnType<typeof compileMessage>['getAst']>;
const LITERAL = 0;

const placeholdersIn = (elements: Elements): string[] =>
  elements.flatMap((element) => [
    ...(element.type !== LITERAL && 'value' in element ? [element.value] : []),
    ...('options' in element ? Object.values(element.options).flatMap(({ value }) => placeholdersIn(value)) : []),
  ]);

/** Of each key its placeholders, or why its message can't be read. */
function read(language: string, namespace: string) {
  const faults: string[] = [];
  const placeholders = new Map<string, string>();
  for (const [key, message] of messagesOf(i18n.store.data[language][namespace] as Catalogue)) {
    try {
      placeholders.set(key, [...new Set(placeholdersIn(compileMessage(message, language).getAst()))].sort().join());
    } catch (error) {
      faults.push(`${namespace}:${key} (${language}): ${error}`);
    }
  }
  return { placeholders, faults };
}

const catalogues = Object.keys(i18n.store.data.fr).map((namespace) => ({
  name: namespace.replace(/#\d+$/, ''),
  fr: read('fr', namespace),
  en: read('en', namespace),
}));

test('every message of the application can be read', () => {
  expect(catalogues.map(({ name }) => name)).toEqual(expect.arrayContaining(['categories', 'birthdate']));
  expect(catalogues.flatMap(({ fr, en }) => [...fr.faults, ...en.faults])).toEqual([]);
});

test('French and English have the same keys, with the same placeholders', () => {
  const differences = catalogues.flatMap(({ name, fr, en }) =>
    [...fr.placeholders.keys(), ...en.placeholders.keys()]
      .filter((key) => fr.placeholders.get(key) !== en.placeholders.get(key))
      .map((key) => `${name}:${key}`),
  );
  expect(new Set(differences)).toEqual(new Set(KNOWN_DIFFERENCES));
});
