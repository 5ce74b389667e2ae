import type { RegistrationName, Registrations } from './Registrations';

export interface Registration<Service> {
  /** Runs the factory; `inject` is what keeps the result. */
  create(): Service;
}

/** The services of the feature packages, by name. Each is made when it is first asked for, and then kept. */
export class DIContainerImpl {
  private static defaultContainer?: DIContainerImpl;

  private readonly registrations = new Map<string, Registration<unknown>>();
  private readonly instances = new Map<string, unknown>();

  /** The container that host and packages share. It is empty while the package layer is off. */
  static getDefault(): DIContainerImpl {
    DIContainerImpl.defaultContainer ??= new DIContainerImpl();
    return DIContainerImpl.defaultContainer;
  }

  /** A later registration under the same name takes the place of the earlier one. */
  single<Name extends RegistrationName>(name: Name, factory: () => Registrations[Name]): this {
    this.registrations.set(name, { create: factory });
    this.instances.delete(name);
    return this;
  }

  /**
   * Gives nothing for a name that nobody registered. Packages ask for what is registered by the time they run;
   * host code, which also runs without the packages, uses `packageService`.
   */
  inject<Name extends RegistrationName>(name: Name): Registrations[Name] {
    if (!this.instances.has(name)) {
      const registration = this.get(name);
      if (!registration) return undefined as never;
      this.instances.set(name, registration.create());
    }
    return this.instances.get(name) as Registrations[Name];
  }

  get<Name extends RegistrationName>(name: Name): Registration<Registrations[Name]> | undefined {
    return this.registrations.get(name) as Registration<Registrations[Name]> | undefined;
  }
}
