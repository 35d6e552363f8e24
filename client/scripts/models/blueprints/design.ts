import type { ProductClass } from "../../requests/replies/blueprints";

/** How many of which material, by their ids. */
export type Quantities = Readonly<Record<string, number>>;

/** What the player has chosen for a new product; the game server gets it as it stands. */
export interface Design {
  readonly type: string;
  /** The place of the class in the list of its type. */
  readonly class: string;
  readonly properties: Readonly<Record<string, Quantities>>;
  readonly base_parameters: Readonly<Record<string, number | null>>;
}

/** A product of a class as it is before anything is chosen. */
export const plainDesign = (
  type: string,
  place: string,
  { base_parameters }: ProductClass,
): Design => ({ type, class: place, properties: {}, base_parameters });

export const withQuantity = (
  design: Design,
  property: string,
  material: string,
  quantity: number,
): Design => ({
  ...design,
  properties: {
    ...design.properties,
    [property]: { ...design.properties[property], [material]: quantity },
  },
});
