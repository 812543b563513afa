import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogs } from '@/platform/dialogs/dialogs';
import { isOpenDialog, layers } from './engine/layers';
import { LayerView } from './engine/LayerView';

/** Lies around the screens, once, and draws every open sheet and popover above them. */
export function SheetHost({ children }: { children: ReactNode }) {
  const stack = useSyncExternalStore(layers.subscribe, layers.get);
  const top = stack.findLastIndex(isOpenDialog);

  return (
    <>
      <View collapsable={false} style={styles.screens} {...(top >= 0 && dialogs.outOfReach)}>
        {children}
      </View>
      {stack.map((layer, index) => (
        <LayerView key={layer.id} {...layer} isOnTop={index === top} isCovered={index < top} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
