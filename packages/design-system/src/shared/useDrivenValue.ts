import { useState } from 'react';

/**
 * The value of a control that its caller may drive. Whether he does is settled at the first render;
 * a driven control keeps showing the caller's value until he passes another.
 */
export function useDrivenValue<T>(given: T | undefined, initial: T): [T, (value: T) => void] {
  const [isDriven] = useState(given !== undefined);
  const [own, setOwn] = useState(initial);
  return [isDriven ? (given as T) : own, setOwn];
}
