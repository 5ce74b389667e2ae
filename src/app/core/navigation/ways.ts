import {
  messageFor,
  packageService,
  type RegistrationName,
  type Registrations,
  type RouteName,
} from '@zq-bc/ports';
import { showError } from '../messages';
import type { PageArguments, PageName } from '../page';
import { Navigation } from './Navigation';
import { isTab } from './tabs';

/** Leads somewhere. It is missing where the place is not there. */
export type Way = (() => void) | undefined;

/** To a page or a tab of the host. */
export function toPage<Page extends PageName>(name: Page, ...[params]: PageArguments<Page>): Way {
  if (!Navigation.knows(name)) return undefined;
  const route = { name, params };
  // A page that needs nothing isn't opened on top of itself.
  const isShown = () => !params && Navigation.isOnTop(name);
  return () => (isTab(name) || isShown() ? Navigation.navigate(route) : Navigation.push(route));
}

const tellFailure = (error: unknown) => showError(messageFor(error));

/** To a screen of a feature package, through the service that opens it. That may have to ask the back end first. */
export function toPackage<Name extends RegistrationName>(
  screen: RouteName,
  name: Name,
  open: (service: Registrations[Name]) => unknown,
): Way {
  const service = Navigation.knows(screen) ? packageService(name) : undefined;
  return service && (() => void Promise.resolve(open(service)).catch(tellFailure));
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
