import type * as phone from './clearMemberFiles';
import { fileCache } from './fileCache';

/** A browser makes no copy of what is picked. */
export const clearUsedCopies: typeof phone.clearUsedCopies = async () => {};

export const clearMemberFiles: typeof phone.clearMemberFiles = async () => fileCache.clear();
