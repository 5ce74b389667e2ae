import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useMain } from './MainProvider';
import { ProviderState } from './ProviderState';

/**
 * What a provider gives: its state and what can be done with it. The operations stay the same ones, so effects may name
 * them, and see the state and the inputs as they are when they run.
 */
export function useProviderState<State extends object, Operations extends object, Inputs>(
  initial: State,
  createOperations: (self: ProviderState<State, Inputs>) => Operations,
  inputs: Inputs,
): State & Operations;
export function useProviderState<State extends object, Operations extends object>(
  initial: State,
  createOperations: (self: ProviderState<State>) => Operations,
): State & Operations;
export function useProviderState<State extends object, Operations extends object>(
  initial: State,
  createOperations: (self: ProviderState<State>) => Operations,
  inputs: object = {},
): State & Operations {
  const { memberNumberContext = '' } = useMain();
  const [self] = useState(() => new ProviderState<State>(initial));
  const [operations] = useState(() => createOperations(self));
  // Before the effects of the screens, which already ask.
  useLayoutEffect(() => {
    self.memberNumber = memberNumberContext;
    self.inputs = inputs;
  });
  const state = useSyncExternalStore(self.subscribe, self.read, self.read);
  return { ...state, ...operations };
}
