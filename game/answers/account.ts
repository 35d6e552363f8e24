/*
 * Answers the requests by which players see and change their own account. Options arrive as
 * untyped form data, are turned into strings, and mostly go straight to the player's settings,
 * which apply the rules and throw a refusal where a change isn't allowed. Handlers that change
 * something reply with an empty object, so the client has to ask again for new values. Prices and
 * notice titles are put into the client's shape by the helpers at the end.
 */
import { type Said, said, translated } from "../words/said";
import { languages } from "../world/account-settings";
import type { Price } from "../world/purse";
import { Refusal } from "../world/refusal";
import { type Answers, text } from "./answer";
import { portraits } from "./registration";

export const account: Answers = {
  quick_reg_unlock(_, { settings }) {
    settings.putOffLock();
    return {};
  },

  "user.take_tutorial"(_, player) {
    player.tutorial = "begun";
    return {};
  },

  "user.email": (_, { email = "" }) => ({ email }),

  "user.changeEmail"({ email }, { settings }) {
    settings.changeEmail(text(email));
    return {};
  },

  "user.changePassword"({ old_password, passwd, passwd_confirm }, { settings }) {
    // A missing option becomes an empty string. Guests who were never told their password send an
    // empty old one, and the settings decide whether that will do.
    settings.changePassword(text(old_password), text(passwd), text(passwd_confirm));
    return {};
  },

  "user.usernameChangeInfo": (_, { settings }) => ({ new_username: priceOf(settings.namePrice) }),

  "user.changeUsername"({ username }, { settings }) {
    settings.rename(text(username));
    return {};
  },

  "user.changeAvatarPrice": (_, { settings }) => ({ avatar: priceOf(settings.avatarPrice) }),

  "user.changeAvatar"({ avatar }, { settings }) {
    // Only the portraits offered at registration can be worn, so a made-up address never reaches
    // the settings.
    const portrait = portraits.find(({ avatar_data }) => avatar_data === text(avatar));
    if (!portrait) throw new Refusal(said("AVATAR_EMPTY_AVATAR_ERROR"));
    settings.wearFace(portrait.avatar_data);
    return {};
  },

  "user.notificationSettings": (_, { settings, locale }) => ({
    types: [...settings.notices].map(([type, isActive]) => ({
      type,
      title: translated(notices[type] ?? type, locale),
      isActive,
    })),
  }),

  "user.setNotificationSettings"({ settings: changes }, { settings }) {
    // A missing option or a plain string holds no pairs of type and state.
    if (typeof changes !== "object") throw new Refusal();
    // Types that the player doesn't have are passed over, and those not sent keep their state.
    // Only "1" switches a notice on: "0", "true" or anything else switches it off.
    for (const [type, isOn] of Object.entries(changes))
      if (settings.notices.has(type)) settings.notices.set(type, isOn === "1");
    return {};
  },

  "user.languages": (_, { locale }) => ({ languages, locale }),

  "user.setLanguage"({ localization }, player) {
    player.settings.speak(text(localization));
    return {};
  },
};

/**
 * Titles by type of notice. A type without an entry here is shown under its bare name.
 */
const notices: Readonly<Record<string, Said>> = {
  messages: said("New messages"),
  energy: said("Energy has recovered"),
  fights: said("Fights in your city"),
};

const priceOf = ({ amount, currency }: Price) => ({ price: amount, currency });
