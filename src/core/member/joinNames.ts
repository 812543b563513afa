/** The names that there are: some members have no last name, and those who have left may have none at all. */
export const joinNames = (...names: (string | null | undefined)[]) =>
  names
    .map((name) => name?.trim())
    .filter(Boolean)
    .join(' ');
