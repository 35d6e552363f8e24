/** The stages of an uprising, by the numbers of the game server. */
export const rebelStatus = { AGITATION: 1, PREPARE_COMBAT: 2, COMBAT: 3, ENDED: 4 } as const;
