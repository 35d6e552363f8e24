import type { CompanyEffects } from "../../requests/replies/companies";
import { tr } from "../../texts";
import { companyEffect } from "../business/company-frame";
import { card } from "../parts/card";
import { section } from "../parts/section";

/**
 * Lists the effects that the city gives, a card for each, with their number beside the heading; an
 * empty list leaves the heading with 0.
 */
export const cityEffects = ({ effects }: CompanyEffects) =>
  section(
    tr("Effects from city"),
    effects.map((effect) => card(companyEffect(effect))),
    effects.length,
  );
