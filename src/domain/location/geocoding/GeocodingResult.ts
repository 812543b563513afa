/** How every geocoding request ends. None throws: a caller keeps what it showed, and may log the error. */
export type GeocodingResult<Value> = { ok: true; value: Value } | { ok: false; error: Error };

/** The geocoder works, and knows no such place: the one failure that trying again can't mend. */
export class NothingFound extends Error {}

/** What `work` gives, or what it threw: an answer of an unexpected shape is a failure like any other. */
export async function resultOf<Value>(work: () => Promise<Value>): Promise<GeocodingResult<Value>> {
  try {
    return { ok: true, value: await work() };
  } catch (error) {
    return { ok: false, error: error instanceof Error ? error : new Error(String(error)) };
  }
}
