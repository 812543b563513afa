/** In decimal degrees: north and east are positive. */
export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** What a map shows: its centre, and its height and width in degrees. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}
