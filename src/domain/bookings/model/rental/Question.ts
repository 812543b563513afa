import type { QuestionResponse } from '@/services/vacation/vacationAnswers';
import type { Period } from '@/ui/calendar/Period';

export const questionTopics = ['calendar', 'other'] as const;
export type QuestionTopic = (typeof questionTopics)[number];

/** What a guest has asked a host about a rental. One about the calendar is answered from its conversation. */
export interface Question {
  id: string;
  classifiedId: string;
  /** Who asked. */
  memberId: string;
  conversationId: string;
  topic: QuestionTopic;
  /** Arrival and departure, as the service sends them. */
  period: { start?: string | null; end?: string | null };
}

/** The service tells neither the ad nor who asked: the caller knows both. */
export const normalizeQuestion = ({ start, end, topic, ...question }: QuestionResponse) => ({
  ...question,
  topic: topic as QuestionTopic,
  period: { start, end },
});

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    QuestionTopic: QuestionTopic;
    QuestionPeriod: Period;
  }
}
