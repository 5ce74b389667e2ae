/** In preparation, invoiced or on its way. */
const underWay = [1, 2, 3];

/** Whether an order is under way: until it has come, the next ones stay as they are. */
export const isUnderWay = (tracking?: { scenary?: number | null } | null): boolean =>
  underWay.includes(tracking?.scenary ?? 0);
