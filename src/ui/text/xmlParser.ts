import { unescapeMarkup } from '@/i18n/escapeMarkup';

/** An element, a run of text (it has `content`), or the root (it has neither that nor a tag). */
export interface MarkupNode {
  children: MarkupNode[];
  nodeData: { content?: string; tagId?: string; id?: string };
}

const TAG = /<(\/?)([a-z][a-z0-9]*)((?:\s+[\w-]+=(?:'[^'<>]*'|"[^"<>]*"))*)\s*>/g;
const ID = /\sid=(['"])(.*?)\1/;

/** The words alone, as a screen reader says them. */
export const withoutMarkup = (markup: string) => unescapeMarkup(markup.replace(TAG, ''));

/** A "<" that starts no whole tag is text. Throws when the tags don't pair up. */
export function xmlParser(markup: string): MarkupNode {
  const root: MarkupNode = { children: [], nodeData: {} };
  const openElements = [root];
  let position = 0;

  function addTextUpTo(end: number) {
    const content = unescapeMarkup(markup.slice(position, end));
    if (content) openElements.at(-1)!.children.push({ children: [], nodeData: { content } });
  }

  for (const { 0: tag, 1: slash, 2: tagId, 3: attributes, index } of markup.matchAll(TAG)) {
    addTextUpTo(index);
    position = index + tag.length;
    if (slash) {
      if (openElements.pop()!.nodeData.tagId !== tagId) throw new Error(`Unexpected ${tag}`);
    } else {
      const element = { children: [], nodeData: { tagId, id: ID.exec(attributes)?.[2] } };
      openElements.at(-1)!.children.push(element);
      openElements.push(element);
    }
  }
  addTextUpTo(markup.length);

  if (openElements.length > 1) throw new Error(`Unclosed <${openElements.at(-1)!.nodeData.tagId}>`);
  return root;
}
