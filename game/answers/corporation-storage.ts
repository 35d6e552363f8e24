/*
 * Shows what corporations hold, describes single items, and lets a corporation open a company with
 * a permit. The storage can be asked for by the corporation's id or through one of its companies,
 * and storageOf builds both replies. Goods are grouped and looked up with the helpers of company
 * storage, so both kinds of holder are described alike.
 */
import type { CorporationStorage } from "../../client/scripts/requests/replies/corporations";
import { named, said } from "../words/said";
import { Corporation } from "../world/corporation";
import { permittedTypes, usePermit } from "../world/corporation/permits";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { companyTypes } from "../world/trades";
import { type Answers, told, whole } from "./answer";
import { ownCompany, typeId } from "./company-reply";
import { goodsOf, itemAmong } from "./company-storage";
import { categorySortWeight, itemTypeReply } from "./inventory";

/** What corporations hold. */
export const corporationStorage: Answers = {
  "business.corporationStorage": ({ corporationId }, player) =>
    storageOf(player.world.corporation(whole(corporationId)), player),

  "business.corporationStorage.byCompany"({ companyId }, player) {
    const { owner } = ownCompany(player, companyId);
    // A company may belong to someone other than a corporation, or to nobody. The check also tells
    // the type checker what storageOf receives.
    if (!(owner instanceof Corporation)) throw new Refusal("It belongs to no corporation");
    return storageOf(owner, player);
  },

  "corporation.corporationItemInfo": ({ itemId }, player) =>
    itemAmong(player.world.corporations, itemId, player),

  "corporation.useForm": (_, { locale }) => ({
    options: Object.fromEntries(permittedTypes.map((type) => [typeId(type), named(type, locale)])),
  }),

  "corporation.use"({ corporationId, typeId: id, cityId }, player) {
    const corporation = player.world.corporation(whole(corporationId));
    // Undoes typeId, which counts from 1: id 3 means companyTypes[2]. An id beyond the list gives
    // undefined and is refused below.
    const type = companyTypes[whole(id) - 1];
    const city = Object.values(player.world.cities).find((one) => one.id === whole(cityId));
    if (!type || !city) throw new Refusal(said("All fields are required"));
    // Type and city are both known by now, and success is told only if this doesn't throw.
    usePermit(player, corporation, type, city);
    return told(said("CORPORATION_COMPANY_OPEN_SUCCESS"));
  },

  "corporation.itemInfo": ({ itemTypeId }, player) =>
    itemAmong(player.world.corporations, itemTypeId, player),
};

/**
 * A constant defined below its users works because they call it only when a request comes, after
 * the module has loaded. is_manager speaks of the reader, so the same storage can give different
 * replies.
 */
const storageOf = (corporation: Corporation, player: Player): CorporationStorage => ({
  storage: goodsOf(corporation.stock).map(([type, quantity]) => ({
    ItemType: itemTypeReply(type),
    CorporationItem: { item_type_id: type.id, quantity },
  })),
  categorySortWeight,
  is_manager: corporation.managers.includes(player),
});
