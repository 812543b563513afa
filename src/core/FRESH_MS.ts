/** How long a reading is taken for what the server still holds. Afterwards it is read again before anything depends on it. */
export const FRESH_MS = 5 * 60_000;
