import { seeded } from '@sandbox/kit/seeded';

export interface SupportMessage {
  authorUuid: string;
  topic: string;
  message: string;
  /** The ids of what is reported. */
  classified?: string;
  conversation?: string;
  review?: string;
}

/** All that the moderators have received, oldest first. */
export const supportMessages = seeded<SupportMessage[]>(() => []);
