/*
 * Describes suggestions that have no coordinate yet, told apart by `provider`, and recognises them
 * at run time. `isPrediction` checks the shape they share, and the two provider guards run it
 * before they read `provider`, so null is safe to pass. `normalizeGooglePrediction` brings
 * Google's answer into the same shape and keeps the whole of it in `rawInfos`.
 */
import type { GoogleSuggestion } from './Google';
import { isLocation } from './LocationValue';
import type { PlaceInfos } from './PlaceInfos';

interface Suggested {
  id: string;
  name: string;
  infos: string;
  /** Keeps a location from passing for a prediction. */
  coordinate?: undefined;
}

export interface QvlPrediction extends Suggested {
  provider: 'qvl';
  rawInfos: PlaceInfos;
}

export interface GooglePrediction extends Suggested {
  provider: 'google';
  rawInfos: GoogleSuggestion;
}

/** The picker's "everywhere" entry. */
interface LocalPrediction extends Suggested {
  provider: 'local';
  rawInfos?: undefined;
}

/** A suggestion. The provider that made it turns it into a location with `getLocationDetails`. */
export type Prediction = QvlPrediction | GooglePrediction | LocalPrediction;

/**
 * Null and undefined turn into an empty object and fail instead of throwing. A numeric id fails
 * too, as does a value with a coordinate, which belongs to `isLocation`.
 */
export function isPrediction(value: unknown): value is Prediction {
  const { id, name } = (value ?? {}) as Partial<Suggested>;
  return typeof id === 'string' && typeof name === 'string' && !isLocation(value);
}

export const isQvlPrediction = (value: unknown): value is QvlPrediction =>
  isPrediction(value) && value.provider === 'qvl';

export const isGooglePrediction = (value: unknown): value is GooglePrediction =>
  isPrediction(value) && value.provider === 'google';

export const normalizeGooglePrediction = (suggestion: GoogleSuggestion): GooglePrediction => ({
  id: suggestion.place_id,
  name: suggestion.structured_formatting.main_text,
  infos: suggestion.structured_formatting.secondary_text ?? '',
  provider: 'google',
  rawInfos: suggestion,
});
