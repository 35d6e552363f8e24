export interface NetworkPerson {
  readonly id: string;
  readonly first: string;
  readonly last: string;
  readonly email: string;
  readonly sex: "male" | "female";
  readonly friends: readonly string[];
}

/** Who can sign in at the networks that the local game plays. */
export const people: readonly NetworkPerson[] = [
  {
    id: "501",
    first: "Lena",
    last: "Sommer",
    email: "lena@town.example",
    sex: "female",
    friends: ["502"],
  },
  {
    id: "502",
    first: "Tomasz",
    last: "Nowak",
    email: "tomasz@town.example",
    sex: "male",
    friends: ["501"],
  },
];

/** Tokens are made of the network's type and the person's id: "fb-501". */
export const personBehind = (token: string): NetworkPerson | undefined =>
  people.find(({ id }) => token.endsWith(`-${id}`));
