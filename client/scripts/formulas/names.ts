import { type Call, refuse } from "./run";

interface Name {
  /** Where its value lies in a run. */
  readonly place: number;
  readonly isConst: boolean;
  isDeclared: boolean;
  /** What it does when it names a function: that is no value, and can only be called. */
  call?: Call;
}

type Block = Map<string, Name>;

/** What the names of a formula stand for while it is made ready. */
export class Names {
  /** From the outermost to the innermost; each function has one that holds what a `var` declares. */
  #blocks: readonly Block[] = [];
  #ofFunction: Block = new Map();
  /** How many values a run holds so far. */
  count = 0;

  declare(name: string, kind = "var"): Name {
    const isVar = kind === "var";
    const block = (isVar ? undefined : this.#blocks.at(-1)) ?? this.#ofFunction;
    const known = isVar ? block.get(name) : undefined;
    const declared = known ?? this.#add(block, name, kind === "const");
    declared.isDeclared = true;
    return declared;
  }

  known(name: string): Name | undefined {
    return this.#blocks.findLast((block) => block.has(name))?.get(name);
  }

  /** A name that nothing declares so far may be a `var` of a later line. */
  find(name: string): Name {
    return this.known(name) ?? this.#add(this.#ofFunction, name, false);
  }

  /** What a block declares ends with it. */
  inBlock<Result>(make: () => Result, block: Block = new Map()): Result {
    const outer = this.#blocks;
    this.#blocks = [...outer, block];
    const made = make();
    this.#blocks = outer;
    return made;
  }

  inFunction<Result>(make: () => Result): Result {
    const outer = this.#ofFunction;
    this.#ofFunction = new Map();
    const made = this.inBlock(make, this.#ofFunction);
    for (const [name, { isDeclared }] of this.#ofFunction) if (!isDeclared) refuse(name);
    this.#ofFunction = outer;
    return made;
  }

  #add(block: Block, name: string, isConst: boolean): Name {
    const added = { place: this.count, isConst, isDeclared: false };
    this.count += 1;
    block.set(name, added);
    return added;
  }
}
