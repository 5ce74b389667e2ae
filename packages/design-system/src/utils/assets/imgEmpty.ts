import type { DrawingProps } from '../../drawing/shape';

/** Stands for a product without a picture: a box of medicine and two pills. */
export const imgEmpty: DrawingProps = {
  box: [96, 96],
  shapes: [
    { d: 'M22 30h44a4 4 0 0 1 4 4v40a4 4 0 0 1-4 4H22a4 4 0 0 1-4-4V34a4 4 0 0 1 4-4z', fill: '#EDEEF2' },
    { d: 'M18 34l6-12h40l6 12z', fill: '#D5D7E0' },
    { d: 'M40 46h8v8h8v8h-8v8h-8v-8h-8v-8h8z', fill: '#FFFFFF' },
    { d: 'M62 66h18a7 7 0 0 1 0 14H62a7 7 0 0 1 0-14z', fill: '#CFD0D8', stroke: '#FFFFFF', strokeWidth: 2 },
    { d: 'M71 66v14', stroke: '#FFFFFF', strokeWidth: 2 },
  ],
};
