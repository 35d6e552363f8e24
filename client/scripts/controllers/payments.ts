import type { App } from "../app";
import { options } from "../options";
import { log } from "../platform/log";
import type { PaymentsService } from "../services/payments";
import type { Success } from "../services/payments/provider";
import { tr } from "../texts";

/** Real money. All but this class loads once somebody has signed in. */
export class PaymentsController {
  readonly #app: App;
  #service: Promise<PaymentsService> | undefined;

  constructor(app: App) {
    this.#app = app;
    // What was paid before and has not arrived is taken up again.
    app.vent.on("auth:login", () => {
      this.whenReady().catch((error: unknown) =>
        log.warn("The payments could not be loaded", error),
      );
    });
  }

  load(): Promise<PaymentsService> {
    this.#service ??= this.#create().catch((error: unknown) => {
      this.#service = undefined;
      throw error;
    });
    return this.#service;
  }

  /** The same, once all that can sell is ready to. */
  async whenReady(): Promise<PaymentsService> {
    const service = await this.load();
    await service.readyAll();
    return service;
  }

  /** What the player was about to buy must not keep the next one from buying. */
  leave(): void {
    this.#service?.then(
      (service) => service.endOrder(),
      () => {},
    );
  }

  /** The player learns of it wherever they are by now. */
  tellSuccess({ amount }: Pick<Success, "amount">): void {
    const { screens, shortInfo } = this.#app;
    shortInfo.refresh();
    // What it says is no longer true.
    if (screens.current?.id === "shop/fail-popup") screens.close();
    const msg = tr("Purchase completed");
    screens.modal("common/success-popup", { msg, currency: "zgold", amount, isNews: true });
  }

  async #create(): Promise<PaymentsService> {
    const app = this.#app;
    const { PaymentsService } = await import("../services/payments");
    const service = new PaymentsService(options, {
      bridge: app.bridge,
      player: () => app.userId,
      changed: () => app.vent.trigger("store:re-refreshed"),
    });
    service.setPendingPurchaseCallbacks({ success: (result) => this.tellSuccess(result) });
    return service;
  }
}
