/** What the month's missions ask for, in reais, and the points that they pay. */
export const missions = [
  { id: 9101, purchaseValue: 60, amountPoints: 150 },
  { id: 9102, purchaseValue: 120, amountPoints: 300 },
  { id: 9103, purchaseValue: 200, amountPoints: 600 },
];
