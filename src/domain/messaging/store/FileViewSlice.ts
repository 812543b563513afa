/*
 * Tracks the viewing of attached files by url: a request marks the entry of its url as pending,
 * and the answer for the same url resolves or rejects it, so several files can be under way
 * without touching each other.
 */
import { createSlice } from '@reduxjs/toolkit';
import { entryIn, findEntry } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { StatusType } from '@/core/StatusType';

interface FileViews {
  statusByUrl: Record<string, { statusType: StatusType; error?: string }>;
}

const initialState: FileViews = { statusByUrl: {} };

const { pending, resolved, rejected } = requestAt(({ statusByUrl }: FileViews, { url }: { url: string }) => [
  entryIn(statusByUrl, url),
]);

/** The download and opening of attachments, each under its own address. */
export const FileViewSlice = createSlice({
  name: 'FileViewSlice',
  initialState,
  reducers: {
    viewFile: pending<{ url: string; filename?: string }>(),
    viewFileSuccess: resolved(),
    viewFileFailure: rejected(),
  },
  selectors: {
    // Gives undefined for a file that was never asked for, as well as for a missing url.
    viewFileStatus: ({ statusByUrl }, url: string | undefined) => findEntry(statusByUrl, url)?.statusType,
    viewFileError: ({ statusByUrl }, url: string | undefined) => findEntry(statusByUrl, url)?.error,
  },
});

export const FileViewSelectors = FileViewSlice.selectors;
