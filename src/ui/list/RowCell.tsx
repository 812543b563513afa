import type { FlashListRef } from '@shopify/flash-list';
import { createContext, use, type ComponentProps, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { PausedPartContext } from './PauseAfterRemoval';

export const RowsContext = createContext<RefObject<FlashListRef<any> | null> | undefined>(undefined);

type Props = ComponentProps<typeof View> & { index: number };

/** Around each row. One may be measured after its list has shrunk, and the library throws at a place that it lacks. */
export function RowCell({ index, onLayout, style, ...rest }: Props) {
  const rows = use(RowsContext);
  const isPaused = !!use(PausedPartContext);
  return (
    <View
      {...rest}
      onLayout={(event) => rows?.current?.getLayout(index) && onLayout?.(event)}
      style={[style, isPaused && styles.untouchable]}
    />
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
