import { type Said, said, translated } from "../words/said";

/** Thrown by whatever the game does not allow; the reason is for the player. */
export class Refusal extends Error {
  readonly reason: Said;
  readonly status: number;

  constructor(reason: Said = said("Something went wrong"), status = 200) {
    super(translated(reason));
    this.reason = reason;
    this.status = status;
  }
}
