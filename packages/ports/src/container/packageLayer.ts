import { useSyncExternalStore } from 'react';
import { captureException } from '../failures/captureException';
import type { DIContainerImpl } from './DIContainerImpl';
import type { RegistrationName, Registrations } from './Registrations';

type Service<Name extends RegistrationName> = Registrations[Name] | undefined;

/** The container of the packages that stand; `null` when there are none, nothing while they load. */
let lent: DIContainerImpl | null | undefined = null;
let settle: (() => void) | undefined;
let settled = Promise.resolve();
const listeners = new Set<() => void>();

function lend(container: typeof lent): void {
  lent = container;
  for (const listener of [...listeners]) listener();
}

/** For the app alone, which loads the feature packages once its first screen is drawn. */
export const packageLayer = {
  /** From now on, whoever wants to know whether there are packages has to wait. */
  begin(): void {
    settled = new Promise(resolve => {
      settle = resolve;
    });
    lend(undefined);
  },
  /** The packages stand, or there are none: they are switched off, or could not be started. */
  end(container?: DIContainerImpl): void {
    lend(container ?? null);
    settle?.();
  },
};

/**
 * A package's service for code of the host: nothing unless the packages stand and this one is there and can be made. The
 * host then does without it.
 */
export function packageService<Name extends RegistrationName>(name: Name): Service<Name> {
  try {
    return lent?.inject(name);
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/** The same for what can wait: while the packages load, the answer comes afterwards. */
export async function findPackageService<Name extends RegistrationName>(name: Name): Promise<Service<Name>> {
  await settled;
  return packageService(name);
}

const follow = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};
const stands = () => (lent === undefined ? undefined : lent !== null);

/** Whether the feature packages stand; `undefined` while they load. */
export const usePackages = (): boolean | undefined => useSyncExternalStore(follow, stands, stands);
