/** No request of app or package takes longer. Enough for an order: one that times out here may still be placed. */
export const TIME_LIMIT = 60_000;
