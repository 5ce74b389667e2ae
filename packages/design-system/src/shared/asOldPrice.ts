import { withSpokenPrefix } from './withSpokenPrefix';

/** Properties of the `Text` with a price that holds no more. That it is struck through, nobody hears. */
export const asOldPrice = (price: string) => withSpokenPrefix('Preço anterior:', price);
