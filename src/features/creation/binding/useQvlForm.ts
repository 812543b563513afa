import { useMemo, useState } from 'react';

export type FormNotifications = ReturnType<typeof useQvlForm>;

/** Tells a screen whether any of its bound fields has received a value, or is required. Neither ever turns back. */
export function useQvlForm() {
  const [hasValue, setHasValue] = useState(false);
  const [hasRequiredValue, setHasRequiredValue] = useState(false);

  return useMemo(
    () => ({
      state: { hasValue, hasRequiredValue },
      // Fields speak up as they mount: the screen is drawn again after them, not in their midst.
      notifyValueChanged: () => void (hasValue || setTimeout(() => setHasValue(true))),
      notifyValueRequired: () => void (hasRequiredValue || setTimeout(() => setHasRequiredValue(true))),
    }),
    [hasValue, hasRequiredValue],
  );
}
