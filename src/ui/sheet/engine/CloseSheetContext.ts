import { createContext } from 'react';

/** How the backdrop closes its sheet; nothing where it may not. */
export const CloseSheetContext = createContext<(() => void) | undefined>(undefined);
