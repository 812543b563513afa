export const AttachmentType = { IMAGE: 'image', PDF: 'pdf' } as const;
export type AttachmentType = (typeof AttachmentType)[keyof typeof AttachmentType];

export interface ImageMetadata {
  width: number;
  height: number;
  blurHash: string;
}

interface PdfMetadata {
  name: string;
}

export type MessageAttachment = {
  /** A file of the phone until the message is stored; then the service's address, once the file has arrived there. */
  url?: string;
  mime: string;
} & (
  | { type: 'image'; imageMetadata: ImageMetadata; pdfMetadata?: undefined }
  | { type: 'pdf'; pdfMetadata: PdfMetadata; imageMetadata?: undefined }
);

/** What another client has sent: this one can only say that it is there. */
interface OtherAttachment {
  type: 'other';
  url?: string;
}

interface MessageFields {
  id: string;
  conversationId: string;
  /** The author's uuid. */
  from: string;
  text: string;
  createdAt: string;
}

export interface Message extends MessageFields {
  updatedAt: string;
  attachment?: MessageAttachment | OtherAttachment;
  isSystemMessage?: boolean;
  isDeleted?: boolean;
}

/** Stands in the conversation until the service has stored it. Its id is drawn on the phone. */
export interface LocalMessage extends MessageFields {
  attachment?: MessageAttachment;
  isReplyExpected: boolean;
  /** The conversation's. */
  title: string;
  isSystemMessage?: undefined;
  isDeleted?: undefined;
}

export interface MessagingApiAttachment {
  /** The MIME type. */
  type: string;
  url?: string | null;
  imageData?: ImageMetadata | null;
  pdfData?: PdfMetadata | null;
  /** Only in the answer to a new message: where its file must be put. */
  uploadUrl?: string;
}

export interface MessagingApiMessage {
  id: string;
  text?: string | null;
  authorUserId: string;
  conversationId: string;
  createdAt: string;
  isSystemMessage?: boolean;
  isDeleted?: boolean;
  attachment?: MessagingApiAttachment | null;
  localId?: string;
}

function normalizeAttachment(attachment: MessagingApiAttachment): Message['attachment'] {
  const { type: mime, url, imageData, pdfData } = attachment;
  const file = { url: url ?? undefined, mime };
  if (imageData && mime?.startsWith('image')) return { type: AttachmentType.IMAGE, ...file, imageMetadata: imageData };
  if (typeof pdfData?.name === 'string' && mime === 'application/pdf') {
    return { type: AttachmentType.PDF, ...file, pdfMetadata: pdfData };
  }
  return { type: 'other', url: file.url };
}

export const normalizeMessage = (message: MessagingApiMessage): Message => ({
  id: message.id,
  text: message.text ?? '',
  from: message.authorUserId,
  conversationId: message.conversationId,
  createdAt: message.createdAt,
  updatedAt: message.createdAt,
  isSystemMessage: message.isSystemMessage,
  isDeleted: message.isDeleted,
  attachment: message.attachment ? normalizeAttachment(message.attachment) : undefined,
});

/** The service sends the newest first; the application holds the oldest first. */
export const normalizeMessageList = (messages: MessagingApiMessage[]) => messages.map(normalizeMessage).reverse();

export const toMessageRequest = ({ id, text, isReplyExpected, attachment }: LocalMessage) => ({
  text,
  replyExpected: isReplyExpected,
  localId: id,
  attachment: attachment && {
    type: attachment.mime,
    imageData: attachment.imageMetadata,
    pdfData: attachment.pdfMetadata,
  },
});
