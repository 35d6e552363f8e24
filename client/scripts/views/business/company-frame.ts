/*
 * Handles what the tabs of a company have in common: the settings, the two foldable parts and the
 * reports. A tab loads its data through companyData and hands itself over as the screen; the frame
 * then works through that screen's own drawing, asking and sending. The one state kept here is
 * which parts are unfolded, and a change of it is followed by a new drawing.
 */
import type { Company, Unfolded } from "../../templates/business/company-frame";
import { tr } from "../../texts";
import { dispensable } from "../base/data-map";
import type { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

export interface CompanyOptions {
  readonly companyId: number;
}

/** What the frame needs of its screen. */
type Host = Pick<
  QMItemView<CompanyOptions>,
  "app" | "id" | "options" | "render" | "send" | "askFirst" | "back"
> & {
  readonly loaded: Company;
};

/** What every tab of a company loads. */
export const companyData = ({ companyId }: CompanyOptions) =>
  ({
    companyInfo: { pointer: "business.companyInfo", companyId },
    effects: dispensable({ pointer: "business.company.effects", companyId }),
  }) as const;

/** Answers the taps on what all tabs of a company share; the template of the same name shows it. */
export class CompanyFrame {
  /**
   * Public to be read for drawing; both parts start folded.
   */
  unfolded: Unfolded = { showsEffects: false, showsReports: false };

  readonly #screen: Host;

  constructor(screen: Host) {
    this.#screen = screen;
  }

  /**
   * The company's name is read at the moment of the tap, so the archive gets the one loaded last.
   */
  get events(): EventMap {
    const { app, options } = this.#screen;
    const { companyId } = options;
    return {
      "click js-settings": () => this.openSettings(),
      "click js-toggle-effects": () => this.showEffects(),
      "click js-reports-switcher": () => this.#turn("showsReports"),
      "click js-generate-report": (tap) => this.generateReport(tap),
      "click js-reports-archive": () =>
        app.screens.dialog("business/company-reports/archive", {
          companyId,
          companyName: this.#screen.loaded.companyInfo.company.name,
        }),
    };
  }

  showEffects(): void {
    this.#turn("showsEffects");
  }

  #turn(part: keyof Unfolded): void {
    // Flips one part and leaves the other as it is, in a new object.
    this.unfolded = { ...this.unfolded, [part]: !this.unfolded[part] };
    this.#screen.render();
  }

  openSettings(): void {
    const { app, id, options } = this.#screen;
    const { companyId } = options;
    // Only what the player owns can be given away.
    if (!id.startsWith("business/")) app.screens.dialog("business/settings", { companyId });
    else this.#openMenu();
  }

  #openMenu(): void {
    const { app, options } = this.#screen;
    const { companyId } = options;
    app.screens.dialog("common/select-dialog-cb", {
      collection: [
        { id: 1, title: tr("Rename company") },
        { id: 2, title: tr("Transfer company to corporation") },
      ],
      // The choice has served: whoever comes back comes to the company.
      callback: (id) =>
        app.screens.tab(id === 1 ? "business/rename-company" : "business/transfer-company", {
          companyId,
        }),
    });
  }

  generateReport({ element }: Tap): void {
    const { app } = this.#screen;
    const { reportType = "" } = element.dataset;
    // The company is taken from the tapped button, not from the screen's options.
    const companyId = Number(element.dataset.companyId);
    // Nothing is sent until the player has agreed. Without a reply no report opens.
    this.#screen.askFirst(tr("Are you sure you generate report?"), async () => {
      const options = { companyId, reportType };
      const reply = await this.#screen.send("business.generateReport", options);
      if (reply) app.screens.modal("business/company-reports/report", { report: reply.report });
    });
  }
}
