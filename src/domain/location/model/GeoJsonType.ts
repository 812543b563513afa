/**
 * Names the GeoJSON geometry types as constants, except `GeometryCollection`.
 */
export const GeoJsonType = {
  POINT: 'Point',
  POLYGON: 'Polygon',
  LINE_STRING: 'LineString',
  MULTI_LINE_STRING: 'MultiLineString',
  MULTI_POINT: 'MultiPoint',
  MULTI_POLYGON: 'MultiPolygon',
} as const;
