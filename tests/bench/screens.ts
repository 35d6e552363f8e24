import { median, middle } from "./median";

const current = () => document.querySelector<HTMLElement>(".js-current-screen");

/** Resolves at the first change of the page after which the condition holds. */
const until = (condition: () => boolean) =>
  new Promise<void>((resolve) => {
    const observer = new MutationObserver(() => {
      if (!condition()) return;
      observer.disconnect();
      resolve();
    });
    observer.observe(document.body, { attributes: true, childList: true, subtree: true });
  });

const isComplete = () => !current()?.querySelector("[aria-busy=true]");

/** Milliseconds from the taps on entries of the open side menu to their content, and for a trip to the server. */
export async function measureEntries(screens: readonly string[]) {
  const openings: number[] = [];
  const trips: number[] = [];
  for (const screen of screens) {
    const before = current();
    const shown = until(() => current() !== before && isComplete());
    const start = performance.now();
    document.querySelector<HTMLElement>(`#js-menu [data-screen-id="${screen}"]`)?.click();
    await shown;
    const end = performance.now();
    await fetch("./", { method: "HEAD", cache: "no-store" });
    openings.push(end - start);
    trips.push(performance.now() - end);
  }
  return { opening: middle(openings), trip: middle(trips) };
}

/** Opens a screen over the current one and goes back, as taps do. */
async function visitsOf(screen: string) {
  const home = current();
  const link = document.createElement("button");
  link.className = "js-goto-dialog";
  link.dataset.screenId = screen;
  const open = async (isComplete: () => boolean) => {
    const shown = until(() => current() !== home && isComplete());
    home?.firstElementChild?.append(link);
    link.click();
    link.remove();
    await shown;
  };
  const back = async () => {
    const left = until(() => current() === home);
    current()?.querySelector<HTMLElement>(".js-back")?.click();
    await left;
  };
  await open(() => true);
  // The first visit waits for the module and the data.
  await new Promise((resolve) => setTimeout(resolve, 500));
  const markup = current()?.innerHTML ?? "";
  const parts = current()?.querySelectorAll("*").length;
  await back();
  return {
    home,
    markup,
    back,
    open: () => open(() => current()?.querySelectorAll("*").length === parts),
  };
}

/** Milliseconds to open the screen, and to put the same markup in its place without any client. */
export async function measureOpening(screen: string) {
  const { home, markup, open, back } = await visitsOf(screen);
  const opening = await median(open, { after: back });

  const copy = document.createElement("div");
  const insert = () => {
    home?.toggleAttribute("hidden", true);
    home?.after(copy);
    copy.innerHTML = markup;
  };
  const remove = () => {
    copy.remove();
    home?.toggleAttribute("hidden", false);
  };
  return { opening, inserting: await median(insert, { after: remove }) };
}

export async function visit(screen: string, times: number) {
  const { open, back } = await visitsOf(screen);
  for (let time = 0; time < times; time += 1) {
    await open();
    await back();
  }
}
