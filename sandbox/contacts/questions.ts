import { seeded } from '@sandbox/kit/seeded';

/** What a guest has asked a host. Only one about the calendar is ever answered here. */
export interface Question {
  id: string;
  adUuid: string;
  askerUuid: string;
  conversationId: string;
  topic: 'calendar' | 'other';
  /** The days of arrival and of departure. */
  start: string | null;
  end: string | null;
  isAnswered?: boolean;
}

export const questions = seeded<Question[]>(() => []);
