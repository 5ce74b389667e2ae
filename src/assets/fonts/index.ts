/** Phone builds carry their fonts; only a browser has to be told of them. */
export function registerFonts(): void {}
