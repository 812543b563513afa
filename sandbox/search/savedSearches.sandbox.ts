/*
 * Lets a signed-in member list, add, change and delete saved searches, kept in one list in memory
 * that the handlers share. Each handler finds out who is asking before it touches the list, and
 * works only on that member's entries. Checks come before the change they guard, so a refused
 * request leaves the list as it was. Answers pass through toAnswer, which removes the owner's id.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { savedSearches, type SavedSearch } from './savedSearches';

const searchesOf = (memberUuid: string) => savedSearches.filter(({ ownerUuid }) => ownerUuid === memberUuid);

/**
 * Looks only among the member's own searches, so another member's uuid gives the same 404 as an
 * unknown one. The object returned is the stored one, which lets the callers change or remove it.
 */
function ownSearch(c: Context) {
  const found = searchesOf(signedIn(c).uuid).find(({ uuid }) => uuid === c.req.param('uuid'));
  if (!found) throw problem(404, 'Cette recherche n’existe pas.');
  return found;
}

/** The service turns an empty record into a list, and the id of a platform place into a number. */
function toAnswer({ ownerUuid: _ownerUuid, search, ...record }: SavedSearch) {
  // A search saved without ui or location counts as having an empty place, so it too is answered
  // with a list.
  const place = search.ui?.location ?? {};
  // Only an id made of digits is converted: "1003" becomes 1003, and an id with a letter in it
  // stays text.
  const id = /^\d+$/.test(String(place.id)) ? Number(place.id) : place.id;
  const location = Object.keys(place).length > 0 ? { ...place, id } : [];
  return { ...record, type: 'ad', search: { ...search, ui: { ...search.ui, location } } };
}

const refusal = (field: string, text: string) =>
  problem(422, 'Cette recherche n’a pas pu être enregistrée.', { violations: { [field]: text } });

/**
 * Only an explicit false forbids the alert; a search that says nothing about it may have one.
 */
function checkAlert({ search, notificationEnabled }: Pick<SavedSearch, 'search' | 'notificationEnabled'>) {
  if (notificationEnabled && search.ui?.isNotificationAllowed === false) {
    throw refusal('notificationEnabled', 'Cette recherche donne trop de résultats pour une alerte.');
  }
}

export default sandboxModule(({ api }) => {
  api.get('/v2/ad_searches', (c) => {
    const { uuid, vanity } = signedIn(c);
    if (c.req.query('owner.vanity') !== vanity) throw problem(403, 'Ces recherches ne sont pas les vôtres.');
    return c.json(searchesOf(uuid).map(toAnswer));
  });

  api.post('/v2/ad_searches', async (c) => {
    const ownerUuid = signedIn(c).uuid;
    const { name: typed = '', path, search, notificationEnabled = false } = await bodyOf<SavedSearch>(c);
    const name = typed.trim();
    if (!name) throw refusal('name', 'Donnez un nom à cette recherche.');
    // Names are unique per member and regardless of case. Two members may use the same one.
    if (searchesOf(ownerUuid).some((other) => other.name.toLowerCase() === name.toLowerCase())) {
      throw refusal('name', 'Vous avez déjà une recherche de ce nom.');
    }
    if (!search || !path) throw refusal('search', 'Cette recherche est vide.');

    const saved = { uuid: randomUUID(), ownerUuid, name, path, search, notificationEnabled };
    checkAlert(saved);
    savedSearches.push(saved);
    return c.json(toAnswer(saved), 201);
  });

  api.put('/v2/ad_searches/:uuid', async (c) => {
    const saved = ownSearch(c);
    const { notificationEnabled = saved.notificationEnabled } = await bodyOf<SavedSearch>(c);
    // The check runs on a copy, so a refusal leaves the stored alert unchanged.
    checkAlert({ ...saved, notificationEnabled });
    saved.notificationEnabled = notificationEnabled;
    return c.json(toAnswer(saved));
  });

  api.delete('/v2/ad_searches/:uuid', (c) => {
    // ownSearch throws when nothing is found, so splice never gets the index -1, which would
    // remove the last search.
    savedSearches.splice(savedSearches.indexOf(ownSearch(c)), 1);
    return c.body(null, 204);
  });
});
