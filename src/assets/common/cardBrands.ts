/*
 * Draws the marks of payment cards as small vector pictures of one common size. Each entry calls
 * card, which lays a coloured ground and puts the mark's own layers over it; lettering goes
 * through letters, so its line width is the same from mark to mark.
 */
import type { Layer, Paint, Picture } from '../picture';

/**
 * A rectangle 34 wide and 24 high with corners of radius 3: the top edge runs from 3 to 31, and
 * the arc ends at 34.
 */
const CARD = 'M3 0h28a3 3 0 0 1 3 3v18a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z';

/**
 * The ground comes first so that it lies beneath. The order of the other arguments matters too:
 * the orange overlap of mastercard comes after both circles.
 */
const card = (ground: Paint, ...layers: Layer[]): Picture => ({
  box: [34, 24],
  layers: [{ d: CARD, fill: ground }, ...layers],
});

/**
 * Open strokes without a fill, measured in units of the 34 by 24 box.
 */
const letters = (d: string, stroke: Paint): Layer => ({ d, stroke, strokeWidth: 1.7 });

/** Marks of the accepted cards, as small cards. */
export const cardBrands = {
  amex: card(
    '#1F72CD',
    letters(
      'M5 15l2.3-6 2.3 6M5.8 13h3M12 15V9l2.4 3.5L16.8 9v6M23.5 9H19.7v6h3.8M19.7 12h3M25.5 9l4 6M29.5 9l-4 6',
      'paper',
    ),
  ),
  diners: card(
    '#EDF2F7',
    { d: 'M9 12a8 8 0 1 0 16 0 8 8 0 1 0-16 0', fill: '#0B5394' },
    { d: 'M15.5 6.7a5.6 5.6 0 0 0 0 10.6zM18.5 6.7a5.6 5.6 0 0 1 0 10.6z', fill: 'paper' },
  ),
  elo: card(
    '#1B1B1C',
    { d: 'M8.5 8.6a5 5 0 0 1 6-1', stroke: '#FFCB05', strokeWidth: 2.2 },
    { d: 'M15.8 9.5a5 5 0 0 1 .4 3.8', stroke: '#00A4E0', strokeWidth: 2.2 },
    { d: 'M8 14.8a5 5 0 0 0 6.5 1.8', stroke: '#EF4123', strokeWidth: 2.2 },
    letters('M20.5 8v8M24 13.5a2.2 2.2 0 1 0 4.4 0 2.2 2.2 0 1 0-4.4 0', 'paper'),
  ),
  hipercard: card('#B3131B', letters('M13 7v10M13 12h8M21 7v10', 'paper')),
  jcb: card(
    '#EDF2F7',
    { d: 'M9 5h4v11a3 3 0 0 1-3 3H6V8a3 3 0 0 1 3-3z', fill: '#0B4EA2' },
    { d: 'M17 5h4v11a3 3 0 0 1-3 3h-4V8a3 3 0 0 1 3-3z', fill: '#C8102E' },
    { d: 'M25 5h4v11a3 3 0 0 1-3 3h-4V8a3 3 0 0 1 3-3z', fill: '#007B40' },
    {
      d: 'M10.8 9.4v4a1.4 1.4 0 0 1-2.8 0M19.2 10.2a2 2 0 1 0 0 3.4M23.8 9.4v5h2a1.2 1.2 0 0 0 0-2.5h-2h1.7a1.2 1.2 0 0 0 0-2.5z',
      stroke: 'paper',
      strokeWidth: 1.1,
    },
  ),
  mastercard: card(
    '#EDF2F7',
    { d: 'M6.5 12a6 6 0 1 0 12 0 6 6 0 1 0-12 0', fill: '#EB001B' },
    { d: 'M15.5 12a6 6 0 1 0 12 0 6 6 0 1 0-12 0', fill: '#F79E1B' },
    { d: 'M17 7.4a6 6 0 0 1 0 9.2 6 6 0 0 1 0-9.2z', fill: '#FF5F00' },
  ),
  visa: card(
    '#EDF2F7',
    letters(
      'M5 9l2.2 6L9.8 9M12.8 9l-.8 6M20 9.6c-3-1.6-5 .8-2.6 2.3 2.6 1.5.6 4.2-2.6 2.5M21.8 15l3.6-6 1.6 6M23.3 13h3',
      '#1A1F71',
    ),
  ),
};
