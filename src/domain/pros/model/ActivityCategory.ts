/** A business sector. A profile's `activityCategory` is the id of one. */
export interface ActivityCategory {
  id: string;
  label: string;
  iconUrl: string;
}

/** One without words can be neither shown nor searched. */
export const normalizeActivityCategories = (categories: ActivityCategory[]): ActivityCategory[] =>
  categories.filter(({ label }) => label).map(({ id, label, iconUrl }) => ({ id, label, iconUrl }));

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getActivityCategories: ActivityCategory[];
  }
}
