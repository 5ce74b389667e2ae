/** A browser keeps no secrets for a page. */
export function readSecret(_name: string): string | undefined {
  return undefined;
}

export function writeSecret(_name: string, _value: string): void {}
