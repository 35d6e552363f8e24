import type { QuestInfo } from "../../requests/quests";
import { quest } from "../../templates/quests/quest";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap } from "../base/taps";

interface Options {
  readonly questId: number;
}

/** One quest: what it asks for, what it brings, and the button to take it or its prize. */
export default class QuestView extends QMItemView<Options> {
  override title = "Quest";
  override readonly data = load({
    info: { pointer: "quests.info", questId: this.options.questId },
  });
  override get events(): EventMap {
    return {
      "click js-take-quest": this.take,
      "click js-collect-prize": this.collectPrize,
    };
  }

  protected template() {
    return quest(this.loaded);
  }

  async take() {
    const { questId } = this.options;
    const { Quest } = this.loaded.info.quest;
    const how = { doesNotReload: true };
    if (await this.send("quests.takeQuest", { questId }, how))
      this.#goOn("quests:quest_taken", Quest);
  }

  async collectPrize() {
    const { questId } = this.options;
    const { Quest } = this.loaded.info.quest;
    if (!(await this.send("quests.completeQuest", { questId }, { doesNotReload: true }))) return;
    // The player sees first where the prize goes.
    this.lockUI();
    await this.app.shortInfo.receive(this);
    this.#goOn("quests:quest_completed", Quest);
  }

  /** Back to a new list of quests, on which this one has moved: the server may no longer tell of it alone. */
  #goOn(
    event: "quests:quest_taken" | "quests:quest_completed",
    { id, cid, title }: QuestInfo["quest"]["Quest"],
  ) {
    this.app.vent.trigger(event, { data: { id, cid, title } });
    this.leadOn(() => this.app.screens.main("quests"));
  }

  protected override sendGAView() {
    super.sendGAView(`${this.id}/${this.options.questId}`);
  }
}
