import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** What all screens share, as this one last saw it in front: those above it search for themselves. */
export function useInFront<Value>(shared: Value): Value {
  const isFocused = useIsFocused();
  const [held, setHeld] = useState(shared);
  if (isFocused && held !== shared) setHeld(shared);
  return isFocused ? shared : held;
}
