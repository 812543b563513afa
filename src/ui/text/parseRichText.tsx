import type { ComponentType, ReactNode } from 'react';
import { findEntry } from '@/core/entryIn';
import { logger } from '@/core/logger';
import { Text } from '@/theme/Text';
import { tags, type TagProps } from './tags';
import { xmlParser, type MarkupNode } from './xmlParser';

export interface RichTextOptions {
  /** Replaces `tags` whole. Its entry `default` draws what lies outside any tag. */
  parser?: Record<string, ComponentType<TagProps>>;
  actionsById?: Record<string, () => void>;
  /** For an id without an action. */
  defaultAction?(id: string): void;
  isDisabled?: boolean;
}

const logMissingAction = (id: string) => logger.error('No action found for id: ', id);

/** One string of markup, drawn. Throws when its tags don't pair up. */
export function parseRichText(text: string, options: RichTextOptions = {}) {
  const { parser = tags, actionsById = {}, defaultAction = logMissingAction, isDisabled } = options;
  const componentOf = (tag: string) => findEntry<ComponentType<TagProps>>(parser, tag);

  function press(id: string) {
    const action = findEntry(actionsById, id);
    if (action) action();
    else defaultAction(id);
  }

  // Most strings hold no markup at all.
  const PlainText = componentOf('default');
  if (!PlainText && !/[<&]/.test(text)) return text;

  // Runs of text stay bare strings, which take every look of the elements around them.
  function renderNode({ children, nodeData: { content, tagId, id } }: MarkupNode, key: number): ReactNode {
    if (!tagId) return content;
    const Tag = componentOf(tagId) ?? Text;
    const link = id && !isDisabled && { role: 'link' as const, onPress: () => press(id) };
    return (
      <Tag key={key} {...link}>
        {children.map(renderNode)}
      </Tag>
    );
  }

  const pieces = xmlParser(text).children.map((node, key) =>
    PlainText && !node.nodeData.tagId ? (
      <PlainText key={key}>{node.nodeData.content}</PlainText>
    ) : (
      renderNode(node, key)
    ),
  );
  return <Text>{pieces}</Text>;
}
