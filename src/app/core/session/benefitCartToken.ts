type Read = () => string | null | undefined;

let read: Read = () => undefined;

/** The benefit programme says here how to read the token of its cart session. */
export function provideBenefitCartToken(readToken: Read): void {
  read = readToken;
}

export const getBenefitCartToken = () => read();
