/** The paid options of a professional profile. */
export const ProProfileOptionsTypes = {
  BOOSTER: 'booster',
  SCOUT: 'real_estate_scouting',
  UNIT_JOB_AD: 'unit_job_ad',
} as const;
export type ProProfileOptionsTypes = (typeof ProProfileOptionsTypes)[keyof typeof ProProfileOptionsTypes];

export interface ProProfileOptions {
  /** `total` is how many are left. */
  items?: { type: ProProfileOptionsTypes; total: number }[];
  nbItems: number;
}

export interface ProProfileCompletion {
  /** In percent. */
  completionRate: number;
  /** `field` is one of the profile's, or "charter". */
  actions: { field: string; isCompleted: boolean }[];
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getProProfileOptions: ProProfileOptions;
    getProProfileCompletion: ProProfileCompletion;
  }
}
