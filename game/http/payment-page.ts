import type { ServerResponse } from "node:http";
import type { World } from "../world/world";
import { escaped, sendPage } from "./small-page";

// The local game plays the page where browsers pay, and the bank behind it.

const page = "/paystation2/";
/** Where the payment ends, on the game server. */
const end = "/payments/xsolla/end";

const bankTakes = 60_000;

const answers = {
  pay: "Pay",
  wait: "Pay, but my bank takes a minute",
  refused: "Pay with a card that has no money",
};

/** Tells the client how it ended, in whichever way that hears. */
const lastWord = `<p>You can go back to the game.</p><script>
  const result = Object.fromEntries(new URLSearchParams(location.search));
  localStorage.setItem("postMessage", JSON.stringify(result));
  parent.postMessage(result, location.origin);
</script>`;

/** False when the address is none of the payment page's. */
export function playPaymentPage(
  { pathname, searchParams }: URL,
  response: ServerResponse,
  { calendar, now, payments }: World,
): boolean {
  if (pathname === end) {
    sendPage(response, "Paid", lastWord);
    return true;
  }
  if (pathname !== page) return false;
  const token = searchParams.get("access_token") ?? "";
  const answer = searchParams.get("answer");
  const payment = payments.onPage(token);
  if (!payment || payment.isCredited) {
    sendPage(response, "Payment", "<h1>This payment is over</h1>");
    return true;
  }
  const { title, dollars } = payment.bought;
  if (answer === "pay" || answer === "wait") {
    if (answer === "pay") payment.credit();
    else calendar.at(now() + bankTakes, () => payment.credit());
    response.writeHead(303, { Location: `${end}?status=success` }).end();
    return true;
  }
  const choices = Object.entries(answers).map(
    ([name, text]) =>
      `<a href="${page}?${escaped(String(new URLSearchParams({ access_token: token, answer: name })))}">${text}</a>`,
  );
  const trouble = answer === "refused" ? "<p><b>Your card was refused.</b></p>" : "";
  sendPage(
    response,
    "Payment",
    `<h1>$${dollars}</h1><p>${escaped(title)}. No real money is taken.</p>${trouble}${choices.join("")}`,
  );
  return true;
}
