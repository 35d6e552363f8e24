import type { CorporationStorage } from "../../client/scripts/requests/replies/corporations";
import { Corporation } from "../world/corporation";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type Answers, whole } from "./answer";
import { ownCompany } from "./company-reply";
import { goodsOf, itemAmong } from "./company-storage";
import { categorySortWeight, itemTypeReply } from "./inventory";

/** What corporations hold. */
export const corporationStorage: Answers = {
  "business.corporationStorage": ({ corporationId }, player) =>
    storageOf(player.world.corporation(whole(corporationId)), player),

  "business.corporationStorage.byCompany"({ companyId }, player) {
    const { owner } = ownCompany(player, companyId);
    if (!(owner instanceof Corporation)) throw new Refusal("It belongs to no corporation");
    return storageOf(owner, player);
  },

  "corporation.itemInfo": ({ itemTypeId }, { world }) => itemAmong(world.corporations, itemTypeId),
};

const storageOf = (corporation: Corporation, player: Player): CorporationStorage => ({
  storage: goodsOf(corporation.stock).map(([type, quantity]) => ({
    ItemType: itemTypeReply(type),
    CorporationItem: { item_type_id: type.id, quantity },
  })),
  categorySortWeight,
  is_manager: corporation.managers.includes(player),
});
