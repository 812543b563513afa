import { isRecord } from '@/core/isRecord';

/** A message as the messaging service sends it, as far as the socket reads it. The messaging feature adds the rest. */
export interface RealtimeMessage {
  id: string;
  conversationId: string;
  authorUserId: string;
  /** The id that the sending device gave it. */
  localId?: string;
}

interface DownPayloads {
  CONVERSATION_CHANGED: {
    changeType: 'conversation_deleted' | 'expected_replier_updated' | 'flags_updated';
    conversation: { id: string; flags?: string[]; expectedReplier?: string | null };
  };
  MESSAGE_CHANGED: { changeType: 'added' | 'updated' | 'deleted'; message: RealtimeMessage };
  OUT_USER_TYPING: { conversationId: string; userId: string };
  CURSOR_READ: { conversationId: string; userId: string; messageId: string };
}

export type DownEvent<Type extends keyof DownPayloads = keyof DownPayloads> = { type: Type; data: DownPayloads[Type] };

const payloadFieldByType = new Map<unknown, string>([
  ['CONVERSATION_CHANGED', 'conversationChange'],
  ['MESSAGE_CHANGED', 'messageChange'],
  ['OUT_USER_TYPING', 'typing'],
  ['CURSOR_READ', 'cursorRead'],
]);

/** The event that a parsed frame holds: nothing when its type is unknown or its payload is missing. */
export function normalizeDownEvent(frame: unknown): DownEvent | { type: 'PONG' } | undefined {
  if (!isRecord(frame)) return undefined;
  if (frame.type === 'PONG') return { type: 'PONG' };
  const field = payloadFieldByType.get(frame.type);
  const data: unknown = field && frame[field];
  return isRecord(data) ? ({ type: frame.type, data } as DownEvent) : undefined;
}
