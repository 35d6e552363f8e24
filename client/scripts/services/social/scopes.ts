/** What a player may let the game know or do; networks have names of their own for it. */
export const scopes = {
  SCOPE_ID: 0x1,
  SCOPE_NAME: 0x2,
  SCOPE_EMAIL: 0x4,
  SCOPE_GENDER: 0x8,
  SCOPE_BIRTHDAY: 0x10,
  SCOPE_FRIENDS: 0x20,
  SCOPE_WALL: 0x40,
  SCOPE_MESSAGES: 0x80,
  SCOPE_OFFLINE: 0x100,
} as const;

type Scope = keyof typeof scopes;

/** A network's names for what it knows; several may share one name. */
export type ScopeNames = Readonly<Partial<Record<Scope, string>>>;

const maskOf = (names: readonly Scope[]) => names.reduce((mask, name) => mask | scopes[name], 0);

/** What the game asks for. */
export const baseScope = maskOf([
  "SCOPE_OFFLINE",
  "SCOPE_ID",
  "SCOPE_NAME",
  "SCOPE_EMAIL",
  "SCOPE_GENDER",
  "SCOPE_FRIENDS",
]);

const known = (names: ScopeNames) =>
  (Object.keys(scopes) as Scope[]).filter((scope) => names[scope] !== undefined);

export const scopeMaskToList = (mask: number, names: ScopeNames): string[] => [
  ...new Set(known(names).flatMap((scope) => (mask & scopes[scope] ? (names[scope] ?? []) : []))),
];

export const scopeListToMask = (list: readonly string[], names: ScopeNames): number =>
  maskOf(known(names).filter((scope) => list.includes(names[scope] ?? "")));
