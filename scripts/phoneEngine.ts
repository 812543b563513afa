// The types allow, and Chromium and Node run, what Hermes and React Native lack: only a phone would show it.
import { type NodePath, parseSync, traverse, types } from '@babel/core';

type Member = types.MemberExpression | types.OptionalMemberExpression;

const GLOBALS = ['Buffer', 'document', 'localStorage', 'Iterator'];

const ITERATOR = /\.(?:(?:keys|values|entries)\(\)|matchAll\((?:[^()]|\([^()]*\))*\))$/;
const ITERATOR_HELPERS = 'map filter flatMap reduce forEach some every find take drop toArray';

/** What stands before the dot, and the members that it lacks. Without types, a name has to tell what a value is. */
const MEMBERS: [owner: RegExp, members: string, advice: string][] = [
  [/./, 'toSorted', 'sort a copy'],
  [/^(Object|Map)$/, 'groupBy', 'fill a Map in a loop'],
  [/^Array$/, 'fromAsync', 'use Promise.all'],
  [/^RegExp$/, 'escape', 'escape with replace'],
  [ITERATOR, ITERATOR_HELPERS, 'spread the iterator into an array first'],
  [/\bcrypto$/, 'randomUUID subtle', 'use uuid or @noble/hashes'],
  [/signal$/i, 'reason', 'read `aborted`'],
  [/./, 'throwIfAborted', 'read `aborted`'],
  [/blob$|\.blob\(\)$|^new Blob\(/i, 'text arrayBuffer', 'use a FileReader'],
  [/\bIntl$/, 'RelativeTimeFormat ListFormat DisplayNames Segmenter', 'see i18n/'],
  [/./, 'formatRange formatRangeToParts formatToParts', 'use `format`'],
];

/** Parsing is what takes time, and most files hold none of these words. */
const SUSPECT = new RegExp(
  [
    `\\b(${GLOBALS.join('|')}|toSorted|groupBy|fromAsync|RegExp|crypto|throwIfAborted|Intl|formatRange|formatToParts)`,
    '\\.(keys|values|entries)\\(\\)|matchAll|[sS]ignal|[bB]lob|/[dgimsy]*v[dgimsy]*\\b',
  ].join('|'),
);

function parse(file: string, text: string) {
  try {
    return parseSync(text, {
      configFile: false,
      babelrc: false,
      parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    });
  } catch {
    return null; // The compiler tells of it, and better.
  }
}

/** What a file of `src` uses that the phone lacks, each with its line. */
export function lackedByThePhone(file: string, text: string) {
  const tree = !/\.(web|test|d)\.tsx?$/.test(file) && SUSPECT.test(text) && parse(file, text);
  if (!tree) return [];

  const faults: string[] = [];
  const source = (node: types.Node) => text.slice(node.start!, node.end!);
  const refuse = (node: types.Node, what: string, advice: string) =>
    faults.push(`line ${node.loc!.end.line}: the phone has no ${what}: ${advice}`);

  function checkMember({ node: { object, property, computed } }: NodePath<Member>) {
    if (computed || !types.isIdentifier(property)) return;
    const { name } = property;
    const owner = source(object);
    if (/^(globalThis|global|window)$/.test(owner) && GLOBALS.includes(name)) {
      refuse(property, name, 'keep it in a .web file');
    }
    // The keys of Metro's `require.context` are an array.
    if (owner.endsWith('.keys()') && text.includes('require.context(')) return;
    const row = MEMBERS.find(([owners, members]) => members.split(' ').includes(name) && owners.test(owner));
    if (row) refuse(property, name, row[2]);
  }

  function checkFlags(node: types.Node, flags: string) {
    if (flags.includes('v')) refuse(node, 'v flag', 'use u');
  }

  traverse(tree, {
    MemberExpression: checkMember,
    OptionalMemberExpression: checkMember,
    RegExpLiteral: ({ node }) => checkFlags(node, node.flags),
    NewExpression({ node }) {
      const [, flags] = node.arguments;
      if (source(node.callee) === 'RegExp' && types.isStringLiteral(flags)) checkFlags(node, flags.value);
    },
    Identifier(path) {
      const { name } = path.node;
      if (!GLOBALS.includes(name) || path.scope.getBinding(name) || !path.isReferenced()) return;
      const isType = path.parent.type.startsWith('TS') && !path.parentPath.isExpression();
      if (!isType) refuse(path.node, name, 'keep it in a .web file');
    },
  });
  return faults;
}
