import { refuse } from "./run";

interface Name {
  /** Where its value lies in a run. */
  readonly place: number;
  readonly isConst: boolean;
  isDeclared: boolean;
}

/** What the names of a formula stand for while it is made ready. */
export class Names {
  /** From the whole formula to the innermost block. */
  readonly #blocks = [new Map<string, Name>()];
  #count = 0;

  declare(name: string, kind = "var"): Name {
    const block = this.#blocks.at(kind === "var" ? 0 : -1);
    const known = kind === "var" ? block?.get(name) : undefined;
    const declared = known ?? { place: this.#count++, isConst: kind === "const", isDeclared: true };
    declared.isDeclared = true;
    block?.set(name, declared);
    return declared;
  }

  has(name: string): boolean {
    return this.#blocks.some((block) => block.has(name));
  }

  /** A name that nothing declares so far may be a `var` of a later line. */
  find(name: string): Name {
    const block = this.#blocks.findLast((one) => one.has(name));
    const found = block?.get(name) ?? { place: this.#count++, isConst: false, isDeclared: false };
    if (!block) this.#blocks[0]?.set(name, found);
    return found;
  }

  /** What a block declares ends with it. */
  inBlock<Result>(make: () => Result): Result {
    this.#blocks.push(new Map());
    const made = make();
    this.#blocks.pop();
    return made;
  }

  refuseStrangers(): void {
    for (const [name, { isDeclared }] of this.#blocks[0] ?? []) if (!isDeclared) refuse(name);
  }
}
