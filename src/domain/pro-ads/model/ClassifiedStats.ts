interface NamedContact {
  memberUuid?: string;
  pictureUrl?: string;
  memberFullName?: string;
  date: string;
}

/** How one of a professional's ads is doing. Dates are as the service sends them. */
export interface ClassifiedStats {
  /** Unique visitors. */
  visitCount: number;
  /** Requests that went to the professional's mailbox. */
  leadReceivedFrom: NamedContact[];
  phoneNumberSeenAt: { date: string }[];
  /** The last segment of `conversationUrl` is the conversation's id. */
  messageReceivedFrom: (NamedContact & { conversationUrl?: string })[];
  visitHistoryInLast90Days: { count: number; date: string }[];
}

interface ProClassifiedsStatsResponse {
  items: (ClassifiedStats & { classifiedUuid: string })[];
  nbItems: number;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProClassifiedsStats: ProClassifiedsStatsResponse;
    getProViewsStats: { visitCount: number };
  }
}

function normalizeClassifiedStats(stats: ClassifiedStats): ClassifiedStats {
  const { visitCount, leadReceivedFrom, phoneNumberSeenAt, messageReceivedFrom, visitHistoryInLast90Days } = stats;
  return { visitCount, leadReceivedFrom, phoneNumberSeenAt, messageReceivedFrom, visitHistoryInLast90Days };
}

export const normalizeProClassifiedsStatsResponse = ({ items }: ProClassifiedsStatsResponse) =>
  Object.fromEntries(items.map((item) => [item.classifiedUuid, normalizeClassifiedStats(item)]));

/** Contacts of all three kinds. */
export const contactsOf = (stats: ClassifiedStats): { date: string }[] =>
  [stats.leadReceivedFrom, stats.phoneNumberSeenAt, stats.messageReceivedFrom].flatMap((list) => list ?? []);
