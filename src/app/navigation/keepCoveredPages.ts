/** Phones keep covered pages as they are. */
export function keepCoveredPages(): void {}
