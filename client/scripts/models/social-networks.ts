/** The social networks that players may sign in with, by what they are called. */
export const socialProviders = {
  vk: "Vkontakte",
  fb: "Facebook",
  google: "Google+",
} as const;

export type NetworkName = keyof typeof socialProviders;
