/*
 * Leads the player from the menu to a job, through one round of work and on to the award. A tap
 * follows a step's next, while being hired or fired and the outcome of work arrive as events in
 * hears, which pick the step that fits. The saved numbers are not one rising scale: 20 to 24
 * belong to resigning, after which the player returns to working at 6. So task compares ranges of
 * them with the employment it learns, and where it returns nothing the resume table decides.
 */
import { isEmployed } from "../../requests/work";
import type { Family } from "../family";
import { collectsAward } from "../quest-steps";
import { noAction, type Step } from "../step";
import type { Tutor } from "../tutor";

/**
 * Shared by the first search for a job and the one after resigning. Both go on to job-5, which has
 * no next of its own: the job:hired event carries the player on from there.
 */
const professions: Step = {
  on: "job/job-center",
  at: ".js-goto-vacancies",
  isEach: true,
  next: "tutor/job-tutor/job-5",
};

/** So long the player sees where the way out of the tutorial is from now on. */
const lookAround = 1000;

/** The menu lists the latest quest that has ended, which may be another. */
async function openJobQuest(tutor: Tutor): Promise<void> {
  // Waits until the quest has finished, since only then is there an id to open. Without an id no
  // dialog opens, yet the guide still goes on to job-11.
  const { id } = await tutor.whenFinished("tutorial_job");
  if (id) tutor.app.screens.dialog("quests/quest", { questId: id });
}

/** Finds a job and works in it. */
export const job: Family = {
  id: "tutorial_job",
  quest: "tutorial_job",
  endsWhen: "completed",
  start: ["quests", "tutor/job-tutor/job-1"],
  page: "/scr/job",
  award: ["job", "tutor/job-tutor/job-10"],
  async task(tutor, { saved, isDone }) {
    // Work counts as done from 8 to 19 only: 9 passes, while 21 is higher but means that the
    // player is resigning.
    const hasWorked = saved >= 8 && saved < 20;
    // Once work is saved, the resume table knows better: 9 goes on at job-10. If the quest is done
    // but the number lags behind, say at 6, the player skips working and lands at job-9.
    if (isDone || hasWorked) return hasWorked ? undefined : ["job", "tutor/job-tutor/job-9"];
    // Without a job no saved number helps, so even 6 or 24 leads back to the job center.
    if (!isEmployed(await tutor.learn("work.current", {})))
      return ["job/job-center", "tutor/job-tutor/job-4"];
    // Nobody may have learnt that the player is hired.
    if (saved <= 5) tutor.save(5);
    // The player has a job here. Up to 6 the work is still to do, and from 22 on the old job was
    // given up, so that this one is new. 20 and 21 return nothing, and the resume table sends them
    // on with resigning.
    return saved <= 6 || saved >= 22 ? ["job", "tutor/job-tutor/job-6"] : undefined;
  },
  steps: {
    "tutor/job-tutor/job-1": {
      at: ".c-header__menu-button",
      quest: "tutorial_job",
      instead: noAction,
      next: "tutor/job-tutor/job-2",
    },
    "tutor/job-tutor/job-2": {
      in: "menu",
      at: ".js-tutor-economics",
      says: "TUTOR_JOB_2_MSG",
      quest: "tutorial_job",
      saves: 2,
      instead: noAction,
      next: "tutor/job-tutor/job-3",
    },
    "tutor/job-tutor/job-3": {
      in: "menu",
      group: "economics",
      at: ".js-tutor-job",
      saves: 3,
      instead: ({ app }) => app.screens.main("job/job-center"),
      next: "tutor/job-tutor/job-4",
    },
    "tutor/job-tutor/job-4": { ...professions, says: "tutor-job-about", saves: 4 },
    "tutor/job-tutor/job-5": {
      on: "job/vacancies",
      at: [".js-accept-vacancy", ".c-header__menu-button"],
      isEach: true,
      saves: 4,
    },

    // A company that can't pay for work is left for another.
    "tutor/job-tutor/job-resign-1": {
      on: "common/info-popup",
      says: "tutor-job-resign",
      saves: 20,
      // The next step stands on the job screen, so the popup has to go first.
      instead: (tutor) => tutor.closePopups(),
      next: "tutor/job-tutor/job-resign-2",
    },
    "tutor/job-tutor/job-resign-2": {
      on: "job",
      at: ".js-resign",
      says: "TUTOR_JOB_RESIGN_2_MSG",
      saves: 21,
      next: "tutor/job-tutor/job-resign-3",
    },
    "tutor/job-tutor/job-resign-3": {
      on: "common/confirmation-popup",
      at: ".js-confirm",
      says: "TUTOR_JOB_RESIGN_3_MSG",
      saves: 22,
    },
    "tutor/job-tutor/job-resign-5": {
      ...professions,
      says: "TUTOR_JOB_RESIGN_5_MSG",
      saves: 24,
    },

    "tutor/job-tutor/job-6": {
      on: "job",
      at: ".js-work",
      says: "TUTOR_JOB_6_MSG",
      energy: 10,
      saves: 6,
    },
    "tutor/job-tutor/job-8": {
      on: "job/job-done",
      at: "button.js-back",
      says: "TUTOR_JOB_8_MSG",
      saves: 8,
      // Replaces the button's own action: the guide stops the tap and this opens the job screen,
      // where job-9 stands. From here on the player may also skip the tutorial.
      instead(tutor) {
        tutor.canSkip = true;
        tutor.app.screens.main("job");
      },
      next: "tutor/job-tutor/job-9",
    },
    "tutor/job-tutor/job-9": {
      on: "job",
      at: ".c-header__menu-button",
      says: "tutor-job-8",
      adds: "tutor-job-8-bold",
      offersEnd: true,
      savesAtOnce: 9,
      // The guide leads to job-10 only after both waits, so the menu step never comes before the
      // quest has finished.
      async instead(tutor) {
        await tutor.pause(lookAround);
        await tutor.whenFinished("tutorial_job");
      },
      next: "tutor/job-tutor/job-10",
    },
    "tutor/job-tutor/job-10": {
      in: "menu",
      at: [".js-tutor-quest", ".js-tutor-quests"],
      says: "TUTOR_JOB_10_MSG",
      page: "/scr/job/job-done",
      saves: 10,
      instead: openJobQuest,
      next: "tutor/job-tutor/job-11",
    },
    "tutor/job-tutor/job-11": {
      ...collectsAward,
      says: "TUTOR_JOB_11_MSG",
      milestone: "tutorial_job_award",
      saves: 11,
    },
  },
  resume: {
    1: ["quests", "tutor/job-tutor/job-1"],
    2: ["quests", "tutor/job-tutor/job-2"],
    3: ["quests", "tutor/job-tutor/job-3"],
    4: "ask",
    5: ["job", "tutor/job-tutor/job-6"],
    6: "ask",
    8: ["job", "tutor/job-tutor/job-9"],
    9: ["job", "tutor/job-tutor/job-10"],
    10: ["job", "tutor/job-tutor/job-10"],
    11: "ask",
    20: ["job", "tutor/job-tutor/job-resign-2"],
    21: ["job", "tutor/job-tutor/job-resign-2"],
    22: ["job/job-center", "tutor/job-tutor/job-resign-5"],
    23: ["job/job-center", "tutor/job-tutor/job-resign-5"],
    24: ["job", "tutor/job-tutor/job-6"],
  },
  hears: {
    "job:hired"(tutor) {
      // Saved before leading on: 4 would have to ask the server again, while 5 resumes directly at
      // the work button.
      tutor.save(5);
      tutor.lead("tutor/job-tutor/job-6");
    },
    "job:fired"(tutor) {
      const { screens } = tutor.app;
      // Whoever changes jobs has another one at once.
      if (screens.fullScreen?.id === "job/vacancies") return tutor.lead("tutor/job-tutor/job-6");
      // Clears the popups and opens the job center before leading to job-resign-5, whose target is
      // on that screen. The step that confirms resigning has no next and relies on this.
      tutor.closePopups();
      screens.main("job/job-center");
      tutor.lead("tutor/job-tutor/job-resign-5");
    },
    "job:worked": (tutor) => tutor.lead("tutor/job-tutor/job-8"),
    "job:worked:error": (tutor) => tutor.lead("tutor/job-tutor/job-resign-1"),
  },
};
