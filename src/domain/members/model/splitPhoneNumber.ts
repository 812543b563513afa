// No calling code begins another, so its first digits tell its length: no need to load the world's numbering plans.
const CALLING_CODE = /^\+([17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})(\d+)$/;

/** "+33612345678" as calling code and national number. What isn't international stays whole, without a code. */
export function splitPhoneNumber(international?: string | null): { countryCode?: string; number?: string } {
  const [, countryCode, number = international || undefined] =
    CALLING_CODE.exec(international?.replace(/[\s.-]/g, '') ?? '') ?? [];
  return { countryCode, number };
}
