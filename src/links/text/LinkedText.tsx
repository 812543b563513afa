import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { A } from '@/ui/text/tags';
import { openOrTell } from '../outside/openOrTell';
import { splitAtLinks } from './splitAtLinks';

/** What a member wrote, never markup, with its web addresses as links to the browser. `ShowMoreText` can fold it. */
export function LinkedText({ children, ...text }: Omit<TextProps, 'children'> & { children?: string }) {
  const runs = useMemo(() => splitAtLinks(children ?? ''), [children]);
  // Only a size given as a prop reaches the links.
  const size = StyleSheet.flatten(text.style)?.fontSize ?? text.size;

  return (
    <Text {...text} size={size}>
      {runs.map(({ text: words, url }, index) =>
        url ? (
          <A key={index} onPress={() => openOrTell(url)}>
            {words}
          </A>
        ) : (
          words
        ),
      )}
    </Text>
  );
}
