export interface KeyPress {
  key: string;
  preventDefault: () => void;
}

/** By how many rows a key turns a wheel of so many. */
export function turnFor({ key }: KeyPress, rows: number): number | undefined {
  const steps: Record<string, number> = {
    ArrowDown: 1,
    ArrowUp: -1,
    PageDown: 5,
    PageUp: -5,
    End: rows,
    Home: -rows,
  };
  return steps[key];
}
