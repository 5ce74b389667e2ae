export interface Region {
  branchId: number;
  branchStockId: number;
  states: string[];
  /** Prices are the catalogue's times this. */
  priceFactor: number;
}

/** Prices and stock differ by these; the first one holds while a customer's place is unknown. */
export const regions: [Region, ...Region[]] = [
  { branchId: 1, branchStockId: 101, states: ['SP'], priceFactor: 1 },
  { branchId: 2, branchStockId: 201, states: ['RJ', 'ES', 'MG'], priceFactor: 1.02 },
  { branchId: 3, branchStockId: 301, states: ['PR', 'SC', 'RS'], priceFactor: 0.98 },
  {
    branchId: 4,
    branchStockId: 401,
    states: ['DF', 'GO', 'MT', 'MS', 'TO', 'RO', 'AC', 'AM', 'RR', 'PA', 'AP'],
    priceFactor: 1.05,
  },
  {
    branchId: 5,
    branchStockId: 501,
    states: ['BA', 'SE', 'AL', 'PE', 'PB', 'RN', 'CE', 'PI', 'MA'],
    priceFactor: 1.03,
  },
];

export const regionOfState = (state: string) =>
  regions.find(({ states }) => states.includes(state)) ?? regions[0];

export const regionOfPair = (pair: { branchId: number } | null | undefined) =>
  regions.find(({ branchId }) => branchId === pair?.branchId);
