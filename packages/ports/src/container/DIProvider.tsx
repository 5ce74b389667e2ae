import { createContext, type ReactNode, use, useState } from 'react';
import { DIContainerImpl } from './DIContainerImpl';
import type { RegistrationName, Registrations } from './Registrations';

const ContainerContext = createContext<DIContainerImpl | null>(null);

interface Props {
  container: DIContainerImpl;
  /** Not used: the packages' theme is the service "Theme". */
  initialTheme?: string;
  children: ReactNode;
}

/** Lends a container to the components below. */
export function DIProvider({ container, children }: Props) {
  return <ContainerContext value={container}>{children}</ContainerContext>;
}

/** A service of the container around; the component keeps the one that it got when it was first drawn. */
export function useRefInject<Name extends RegistrationName>(name: Name): Registrations[Name] {
  const container = use(ContainerContext) ?? DIContainerImpl.getDefault();
  const [held] = useState(() => ({ service: container.inject(name) }));
  return held.service;
}
