/** A player as the chat knows them. */
export interface Person {
  readonly id: number;
  readonly username: string;
  readonly avatar: string | null;
}

export interface PersonInRoom extends Person {
  readonly is_banned: boolean;
}

/** In milliseconds since 1970, or a text that is ready to be shown. */
export type BanTime = number | string;

interface News {
  /** Every player in the room gets a copy that is addressed to them, the writer too. */
  message: {
    /** Grows from one message to the next. */
    readonly id: number;
    readonly from: Person;
    readonly to?: { readonly id: number };
    readonly text: string;
  };
  /** The player may not write any more. */
  banned: { readonly ban_time: BanTime };
  users: { readonly users: readonly PersonInRoom[] };
  /** What the chat knows of the player. */
  info: {
    readonly id: number;
    readonly username: string;
    readonly is_banned: boolean;
    readonly banned_until?: BanTime;
    readonly is_admin: boolean;
  };
  /** A notice to everyone in the room; messages and notices are numbered together. */
  service: {
    readonly id: number;
    readonly subtype?: "ban";
    readonly user_id?: number;
    readonly username?: string;
    readonly ban_time?: BanTime;
    readonly operator_name?: string;
    readonly text?: string;
  };
}

export type NewsType = keyof News;
export type NewsOf<Type extends NewsType> = { readonly type: Type } & News[Type];

/** What the chat server tells, each in a frame of its own. */
export type ChatNews = { [Type in NewsType]: NewsOf<Type> }[NewsType];

/** What the client sends. */
export type ChatRequest =
  /** By name and password, or by the key that the game server has given out. */
  | { readonly type: "login"; readonly login: string; readonly password?: string }
  | { readonly type: "info" | "history" | "users" }
  | { readonly type: "message"; readonly text: string }
  | { readonly type: "ban"; readonly userId: string; readonly banSeconds: number };
