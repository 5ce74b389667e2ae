import glyphs from './glyphs.json';
import { circle, picture, scene } from './picture';
import { ZoltThemeDefault } from './theme';

const { brands, greys, status } = ZoltThemeDefault.colorsZolt;

const confetti = [
  { d: 'M14 20l6 5M99 16l-6 6M8 58h7M99 62l7 3M28 84l4-6M84 88l-3-7', stroke: brands.yellow, strokeWidth: 3 },
  { d: `${circle(30, 8, 3)}${circle(104, 40, 3)}${circle(12, 74, 2.5)}`, fill: brands.pink },
  { d: `${circle(82, 6, 2.5)}${circle(6, 38, 3)}${circle(97, 80, 3)}`, fill: brands.primary },
];

const done = picture({
  box: [113, 93],
  shapes: [
    ...confetti,
    { d: circle(56.5, 47, 34), fill: status.successLight },
    { d: circle(56.5, 47, 26), fill: status.successDark },
    { d: 'M45 48l8 8 16-17', stroke: greys.white, strokeWidth: 6 },
  ],
});

/** The pictures that several screens of the programme share. */
export const Illustrations = {
  /** Something has worked. */
  Done: done,
  DoneFilled: done,
  /** What has been chosen */
  checkGreen: picture({ box: [24, 24], shapes: [{ d: glyphs['check-circle'], fill: status.successDark }] }),
  /** Something has failed. */
  ErrorClose: picture({
    box: [48, 48],
    shapes: [
      { d: circle(24, 24, 24), fill: status.errorLight },
      { d: circle(24, 24, 18), fill: status.error },
      { d: 'M18 18l12 12M30 18L18 30', stroke: greys.white, strokeWidth: 4 },
    ],
  }),
  /** The programme doesn't answer. */
  ApiError: scene('mobile-alt', 'exclamation-triangle', status.error),
  /** No reward is left. */
  NoPrize: scene('gift', 'search'),
  SuccessWithdrawn: picture({
    box: [40, 40],
    shapes: [
      { d: circle(20, 20, 20), fill: greys.white },
      { d: glyphs.trophy, fill: brands.purpleDark, transform: 'translate(8 8)' },
    ],
  }),
  Avatar: picture({
    box: [40, 40],
    shapes: [
      { d: circle(20, 20, 20), fill: brands.primaryLight },
      {
        d: 'M20 22c-8 0-13 4.500-13.500 10.600a18 18 0 0 0 27 0C33 26.500 28 22 20 22z',
        fill: brands.purple,
      },
      { d: circle(20, 14.5, 7), fill: brands.secondary },
    ],
  }),
  Chat: picture({
    box: [24, 24],
    shapes: [
      {
        d: 'M4 3h16a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H9l-5 4v-4a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z',
        fill: greys.white,
      },
      {
        d: `${circle(7.5, 10.5, 1.4)}${circle(12, 10.5, 1.4)}${circle(16.5, 10.5, 1.4)}`,
        fill: brands.secondary,
      },
    ],
  }),
};
