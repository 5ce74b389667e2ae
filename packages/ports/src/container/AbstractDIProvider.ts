import type { DIContainerImpl } from './DIContainerImpl';

/** Base of a package's registrations: its entry point makes one and calls `provide` once. */
export abstract class AbstractDIProvider {
  constructor(protected readonly mapper: DIContainerImpl) {}

  abstract provide(): void;
}

/** A package's entry point, its module's default export. */
export type PackageMain = (container: DIContainerImpl) => void;
