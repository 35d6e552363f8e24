/*
 * Lets a visitor in by name and password or by a token, and gives a device its guest account. The
 * first two ways both end in the same welcome, which signs the visitor in. A quick start signs
 * nobody in: it returns a name and password to sign in with.
 */
import type { ReplyOf } from "../../client/scripts/requests";
import { said } from "../words/said";
import type { Player } from "../world/player";
import { Refusal } from "../world/refusal";
import { type OpenAnswers, text, type Visitor } from "./answer";

export const signIn: OpenAnswers = {
  auth({ login, password }, visitor) {
    const player = visitor.world.playerNamed(text(login));
    // An unknown name leaves undefined here, which equals no text, so it gets the same refusal as
    // a wrong password.
    if (player?.password !== text(password)) throw new Refusal(said("COMMON_WRONG_AUTH"));
    return welcome(player, visitor);
  },

  auth_token({ auth_token }, visitor) {
    const player = visitor.world.players.find(({ token }) => token === text(auth_token));
    if (!player) throw new Refusal(said("Session expired"));
    return welcome(player, visitor);
  },

  quickStart({ device_uuid }, { world, locale }) {
    const device = text(device_uuid);
    // Guests are kept by device, so there is none without its id.
    if (!device) throw new Refusal();
    const { name, password } = world.guestOn(device, locale);
    return { user_login: name, user_pass: password };
  },

  logout(_, visitor) {
    visitor.signOut();
    return {};
  },

  "user.passwordRecovery"() {
    throw new Refusal(said("The local game sends no mail"));
  },
};

function welcome(player: Player, visitor: Visitor): ReplyOf<"auth"> {
  // Both refusals come before signing in, so a refused visitor is not signed in.
  if (!visitor.isUpToDate) throw new Refusal("INCORRECT_CLIENT_VERSION");
  if (player.isBanned) throw new Refusal("User banned", 403);
  visitor.signIn(player);
  // Whoever has left before choosing an award is asked again.
  if (player.awards.length > 0) player.notify({ type: "levelup_notify" });
  return {
    userId: player.id,
    level: player.level,
    cityName: player.city.name,
    locale: player.locale,
    trigger_tutorial: player.tutorial === "wanted",
    registration_bonus: player.welcomeGifts.length > 0,
    quick_reg_lock: player.settings.isLocked,
  };
}
