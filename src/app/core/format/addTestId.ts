/** Marks an element for interface automation. */
export const addTestId = (testID: string) => ({ testID });
