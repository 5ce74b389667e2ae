/** How an order is named to its page: a link knows only the number. */
export interface OrderParams {
  id?: number;
  idString?: string;
}

/** The back end's integers end here; longer numbers go as text. */
const LARGEST_INTEGER = 2 ** 31 - 1;

export function orderNumber({ id = 0, idString }: OrderParams) {
  if (!idString && id <= LARGEST_INTEGER) return { orderId: id, orderIdString: null };
  return { orderId: null, orderIdString: idString || String(id) };
}
