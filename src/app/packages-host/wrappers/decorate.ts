import type { DIContainerImpl, RegistrationName, Registrations } from '@zq-bc/ports';

/** Puts the host's object in front of the package's own, which is still made by its own registration. */
export function decorate<Name extends RegistrationName>(
  container: DIContainerImpl,
  name: Name,
  wrap: (own: Registrations[Name]) => Registrations[Name],
): void {
  const registration = container.get(name);
  if (registration) container.single(name, () => wrap(registration.create()));
}
