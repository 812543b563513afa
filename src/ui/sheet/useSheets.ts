import { useMemo, useState } from 'react';

/** The flags of a screen's sheets, each on its own. `open` and `close` never change, so they may go into a context. */
export function useSheets<Name extends string>(...atStart: Name[]) {
  const [openSheets, setOpenSheets] = useState<readonly Name[]>(atStart);
  const { open, close } = useMemo(
    () => ({
      open: (name: Name) => setOpenSheets((now) => (now.includes(name) ? now : [...now, name])),
      close: (name: Name) => setOpenSheets((now) => (now.includes(name) ? now.filter((one) => one !== name) : now)),
    }),
    [],
  );
  return { open, close, bind: (name: Name) => ({ isVisible: openSheets.includes(name), onClose: () => close(name) }) };
}
