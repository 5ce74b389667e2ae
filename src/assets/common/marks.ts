/*
 * Draws rating stars, store pins, a chat mark and partner badges. Small builders fix the box and
 * shape of each family, and the entries differ by paint and sign.
 */
import { glyphs as g } from '../glyphs';
import { disc, type Paint, type Picture } from '../picture';

const GOLD = '#E6A21A';
/**
 * Covers the part of the star left of x 12, the middle of its 24 box.
 */
const LEFT_HALF = 'M12 2.1v15.9l-5 2.6a.53.53 0 0 1-.8-.6l1-5.4L3 10.7a.53.530 0 0 1 .3-.9l5.5-.8z';

const star = (fill: Paint | undefined, stroke: Paint, ...more: Picture['layers']): Picture => ({
  box: [24, 24],
  layers: [{ d: g.star, fill, stroke, strokeWidth: 1.5 }, ...more],
});

/**
 * The half star is an empty outline with the gold half laid over it.
 */
export const stars = {
  ratingsStarFull: star(GOLD, GOLD),
  ratingsStarHalf: star(undefined, GOLD, { d: LEFT_HALF, fill: GOLD }),
  ratingsStarEmpty: star(undefined, GOLD),
  ratingsStarTransparent: star('shade', 'shade'),
};

const PIN = 'M20 2C10.6 2 3 9.4 3 18.6 3 30 20 46 20 46s17-16 17-27.4C37 9.4 29.4 2 20 2z';

/**
 * The sign's 24 units shrink by .83 to about 20, so a shift of 10 centres it across the 40 box.
 */
const storePin = (fill: Paint, inside: Paint, sign: string): Picture => ({
  box: [40, 48],
  layers: [
    { d: PIN, fill, stroke: 'paper', strokeWidth: 2 },
    { d: sign, stroke: inside, strokeWidth: 2, transform: 'translate(10 8) scale(.83)' },
  ],
});

/**
 * Selection swaps the cross for a check and changes the paint.
 */
export const storePins = {
  newStorePin: storePin('brand', 'paper', g.cross),
  newStorePinSelected: storePin('brandDark', 'paper', g.check),
  newStorePinWithoutStockNotSelected: storePin('warning', 'paper', g.cross),
  newStorePinWithoutStockSelected: storePin('ink', 'paper', g.check),
};

/**
 * Scaling thins the receiver's stroke too, from 3 to 1.2.
 */
export const whatsapp: Picture = {
  box: [24, 24],
  layers: [
    { d: 'M7.9 20A9 9 0 1 0 4 16.1L2 22z', stroke: '#128C4A', strokeWidth: 1.75 },
    { d: g.phone, stroke: '#128C4A', strokeWidth: 3, transform: 'translate(7.6 7) scale(.4)' },
  ],
};

/** The loyalty programme's partners. */
export const partners = {
  calmiQuorZolt: disc(g.pill, '#008094'),
  calmiTovZolt: disc(g.cross, '#EB0017'),
  casteli: disc(g.store, '#7A4B1D'),
  pomarDoce: disc(g.leaf, '#2E8B3D'),
  ultri: disc(g.zap, '#E8710A'),
};
