/** "Camille M.": the first name, and no more of the last than its initial. */
export function truncateFullname(firstName?: string, fullName?: string) {
  const full = fullName?.trim() ?? '';
  const [firstWord] = full.split(/\s/);
  const first = firstName?.trim() || firstWord;
  const [initial, second] = full.slice(full.startsWith(`${first} `) ? first.length : firstWord.length).trim();
  if (!initial || full === first) return first;
  return `${first} ${initial}${second ? '.' : ''}`;
}
