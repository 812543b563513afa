import { use, useId, useLayoutEffect, useRef, useState } from 'react';
import { useIsInFront } from '../../focus/useIsInFront';
import { getCarriedContexts } from '../carryIntoSheets';
import { layers, type Layer } from './layers';

/** Has `SheetHost` draw its children for as long as it is mounted. */
export function LayerPortal(layer: Omit<Layer, 'id' | 'isScreenCovered'>) {
  const id = useId();
  const isScreenCovered = !useIsInFront();
  // Contexts register as their modules load: one more provider would mount the content anew.
  const [hasFailed, setHasFailed] = useState(false);
  const [contexts] = useState(getCarriedContexts);
  let children = layer.children;
  for (const Context of contexts) children = <Context value={use(Context)}>{children}</Context>;

  // A layout effect: any later, a field in the sheet would get its own value back late and lose its caret.
  const lastOpenChildren = useRef(children);
  useLayoutEffect(() => {
    // A broken sheet must not go on covering the screen.
    if (hasFailed) return layers.remove(id);
    // Callers drop what a sheet shows as they close it; it slides away as it was.
    if (!layer.isClosing) lastOpenChildren.current = children;
    function onFailure() {
      setHasFailed(true);
      layer.onFailure?.();
    }
    layers.put({ ...layer, id, isScreenCovered, children: lastOpenChildren.current, onFailure });
  });
  useLayoutEffect(() => () => layers.remove(id), [id]);

  return null;
}
