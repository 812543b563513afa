/*
 * Answers LocationIQ's search, reverse and details routes with the same lookups as the platform's
 * geocoding, but in LocationIQ's own form. Nothing found is a 404 with an error body, even for a
 * search.
 */
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { findOsm, reverseOsm, searchOsm, toGeometry, toLocationIQPlace } from './osm';

const NOT_FOUND = { error: 'Unable to geocode' };

export default sandboxModule(({ services }) => {
  const locationIQ = services.basePath('/locationiq/v1');

  locationIQ.get('/search.php', (c) => {
    const { q, tag, limit, 'accept-language': language } = c.req.query();
    // A limit that is missing, zero or no number becomes undefined, so that the default of 10
    // applies.
    const found = searchOsm(q, tag, Number(limit) || undefined);
    return found.length ? c.json(found.map((place) => toLocationIQPlace(place, language))) : c.json(NOT_FOUND, 404);
  });

  locationIQ.get('/reverse.php', (c) => {
    const { lat, lon, zoom, 'accept-language': language } = c.req.query();
    // Zoom 10 finds a town and 12 a suburb; above 16, or without a zoom, it is a house.
    const place = reverseOsm({ latitude: Number(lat), longitude: Number(lon) }, zoom);
    return place ? c.json(toLocationIQPlace(place, language)) : c.json(NOT_FOUND, 404);
  });

  locationIQ.get('/details.php', (c) => {
    const { osmid, osmtype, polygon_geojson: polygon, 'accept-language': language } = c.req.query();
    const place = findOsm(osmid, osmtype);
    if (!place) return c.json(NOT_FOUND, 404);
    return c.json({ ...toLocationIQPlace(place, language), geometry: toGeometry(place, polygon === '1') });
  });
});
