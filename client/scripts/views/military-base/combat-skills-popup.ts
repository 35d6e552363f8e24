import { wordsOf } from "../../server/call";
import { combatSkillsPopup } from "../../templates/military-base/combat-skills-popup";
import { load } from "../base/data-map";
import { QMItemView } from "../base/item-view";
import type { EventMap, Tap } from "../base/taps";

type Points = Readonly<Record<number, number>>;

/** Lets the player put fight points into skills, one by one, and then confirm them all. */
export default class CombatSkillsPopup extends QMItemView {
  override readonly data = load({ info: "fightPoints.info" });
  override get events(): EventMap {
    return { "click js-skill-up": this.fightSkillUp, "click js-apply": this.apply };
  }

  pointsLeft = 0;
  /** What is put into each skill and not confirmed yet. */
  skillPoints: Points = {};
  /** The levels that the server has confirmed. */
  initialSkillPoints: Points = {};

  get pointsUsed(): number {
    return Object.values(this.skillPoints).reduce((sum, points) => sum + points, 0);
  }

  /** With the points that the player has put into them. */
  get #levels(): Points {
    const { initialSkillPoints: confirmed, skillPoints } = this;
    const raised = Object.entries(skillPoints).map(([id, points]) => {
      return [id, (confirmed[Number(id)] ?? 0) + points];
    });
    return { ...confirmed, ...Object.fromEntries(raised) };
  }

  protected template() {
    const { pointsLeft, skillPoints } = this;
    const levels = this.#levels;
    const skills = this.loaded.info.fight_skills.map(
      ({ UserFightSkillType: { id, ...skill } }) => ({
        ...skill,
        id,
        level: levels[id] ?? 0,
        isRaised: skillPoints[id] !== undefined,
      }),
    );
    return combatSkillsPopup({ skills, pointsLeft, canApply: this.pointsUsed > 0 });
  }

  protected override onDataLoaded() {
    const { userId, profile, fight_skills: skills } = this.loaded.info;
    this.skillPoints = {};
    if (userId) {
      this.pointsLeft = profile.User.fight_points;
      this.initialSkillPoints = levelsOf(skills);
    }
    super.onDataLoaded();
  }

  fightSkillUp({ element }: Tap) {
    if (this.pointsLeft < 1) return;
    const id = Number(element.dataset.tutorSelectorId);
    this.pointsLeft -= 1;
    this.skillPoints = { ...this.skillPoints, [id]: (this.skillPoints[id] ?? 0) + 1 };
    this.render();
    this.trigger("points:left", this.pointsLeft);
  }

  async apply() {
    const { skillPoints } = this;
    if (this.pointsUsed === 0) return;
    const reply = await this.send("fightPoints.upLevelBulk", { skillPoints });
    if (!reply) return;
    // The reply may leave out some of the skills.
    this.initialSkillPoints = { ...this.#levels, ...levelsOf(reply.fight_skills) };
    this.skillPoints = {};
    this.render();
    if (this.pointsLeft < 1) this.jsBack();
    // In a row of popups the next one follows at once.
    if (!this.options.onBack) this.showMessage(wordsOf(reply, "Skills updated"));
  }
}

const levelsOf = (
  skills: readonly {
    readonly UserFightSkill: { readonly fight_skill_type_id: number; readonly level: number };
  }[],
): Points =>
  Object.fromEntries(
    skills.map(({ UserFightSkill: { fight_skill_type_id: id, level } }) => [id, level]),
  );
