import { type Context, createContext, type ReactElement, type ReactNode, use } from 'react';

type Provider = (props: { children: ReactNode }) => ReactElement;

/**
 * Makes a provider and its hook from a hook of yours that gives what is shared. It runs once, in the provider. Outside the
 * provider there is an empty record.
 */
export function createProvider<Value extends object>(
  useValue: () => Value,
): [Provider, () => Value, Context<Value>] {
  const Shared = createContext({} as Value);
  // biome-ignore lint/correctness/noComponentHookFactories: called once a provider, when its module loads
  const ValueProvider: Provider = ({ children }) => {
    const value = useValue();
    return <Shared value={value}>{children}</Shared>;
  };
  return [ValueProvider, () => use(Shared), Shared];
}
