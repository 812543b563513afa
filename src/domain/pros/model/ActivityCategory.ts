/** A business sector. A profile's `activityCategory` is the id of one. */
export interface ActivityCategory {
  id: string;
  label: string;
  iconUrl: string;
}
