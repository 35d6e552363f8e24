import { it } from "vitest";
import { openHome } from "../browser";

it("opens a new screen as soon as there is a connection again", async () => {
  const page = await openHome({ expectedErrors: [/^Error: screen|ERR_INTERNET_DISCONNECTED/] });
  const quest = page.getByText("Your first job");
  await page.context().setOffline(true);
  await quest.click();
  await page.getByText("Server connection error").waitFor();
  await page.getByRole("button", { name: "Ok" }).click();
  await page.context().setOffline(false);
  await quest.click();
  await page.getByRole("button", { name: "Accept the quest" }).waitFor();
});

it("starts anew for a part of the client that the browser has given up", async () => {
  const page = await openHome({ expectedErrors: [/^Error: screen|ERR_FAILED/] });
  const quest = page.getByText("Your first job");
  await page.route("**/assets/quest-*.js", (route) => route.abort());
  await quest.click();
  await page.getByText("Server connection error").waitFor();
  await page.getByRole("button", { name: "Ok" }).click();
  await page.unroute("**/assets/quest-*.js");

  const restart = page.waitForEvent("load");
  await quest.click();
  await restart;
  await quest.click();
  await page.getByRole("button", { name: "Accept the quest" }).waitFor();
});
