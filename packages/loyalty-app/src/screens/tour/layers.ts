/** What lies over what. Layers order siblings. */
export const layers = {
  /** What isn't lit, and the dark over it */
  dimmed: 98,
  /** A bar of its own, which dims its content itself */
  bar: 99,
  lit: 201,
};
