/** How many characters a password may have. */
export const SHORTEST_PASSWORD = 6;
export const LONGEST_PASSWORD = 14;
