import { cloneElement, useRef, useState, type ReactElement } from 'react';
import type { View } from 'react-native';
import { useTimeout } from '../hooks/useTimeout';
import { LayerPortal } from '../sheet/engine/LayerPortal';
import { FADE_MS, PopoverBubble, type BubbleProps } from './PopoverBubble';

interface Props extends BubbleProps {
  /** The anchor: a touchable or a view, which is given a `ref`. */
  from: ReactElement<any>;
  /** Without it, a press on the anchor opens the popover and a press outside closes it. */
  isVisible?: boolean;
  /** That of the anchor unless said. */
  'aria-label'?: string;
  onRequestClose?(): void;
}

/** A tooltip above its anchor, or below where there is no room. It is drawn as sheets are: see `carryIntoSheets`. */
export function StyledPopover({ from, isVisible, onRequestClose, 'aria-label': label, ...bubbleProps }: Props) {
  const anchor = useRef<View>(null);
  const [isPressedOpen, setIsPressedOpen] = useState(false);
  const isOpen = isVisible ?? isPressedOpen;

  const [isDrawn, setIsDrawn] = useState(false);
  if (isOpen && !isDrawn) setIsDrawn(true);
  useTimeout(() => setIsDrawn(false), !isOpen && isDrawn && FADE_MS);

  function open(...press: unknown[]) {
    from.props.onPress?.(...press);
    setIsPressedOpen(true);
  }

  function close() {
    setIsPressedOpen(false);
    onRequestClose?.();
  }

  return (
    <>
      {cloneElement(from, { ref: anchor, ...(isVisible === undefined && { onPress: open }) })}
      {isDrawn && (
        <LayerPortal isModal label={label ?? from.props['aria-label']} isClosing={!isOpen} onBack={close}>
          <PopoverBubble {...bubbleProps} anchor={anchor} onPressOutside={close} />
        </LayerPortal>
      )}
    </>
  );
}
