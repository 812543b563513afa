import { DEFAULT_INSETS, insetsOf, layoutOf, NO_INSETS, type Insets, type TargetLayout } from './TargetLayout';

// Long enough for one screen's blur and the next one's focus to count as a single change.
const DEBOUNCE = 200;

export type PushOptions = { useAsDefault?: boolean };
export type Placement = { appliedInsets: Insets; defaultInsets: Insets };

/** The registered rectangles. The newest wins, and `apply` hears of it once things have gone quiet. */
export function createLayoutStack(apply: (placement: Placement) => void) {
  let entries: { id: string; insets: Insets }[] = [];
  let defaultInsets = DEFAULT_INSETS;
  let appliedInsets = DEFAULT_INSETS;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const cancel = () => clearTimeout(timer);

  function applySoon() {
    cancel();
    timer = setTimeout(() => {
      appliedInsets = entries.at(-1)?.insets ?? defaultInsets;
      apply({ appliedInsets, defaultInsets });
    }, DEBOUNCE);
  }

  function pushLayoutFromEdges(id: string, edges: Partial<Insets>, options?: PushOptions) {
    const insets = { ...NO_INSETS, ...edges };
    entries = [...entries.filter((entry) => entry.id !== id), { id, insets }];
    if (options?.useAsDefault) defaultInsets = insets;
    applySoon();
  }

  return {
    get value() {
      return layoutOf(appliedInsets);
    },
    pushLayoutFromEdges,
    pushLayout: (id: string, layout: TargetLayout, options?: PushOptions) =>
      pushLayoutFromEdges(id, insetsOf(layout), options),
    removeLayout(id: string) {
      entries = entries.filter((entry) => entry.id !== id);
      applySoon();
    },
    cancel,
  };
}
