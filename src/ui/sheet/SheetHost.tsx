import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dialogs } from '@/platform/dialogs/dialogs';
import { isOpenDialog, layers } from './engine/layers';
import { LayerView } from './engine/LayerView';

/** Lies around the screens, once, and draws every open sheet and popover above them. */
export function SheetHost({ children }: { children: ReactNode }) {
  const layerStack = useSyncExternalStore(layers.subscribe, layers.get);
  const topDialogIndex = layerStack.findLastIndex(isOpenDialog);

  return (
    <>
      <View collapsable={false} style={styles.screens} {...(topDialogIndex >= 0 && dialogs.unreachableProps)}>
        {children}
      </View>
      {layerStack.map((layer, index) => (
        <LayerView key={layer.id} {...layer} isOnTop={index === topDialogIndex} isCovered={index < topDialogIndex} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
