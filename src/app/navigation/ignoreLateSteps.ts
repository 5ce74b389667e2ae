/** Phones keep no history beside the app's own. */
export function ignoreLateSteps(): void {}
