/** Drops what no player's name contains: all but Latin, Russian and Polish letters, digits, dots. */
export const filterUsername = (typed: string): string =>
  typed.replace(/[^a-zа-яёąćęłńóśźż0-9.\s]/gi, "").trim();
