import type { Message } from './Message';
import { isUnsent, type MessageStateType } from './MessageStateType';

const PAGE_SIZE = 20;

/**
 * The messages of a conversation, oldest first. All that happens in a conversation happens at its end, so the end is
 * a short list of its own: a message that arrives, leaves or uploads neither reads nor copies the pages before it.
 * A thread is never changed in place, and a page stays the same object until one of its own messages changes.
 */
export interface Thread {
  earlier: MessageStateType[][];
  /** No message of `earlier` was written after this time. */
  earlierUntil: number;
  /** Fewer than two pages of stored messages, and all that are unsent. */
  latest: MessageStateType[];
}

type Ids = (string | undefined)[];

export const EMPTY_THREAD: Thread = { earlier: [], earlierUntil: 0, latest: [] };

const hasIdAmong =
  (ids: Ids) =>
  ({ item }: MessageStateType) =>
    ids.includes(item.id);

export function appendEntries(thread: Thread, entries: MessageStateType[]): Thread {
  const latest = [...thread.latest, ...entries];
  const stored = latest.filter((entry) => !isUnsent(entry));
  const nbPages = Math.floor(stored.length / PAGE_SIZE) - 1;
  if (nbPages < 1) return { ...thread, latest };

  const pages = Array.from({ length: nbPages }, (_, page) => stored.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE));
  const movedEntries = pages.flat();
  const isMoved = new Set(movedEntries);
  return {
    earlier: [...thread.earlier, ...pages],
    earlierUntil: movedEntries.reduce(
      (time, { item }) => Math.max(time, Date.parse(item.createdAt)),
      thread.earlierUntil,
    ),
    latest: latest.filter((entry) => !isMoved.has(entry)),
  };
}

/** Searches from the newest, and no further than it must. */
export function findNewest({ earlier, latest }: Thread, matches: (entry: MessageStateType) => boolean) {
  let found = latest.findLast(matches);
  for (let page = earlier.length - 1; !found && page >= 0; page--) found = earlier[page].findLast(matches);
  return found;
}

/** Whether this stored message is there already, under its own id or under the one that its sender gave it. */
export function hasMessage(thread: Thread, { id, createdAt }: Pick<Message, 'id' | 'createdAt'>, localId?: string) {
  const isSameMessage = hasIdAmong([id, localId]);
  return Date.parse(createdAt) > thread.earlierUntil
    ? thread.latest.some(isSameMessage)
    : !!findNewest(thread, isSameMessage);
}

/** Replaces the newest entry that has one of these ids by what `change` makes of it; without a result it is removed. */
export function replaceEntry(
  thread: Thread,
  ids: Ids,
  change: (entry: MessageStateType) => MessageStateType | undefined,
): Thread {
  const foundEntry = findNewest(thread, hasIdAmong(ids));
  if (!foundEntry) return thread;
  const changePage = (page: MessageStateType[]) =>
    page.flatMap((entry) => (entry === foundEntry ? (change(foundEntry) ?? []) : entry));
  if (thread.latest.includes(foundEntry)) return { ...thread, latest: changePage(thread.latest) };
  return { ...thread, earlier: thread.earlier.map((page) => (page.includes(foundEntry) ? changePage(page) : page)) };
}

export const unsentOf = ({ latest }: Thread) => latest.filter(isUnsent);

/** The last `count` entries, oldest first. It costs what it gives: draw a window of the thread rather than all of it. */
export function entriesOf({ earlier, latest }: Thread, count = Infinity) {
  const pages = [latest];
  for (let page = earlier.length - 1, length = latest.length; page >= 0 && length < count; page--) {
    pages.unshift(earlier[page]);
    length += earlier[page].length;
  }
  const entries = pages.flat();
  return entries.slice(Math.max(0, entries.length - count));
}

export const oldestOf = ({ earlier, latest }: Thread): MessageStateType | undefined => earlier[0]?.[0] ?? latest[0];
