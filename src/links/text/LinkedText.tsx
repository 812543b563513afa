import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { storeAccess } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { Text, type TextProps } from '@/theme/Text';
import { A } from '@/ui/text/tags';
import { checkAndOpenURL } from '../outside/checkAndOpenURL';
import { t } from '../outside/texts';
import { splitAtLinks } from './splitAtLinks';

const open = (url: string) =>
  checkAndOpenURL(url).catch(() =>
    storeAccess.dispatch(ToastSlice.actions.pushError({ message: { text: t('failedToOpenLink') } })),
  );

/** What a member wrote, never markup, with its web addresses as links to the browser. `ShowMoreText` can fold it. */
export function LinkedText({ children, ...text }: Omit<TextProps, 'children'> & { children?: string }) {
  const runs = useMemo(() => splitAtLinks(children ?? ''), [children]);
  // Only a size given as a prop reaches the links.
  const size = StyleSheet.flatten(text.style)?.fontSize ?? text.size;

  return (
    <Text {...text} size={size}>
      {runs.map(({ text: words, url }, index) =>
        url ? (
          <A key={index} onPress={() => open(url)}>
            {words}
          </A>
        ) : (
          words
        ),
      )}
    </Text>
  );
}
