/** So many people can run a corporation together. */
export const mostManagers = 3;
