import { QMItemView } from "../base/item-view";
import { hasPassport } from "../components/passport";

/** The base of the screens on which a party is run. */
export abstract class PartyView<Extra extends object = object> extends QMItemView<Extra> {
  override title = "";
  override readonly hasLowScene = true;

  /** Only players with a passport run parties. */
  protected async withPassport(action: () => void) {
    if (await hasPassport(this)) this.leadOn(action);
  }
}
