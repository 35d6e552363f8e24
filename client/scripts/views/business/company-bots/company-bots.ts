/*
 * Keeps what the player has unfolded and typed for a company's two bots, and turns taps into
 * orders to the server. Each entry is stored here and the screen drawn again, with the template
 * laying the typed values over the company's record. Hiring, upgrading and both updates go through
 * one method that sends and reports success, whereas the switches have a helper of their own. An
 * update clears the typed values only after the server has accepted them, so a refusal costs the
 * player nothing.
 */
import { whyNoSum, withPoint } from "../../../models/amount";
import type { OptionsOf } from "../../../requests";
import type { CompanyInfo } from "../../../requests/replies/companies";
import {
  accountant,
  type BotType,
  type CompanyBot,
  logistician,
} from "../../../requests/replies/company-bots";
import { wordsOf } from "../../../server/call";
import { companyBots, type OpenBots } from "../../../templates/business/company-bots/company-bots";
import { minimumOf } from "../../../templates/business/company-bots/logistician";
import { tr } from "../../../texts";
import { fieldValue } from "../../base/forms";
import type { QMItemView } from "../../base/item-view";
import { Switches } from "../../base/switches";
import type { EventMap, Tap } from "../../base/taps";
import type { CompanyOptions } from "../company-frame";

/** What the bots need of the screen that shows them. */
type Host = Pick<
  QMItemView<CompanyOptions>,
  | "app"
  | "options"
  | "render"
  | "send"
  | "askFirst"
  | "showMessage"
  | "loadEnds"
  | "isBehind"
  | "on"
> & {
  readonly loaded: { readonly companyInfo: CompanyInfo };
};

type Order =
  | "business.hireBot"
  | "business.botLvlUp"
  | "business.updateAccountant"
  | "business.updateLogistican";

/**
 * Hires, switches and sets up the bots of a corporation's company; the template of the same name shows
 * them. What the player has typed stays until it is saved.
 */
export class CompanyBots {
  readonly #screen: Host;
  #open: OpenBots = { logistician: false, accountant: false };
  /**
   * Undefined means untouched, so the recorded sum counts; an empty text means that the player has
   * cleared the field.
   */
  #sum: string | undefined;
  /**
   * Typed amounts by the id of the resource; one that is missing here has not been touched.
   */
  #amounts: Readonly<Record<string, string>> = {};
  readonly #switches: Switches<BotType>;

  constructor(screen: Host) {
    this.#screen = screen;
    this.#switches = new Switches(screen);
  }

  /**
   * The arrows keep each handler bound to this object, whose private fields it needs, whatever the
   * screen calls it with.
   */
  get events(): EventMap {
    return {
      "click js-logistican-switcher": () => this.logisticanSwitch(),
      "click js-accountant-switcher": () => this.accounterSwitch(),
      "click js-hire": (tap) => this.hireBot(tap),
      "click js-upgrade": () => this.upgrade(),
      "click js-ios-switcher": (tap) => this.iosSwitcher(tap),
      "input js-accountant-sum": (tap) => this.#enterSum(tap),
      "click js-update-accountant": () => this.updateAccountant(),
      "input js-logistican-count": (tap) => this.#enterAmount(tap),
      "click js-update-logistican": () => this.updateLogistican(),
    };
  }

  template() {
    return companyBots({
      companyInfo: this.#screen.loaded.companyInfo,
      open: this.#open,
      sum: this.#sum,
      amounts: this.#amounts,
      turned: this.#switches.turned,
    });
  }

  logisticanSwitch(): void {
    this.#open = { ...this.#open, logistician: !this.#open.logistician };
    this.#screen.render();
  }

  accounterSwitch(): void {
    this.#open = { ...this.#open, accountant: !this.#open.accountant };
    this.#screen.render();
  }

  hireBot({ element }: Tap): void {
    const { companyId } = this.#screen.options;
    const { botType = "" } = element.dataset;
    this.#screen.askFirst(tr("Are you sure you want to hire?"), () =>
      this.#order("business.hireBot", { companyId, botType }, "Successfully hired"),
    );
  }

  async upgrade(): Promise<void> {
    const { companyId } = this.#screen.options;
    const options = { companyId, botType: logistician };
    await this.#order("business.botLvlUp", options, "Successfully upgraded");
  }

  #enterSum(tap: Tap): void {
    this.#sum = fieldValue(tap);
    this.#screen.render();
  }

  async updateAccountant(): Promise<void> {
    const { companyId } = this.#screen.options;
    // The typed sum goes before the recorded one, and ?? lets an emptied field through as empty,
    // so it is refused below instead of becoming the old 900. A typed 2500,5 becomes 2500.5 before
    // it is checked and sent.
    const sum = withPoint(this.#sum ?? String(this.#hired(accountant)?.sum ?? ""));
    const problem = whyNoSum(sum);
    if (problem) return this.#screen.showMessage(tr(problem));
    const done = "Successfully updated";
    if (!(await this.#order("business.updateAccountant", { companyId, sum }, done))) return;
    // Cleared before drawing, or the field would go on showing the typed text instead of the
    // record.
    this.#sum = undefined;
    this.#screen.render();
  }

  #enterAmount(tap: Tap): void {
    const { typeId = "" } = tap.element.dataset;
    // A new object each time, with the other resources' entries carried over.
    this.#amounts = { ...this.#amounts, [typeId]: fieldValue(tap) };
    this.#screen.render();
  }

  async updateLogistican(): Promise<void> {
    const { companyId } = this.#screen.options;
    const bot = this.#hired(logistician);
    const { resources = [] } = this.#screen.loaded.companyInfo.company.current_production ?? {};
    // Covers each resource of the current production, not just those typed in: with 30 on record
    // for resource 7 and 12 typed for resource 9, both are sent. Without a production the result
    // is empty.
    const values = Object.fromEntries(
      resources.map(({ id }) => [id, minimumOf(id, bot?.values, this.#amounts)]),
    );
    const done = "Successfully updated";
    if (!(await this.#order("business.updateLogistican", { companyId, values }, done))) return;
    this.#amounts = {};
    this.#screen.render();
  }

  /** The switch turns at once, and back where the server says no. */
  async iosSwitcher({ element }: Tap): Promise<void> {
    const screen = this.#screen;
    const { companyId } = screen.options;
    // Whatever is not marked as the accountant's switch counts as the logistician's.
    const botType = element.dataset.botType === accountant ? accountant : logistician;
    // The sending is handed over as a function, so that the helper decides whether a tap leads to
    // a call at all; a tap made before the new record has come does not.
    await this.#switches.turn(botType, () =>
      screen.send("business.toggleActive", { companyId, botType }, { shownBy: screen }),
    );
  }

  #hired(type: BotType): CompanyBot | undefined {
    // Undefined both where the record has no bots at all and where this one has not been hired.
    return this.#screen.loaded.companyInfo.companyBots?.[type];
  }

  /** Sends what the player wants of a bot, and tells that it is done once the screen shows it. */
  async #order<P extends Order>(pointer: P, options: OptionsOf<P>, done: string): Promise<boolean> {
    const screen = this.#screen;
    const reply = await screen.send(pointer, options, { shownBy: screen });
    // The false tells the callers to keep what was typed.
    if (!reply) return false;
    screen.app.screens.modal("common/success-popup", { msg: wordsOf(reply, done) });
    return true;
  }
}
