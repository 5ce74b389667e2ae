import { type Layer, type Paint, type Picture, stage } from '../picture';

/** The hand at the left: four fingers, the thumb, and the palm with the wrist. */
const HAND =
  'M68 65.5L71.5 42.5M77 65.5L83 37M85.5 67.5L93 40M93 71.5L100.5 50M66 77L56 59.5M69 65L93 71C92 82 84 91 76 99L67 112 55 104 64 91C67 86 66 80 66 76z';
const SLEEVE = 'M54.5 95.5L74.5 109.5 60 131H30z';

/** What a wider line leaves around the hand is its outline. */
const arm = (sleeve: Paint, transform?: string): Layer[] => [
  { d: HAND, fill: 'brandDark', stroke: 'brandDark', strokeWidth: 12.4, transform },
  { d: HAND, fill: 'paper', stroke: 'paper', strokeWidth: 6.4, transform },
  { d: SLEEVE, fill: sleeve, stroke: 'brandDark', strokeWidth: 3.2, transform },
];

/** Two people's hands that meet. */
export const highFive: Picture = {
  box: stage.box,
  layers: [
    ...stage.layers,
    ...arm('accent', 'translate(200 0) scale(-1 1)'),
    ...arm('brand'),
    { d: 'M100 8v10M80 12l4 9M120 12l-4 9', stroke: 'accent', strokeWidth: 3 },
  ],
};
