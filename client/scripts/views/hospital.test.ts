/*
 * Runs the hospital screen against a scripted server and checks what the player sees, what is sent
 * and which events follow. `service` builds a reply from the ids of injuries, and
 * `startAtHospital` opens the screen and notes the healing events. The replies listed for
 * `hospital.service` are used in order: the first when the screen opens, the next when it loads
 * anew after a healing or a change of health.
 */
import { expect, it } from "vitest";
import { reactTo } from "../controllers/live-events";
import { fine, later, refusal, type Script } from "../controllers/test-server";
import type { HospitalService } from "../requests/replies/hospital";
import { everythingOpened, shown, startApp, tap, texts } from "../test-app";

/**
 * An id doubles as the cost of its healing, and a single injury makes the health low. So
 * `service(12, 9)` has two injuries that cost 12 and 9, and `service()` is a healthy player.
 */
const service = (...injuries: number[]): HospitalService => ({
  heal_hp_cost: { HealCost: { heal_hp_price: 20 } },
  User: {
    low_hp: injuries.length > 0,
    traumas: Object.fromEntries(injuries.map((id) => [id, { msg: `<b>${id}</b>`, healCost: id }])),
  },
});

async function startAtHospital(script: Script) {
  // Both ways of healing succeed by default; the test's script is spread last, so its entries
  // replace these.
  const client = await startApp({
    "hospital.service.healFullHP": [fine],
    "hospital.service.healTrauma": [fine],
    ...script,
  });
  const heard: string[] = [];
  for (const event of ["hospital:full_healed", "hospital:trauma_healed"] as const)
    client.app.vent.on(event, () => heard.push(event));
  client.app.screens.main("hospital");
  await everythingOpened();
  return { ...client, heard };
}

const injuries = () => shown(".js-heal-trauma").map(({ dataset }) => dataset.traumaId);

it("heals one injury, and says so once the others are there", async () => {
  const reload = later<"hospital.service">();
  const client = await startAtHospital({
    "hospital.service": [{ body: service(12, 9) }, reload.said],
  });
  // The ids come back as 9 and 12, though given the other way round, because JavaScript lists
  // integer keys in rising order. No bold text may sit inside other bold text, though each `msg`
  // brings its own tags.
  expect([injuries(), texts("b b")]).toEqual([["9", "12"], []]);
  await tap("[data-trauma-id='9']");
  expect(client.actions()).toEqual(["hospital.service.healTrauma"]);
  // The healing is accepted but the new data is still held back: until it comes, the button stays
  // busy and the event waits.
  expect([client.heard, shown("[aria-busy=true].js-heal-trauma").length]).toEqual([[], 1]);
  reload.say({ body: service(12) });
  await everythingOpened();
  expect([client.heard, injuries()]).toEqual([["hospital:trauma_healed"], ["12"]]);
});

it("goes on when it can't load anew after a healing, and does so after the next one", async () => {
  // The `undefined` makes the load after the first healing fail. The event is told all the same,
  // and the old injury stays in the list until the second healing brings fresh data.
  const client = await startAtHospital({
    "hospital.service": [{ body: service(9) }, undefined, { body: service() }],
  });
  await tap(".js-heal-full-hp");
  expect(client.heard).toEqual(["hospital:full_healed"]);
  expect(client.open()).toEqual(["hospital", "common/connection-error-popup"]);
  await tap(".js-ok");
  expect(injuries()).toEqual(["9"]);
  await tap(".js-heal-trauma");
  expect(injuries()).toEqual([]);
});

it("tells why it could not heal", async () => {
  const client = await startAtHospital({
    "hospital.service": [{ body: service(9) }],
    "hospital.service.healTrauma": [refusal("Too expensive")],
  });
  await tap(".js-heal-trauma");
  expect([texts(".js-msg"), client.heard]).toEqual([["Too expensive"], []]);
});

// The first three go straight to the server object and the last feeds in a live event. None of
// them passes through the hospital view, which has to notice the change by itself.
it.each<[string, (client: Awaited<ReturnType<typeof startAtHospital>>["app"]) => void]>([
  ["eating", ({ server }) => void server.call("inventory.eat", { itemId: 7 })],
  ["taking something off", ({ server }) => void server.call("inventory.putOff", { itemId: 7 })],
  ["throwing clothes away", ({ server }) => void server.call("inventory.remove", { itemId: 7 })],
  ["an event", (app) => reactTo({ type: "health_notify", level: 5 }, app)],
])("offers first aid as soon as %s has changed the player's health", async (_, change) => {
  const { app } = await startAtHospital({
    "hospital.service": [{ body: service() }, { body: service(9) }],
    "inventory.eat": [fine],
    "inventory.putOff": [fine],
    "inventory.remove": [fine],
  });
  // No first aid is offered at the start, so a button found later can only come from the second
  // reply.
  expect(shown(".js-heal-full-hp")).toEqual([]);
  change(app);
  await everythingOpened();
  expect(shown(".js-heal-full-hp")).toHaveLength(1);
});

it("has nothing to do for the healthy", async () => {
  const { actions } = await startAtHospital({ "hospital.service": [{ body: service() }] });
  expect(shown(".c-btn:not(:disabled)")).toEqual([]);
  await tap(".c-btn");
  expect(actions()).toEqual([]);
});
