import { isStandAlone } from '../../core/settings';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import type { Named } from '../../providers/apiConfig';
import { useSelector } from '../../store/store';
import type { MenuEntry } from './service';

interface Given {
  businessRules: readonly Named[];
  cripto: boolean;
}

/** Whether a service is open to members, by the name of its rule. Without any rules all are. */
export function isVisible(name: string, { businessRules, cripto }: Given): boolean {
  const isOwnApp = isStandAlone();
  if (isOwnApp && name === 'MenuKepCoinWelcomeEnabled') return businessRules.length > 0 && cripto;
  if (businessRules.length === 0) return true;
  // There it is a tab of its own.
  if (isOwnApp && name === 'MenuMyVouchersEnabled') return false;
  if (!isOwnApp && name === 'MGMEnabled') return false;
  return String(businessRules.find(rule => rule.name === name)?.value) === 'true';
}

export function useIsVisible(): (name: string) => boolean {
  const { businessRules } = useApiConfig().config;
  const { cripto } = useSelector(state => state.configFeatureReducer.configFeature);
  return name => isVisible(name, { businessRules, cripto });
}

/** The services that are open to members */
export function useOpenServices(services: readonly MenuEntry[]): MenuEntry[] {
  const isOpen = useIsVisible();
  return services.filter(({ name }) => isOpen(name));
}
