/** The paid options that were used on an ad, one item for each use. */
export interface UsedOptions {
  items: {
    type: string;
    transactionId?: string;
    /** Unix seconds. */
    createdAt?: string;
  }[];
  nbItems?: number;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getUsedOptions: UsedOptions;
  }
}
