/** The letters and digits of the tags, with single commas between them. */
export const filterTags = (typed: string): string =>
  typed.replace(/[^A-Za-z0-9,А-Яа-я]/g, "").replace(/,{2,}/g, ",");
