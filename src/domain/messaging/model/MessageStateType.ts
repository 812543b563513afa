import type { StatusType } from '@/core/StatusType';
import type { LocalMessage, Message } from './Message';

const TransferStatusType = {
  IDLE: 'IDLE',
  WAITING_FOR_TRANSFER: 'WAITING_FOR_TRANSFER',
  TRANSFERRING: 'TRANSFERRING',
  CANCELED: 'CANCELED',
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
} as const;
type TransferStatusType = keyof typeof TransferStatusType;

export interface AttachmentStatus {
  transferStatus: TransferStatusType;
  /** From 0 to 100. */
  progress?: number;
  error?: string;
}

/** A message in the state. Only those that were sent from this phone get a status other than "IDLE". */
export interface MessageStateType {
  item: Message | LocalMessage;
  statusType?: StatusType;
  attachmentStatus?: AttachmentStatus;
  error?: string;
}

/** Its item is a `LocalMessage`, whose id means nothing to the service. */
export const isUnsent = (entry: MessageStateType): entry is MessageStateType & { item: LocalMessage } =>
  entry.statusType === 'PENDING' || entry.statusType === 'REJECTED';
