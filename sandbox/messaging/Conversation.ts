/** Two members' uuids. */
export type Pair = [string, string];

export type Flag = 'pro-real-estate-scouting' | 'booking_request' | 'vacation_question';

export interface Attachment {
  /** The MIME type. */
  type: string;
  /** Absent until the file has been uploaded. */
  url?: string;
  imageData?: { width: number; height: number; blurHash: string };
  pdfData?: { name: string };
}

export interface Message {
  id: string;
  conversationId: string;
  /** Of a message of the service: the member whose act it tells. */
  authorUuid: string;
  createdAt: string;
  text?: string;
  attachment?: Attachment;
  isSystemMessage?: boolean;
  isDeleted?: boolean;
  /** The id that the sending device gave it. */
  localId?: string;
}

/** A conversation as the sandbox holds it. Times are ISO in UTC, so they compare as texts. */
export interface Conversation {
  id: string;
  between: Pair;
  adUuid?: string;
  title: string;
  status: 'active' | 'disabled';
  createdAt: string;
  flags: Flag[];
  /** Oldest first. */
  messages: Message[];
  expectedReplier?: string;
  /** By member, the last message that they have read. */
  cursors: Record<string, string | undefined>;
  /** Until the next message. */
  hiddenBy: string[];
}
