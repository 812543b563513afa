interface ScreenBottom {
  /** As the system tells it, or 0. */
  keyboardHeight: number;
  /** The home indicator, or the system's buttons. */
  inset: number;
  /** What lies between the screen and the bottom of the window: a tab bar. */
  gapBelow: number;
  isAndroid: boolean;
}

/** How much of a screen's bottom the keyboard covers, and what else must stay clear of the system's bar. */
export function bottomInsets({ keyboardHeight, inset, gapBelow, isAndroid }: ScreenBottom) {
  // Edge to edge, Android's window doesn't shrink, and its keyboard counts from the top of the system's bar.
  const coveredHeight = keyboardHeight > 0 ? keyboardHeight + (isAndroid ? inset : 0) : 0;
  return {
    keyboard: Math.max(coveredHeight - gapBelow, 0),
    inset: Math.max(inset - Math.max(coveredHeight, gapBelow), 0),
  };
}
