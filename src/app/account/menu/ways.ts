import { DIContainerImpl, type RegistrationName, type Registrations } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { isTab, Navigation } from '~/app/core/navigation';
import { type BooleanKey, RemoteConfigService } from '~/app/core/remote-config';

/** Leads somewhere. It is missing as long as nobody has built the place. */
export type Way = (() => void) | undefined;

export const isOn = (key: BooleanKey): boolean => Container.get(RemoteConfigService).getBoolean(key);

/** Whether the account package takes over from a page of the host. */
export const isAccountOn = (key: BooleanKey): boolean => isOn('enable_micro_account') && isOn(key);

/** To a page or a tab of the host. */
export function toPage(name: string, title?: string): Way {
  if (!Navigation.knows(name)) return undefined;
  const route = { name, params: title ? { title } : undefined };
  return () => (isTab(name) ? Navigation.navigate(route) : Navigation.push(route));
}

/** To the screens of a feature package, through the service that opens them. */
export function toPackage<Name extends RegistrationName>(
  name: Name,
  open: (service: Registrations[Name]) => void,
): Way {
  const packages = DIContainerImpl.getDefault();
  return packages.get(name) && (() => open(packages.inject(name)));
}

/** The package's way while it is switched on, else the host's. Each stands in for the other where that is missing. */
export const prefer = (isPackageOn: boolean, ofPackage: Way, ofHost: Way): Way =>
  isPackageOn ? (ofPackage ?? ofHost) : (ofHost ?? ofPackage);

/** Tells of the tap before it leads on. */
export const telling = (tell: () => void, way: Way): Way =>
  way &&
  (() => {
    tell();
    way();
  });
