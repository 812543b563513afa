/**
 * The records and enumerations that travel as parameters but belong to a feature. The feature says what they are:
 * `declare module '@/navigation/FeatureTypes' { interface FeatureTypes { Classified: Partial<Classified> } }`.
 * @public
 */
export interface FeatureTypes {}

/** The least that a creator needs of a feature's type, and all that the feature adds under this name. */
export type Refined<Name extends string, Least = string> = Least &
  (Name extends keyof FeatureTypes ? FeatureTypes[Name] : unknown);
