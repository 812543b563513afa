import type { AutoCompleteRecentLocationType } from './AutoCompleteRecentLocationType';
import type { NO_RADIUS_MODE, RADIUS_MODE } from './radiusModes';

/** Radii are in kilometres. */
export interface PlaceSelection<Place> {
  locationValue: Place;
  radius: number;
}

/** What a full-screen map picker takes. The records of a place and of the kinds to search for are the picker's own. */
export interface MapModalProps<Place, SearchTypes = unknown> {
  value?: PlaceSelection<Place>;
  /** With nothing when the location is erased. */
  onChange(selection: PlaceSelection<Place> | undefined): void;
  /** After `onChange`, or alone when the member goes back. */
  goBackAction(): void;
  provider?: 'google' | 'qvl';
  searchType?: SearchTypes;
  autoCompleteRecentLocationType?: AutoCompleteRecentLocationType;
  radiusMode?: RADIUS_MODE;
  zeroRadiusMode?: NO_RADIUS_MODE;
  radiusPredefinedValues?: readonly number[];
  minRadius?: number;
  radiusText?: string;
  resetRadiusText?: string;
}
