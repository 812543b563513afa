import type { FlashListRef } from '@shopify/flash-list';
import { createContext, use, type ComponentProps, type RefObject } from 'react';
import { View } from 'react-native';

export const RowsContext = createContext<RefObject<FlashListRef<any> | null> | undefined>(undefined);

type Props = ComponentProps<typeof View> & { index: number };

/** Around each row. One may be measured after its list has shrunk, and the library throws at a place that it lacks. */
export function RowCell({ index, onLayout, ...rest }: Props) {
  const rows = use(RowsContext);
  return <View {...rest} onLayout={(event) => rows?.current?.getLayout(index) && onLayout?.(event)} />;
}
