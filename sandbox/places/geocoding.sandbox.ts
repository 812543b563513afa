/*
 * Answers the platform's own geocoding routes from the gazetteer. The lookups in `osm` do the
 * finding, and `toPlatformPlace` gives each result its form. A search without a match answers an
 * empty list, while the two routes for a single place answer 404.
 */
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { findOsm, reverseOsm, searchOsm, toGeometry, toPlatformPlace } from './osm';

// Open to visitors: the client sends no session here.
export default sandboxModule(({ api }) => {
  api.get('/v2/geocoding_addresses', (c) => {
    const { q, tag, language } = c.req.query();
    return c.json(searchOsm(q, tag).map((place) => toPlatformPlace(place, language)));
  });

  // Must be registered before `:osmId`, which would otherwise take "reverse" for an id.
  api.get('/v2/geocoding_addresses/reverse', (c) => {
    const { latitude, longitude, language, 'extra[zoom]': zoom } = c.req.query();
    const place = reverseOsm({ latitude: Number(latitude), longitude: Number(longitude) }, zoom);
    if (!place) throw problem(404, 'Aucun lieu ne se trouve à cet endroit.');
    return c.json(toPlatformPlace(place, language));
  });

  api.get('/v2/geocoding_addresses/:osmId', (c) => {
    const { type, language, 'extra[polygon_geojson]': polygon } = c.req.query();
    // The id and the type must both match, so a request without `type` finds nothing.
    const place = findOsm(c.req.param('osmId'), type);
    if (!place) throw problem(404, 'Ce lieu n’existe pas.');
    return c.json({ ...toPlatformPlace(place, language), geometry: toGeometry(place, polygon === '1') });
  });
});
