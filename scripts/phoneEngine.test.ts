import { lackedByThePhone } from './phoneEngine';

test.each([
  ['ads?.toSorted(byDate)', 'toSorted'],
  ['Object.groupBy(ads, kindOf)', 'groupBy'],
  ['Array.fromAsync(pages)', 'fromAsync'],
  ['RegExp.escape(query)', 'escape'],
  ['byId\n  .values()\n  .filter(isOpen)', 'filter'],
  ['text.matchAll(/(\\d+)/g).map(first)', 'map'],
  ['Iterator.from(ads)', 'Iterator'],
  ['/\\p{L}/gv.test(name)', 'v flag'],
  ["new RegExp(pattern, 'v')", 'v flag'],
  ['globalThis.crypto.randomUUID()', 'randomUUID'],
  ['throw controller.signal.reason', 'reason'],
  ['stop.throwIfAborted()', 'throwIfAborted'],
  ['(await response.blob()).arrayBuffer()', 'arrayBuffer'],
  ['Buffer.from(text)', 'Buffer'],
  ['const open = (document) => document.url; const page = document as Page', 'document'],
  ['window.localStorage.clear()', 'localStorage'],
  ["new Intl.ListFormat('fr')", 'ListFormat'],
  ['formatter.formatToParts(12)', 'formatToParts'],
])('%j is refused', (text, what) => {
  expect(lackedByThePhone('ui/x.ts', text)).toEqual([expect.stringContaining(`has no ${what}:`)]);
});

test.each([
  ['ui/x.tsx', 'documents.map((document) => <Row document={document} title={file.document} />)'],
  ['ui/x.ts', 'interface Props { document: Paper; onOpen: (document: Paper) => void; rows: Iterator<Paper> }'],
  ['ui/x.ts', '// no toSorted here\nconst script = `document.title = localStorage.title`'],
  ['ui/x.ts', 'Object.values(byId).map(idOf); [...byId.values()].map(idOf)'],
  ['ui/x.ts', 'const { signal } = stop; refusal.reason ?? response.text()'],
  ['ui/x.ts', "const files = require.context('.'); files.keys().map(files)"],
  ['platform/x.web.ts', 'document.title = localStorage.title'],
])('%s may hold %j', (file, text) => {
  expect(lackedByThePhone(file, text)).toEqual([]);
});
