import type { Said } from "../../words/said";
import type { Calendar } from "../calendar";

/** What a city does for those who live and trade in it, or against them. */
export interface CityEffect {
  readonly id: number;
  readonly name: Said;
  readonly description: Said;
  /** The name of its picture. */
  readonly picture: string;
  /** By how many percent points it changes the tax on what owners take out of companies. */
  readonly tax?: number;
  /** By how many percent people make more in the same time. */
  readonly work?: number;
  /** How many research points it brings the city each minute. */
  readonly ideas?: number;
}

interface PassingEffect {
  readonly effect: CityEffect;
  /** In milliseconds since 1970. */
  readonly end: number;
}

/** A city has the same effect as many times as it has come by it. */
export class CityEffects {
  lasting: readonly CityEffect[];
  passing: readonly PassingEffect[] = [];

  constructor(first: CityEffect) {
    this.lasting = [first];
  }

  get all(): readonly CityEffect[] {
    return [...this.lasting, ...this.passing.map(({ effect }) => effect)];
  }

  sum(figure: "tax" | "work" | "ideas"): number {
    return this.all.reduce((sum, effect) => sum + (effect[figure] ?? 0), 0);
  }

  add(effect: CityEffect): void {
    this.lasting = [...this.lasting, effect];
  }

  addUntil(end: number, effect: CityEffect, calendar: Calendar): void {
    const added = { effect, end };
    this.passing = [...this.passing, added];
    calendar.at(end, () => {
      this.passing = this.passing.filter((one) => one !== added);
    });
  }
}
