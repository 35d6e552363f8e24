/** Thrown by whatever the game does not allow; the message is for the player. */
export class Refusal extends Error {
  readonly status: number;

  constructor(message: string, status = 200) {
    super(message);
    this.status = status;
  }
}
