import type { SocialToken } from "../../platform/credentials";
import type { ScopeNames } from "./scopes";

/** The player as a network knows them; the game server takes the record as it is. */
export interface SocialUser {
  readonly user_id: string;
  readonly email: string | null;
  readonly first_name: string | null;
  readonly last_name: string | null;
  readonly full_name: string;
  readonly birth_date: null;
  readonly sex: "male" | "female";
}

export interface Invitation {
  readonly title: string;
  readonly description: string;
  readonly url: string;
  readonly image: string;
}

export type Fields = Readonly<Record<string, string | number | null | undefined>>;

/** One question to a network, and how its answer reads. Nothing stands for an answer of no use. */
export interface Question<Answer> {
  readonly method: string;
  fields?(session: SocialToken): Fields;
  read(reply: unknown, session: SocialToken): Answer | undefined;
}

/** In what the networks differ. */
export interface Network {
  readonly storageKey: "social_data_fb" | "social_data_vk" | "social_data_google";
  readonly signPath: string;
  readonly apiPath: string;
  readonly scopeDelimiter?: string;
  readonly scopeNames: ScopeNames;
  readonly tokenData?: Fields;
  /** Makes the network ask the player anew. */
  readonly forceTokenData: Fields;
  /** Its answers are wrapped in a call: `__({…});`. */
  readonly isWrapped?: boolean;
  readonly user: Question<SocialUser>;
  /** The network's names of what the player has allowed. */
  readonly permissions: Question<readonly string[]>;
  readonly friends: Question<readonly string[]>;
  readonly sharePath: string;
  shareFields(invitation: Invitation, common: { appId: string; redirect: string }): Fields;
}
