/** Shapes of medicines in one colour, so that the app can give them another. */
const shapes = {
  comprimido: {
    label: 'Comprimido',
    path: 'M24 6a18 18 0 1 1 0 36a18 18 0 0 1 0-36ZM11 22v4h26v-4Z',
  },
  capsula: {
    label: 'Cápsula',
    path: 'M14 14a11 11 0 0 1 15.6 0l4.4 4.4a11 11 0 0 1-15.6 15.6L14 29.600a11 11 0 0 1 0-15.600ZM24 19.600 19.600 24l7.300 7.300a6.200 6.200 0 0 0 4.400-4.400Z',
  },
  gotas: { label: 'Gotas', path: 'M24 5c8 10 12 16 12 22a12 12 0 0 1-24 0c0-6 4-12 12-22Z' },
  xarope: {
    label: 'Xarope',
    path: 'M18 5h12v7h-2v4c5 2 7 5 7 10v14a3 3 0 0 1-3 3H16a3 3 0 0 1-3-3V26c0-5 2-8 7-10v-4h-2ZM17 27v9h14v-9Z',
  },
  pomada: { label: 'Pomada', path: 'M13 6h22l-4 27H17ZM19 36h10v7H19Z' },
};

export const medicines = Object.entries(shapes).map(([name, { label }]) => ({ name, label }));

export function drawMedicine(name: string): string | undefined {
  const shape = Object.entries(shapes).find(([known]) => known === name)?.[1];
  return (
    shape &&
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48" width="96" height="96"><path fill-rule="evenodd" d="${shape.path}"/></svg>`
  );
}
