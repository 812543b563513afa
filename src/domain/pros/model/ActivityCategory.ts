/** A business sector. A profile's `activityCategory` is the id of one. */
export interface ActivityCategory {
  id: string;
  label: string;
  iconUrl: string;
}

export const normalizeActivityCategories = (categories: ActivityCategory[]): ActivityCategory[] =>
  categories.map(({ id, label, iconUrl }) => ({ id, label, iconUrl }));

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getActivityCategories: ActivityCategory[];
  }
}
