import { knowsRoute } from '../../core/navigation';
import { isStandAlone } from '../../core/settings';
import { useApiConfig } from '../../providers/ApiConfigProvider';
import { useSelector } from '../../store/store';
import type { MenuEntry } from './service';

/** Tells whether a service is open to this member, by the name of the programme's rule for it. */
export function useIsVisible(): (name: string) => boolean {
  const { businessRules } = useApiConfig().config;
  const { cripto } = useSelector(state => state.configFeatureReducer.configFeature);

  return function isVisible(name) {
    if (isStandAlone() && name === 'MenuKepCoinWelcomeEnabled') return businessRules.length > 0 && cripto;
    if (businessRules.length === 0) return true;
    // There it is a tab of its own.
    if (isStandAlone() && name === 'MenuMyVouchersEnabled') return false;
    if (!isStandAlone() && name === 'MGMEnabled') return false;
    return String(businessRules.find(rule => rule.name === name)?.value) === 'true';
  };
}

/** The services that are open to this member and have a screen */
export function useOpenServices(services: readonly MenuEntry[]): MenuEntry[] {
  const isVisible = useIsVisible();
  return services.filter(({ name, navigateTo }) => isVisible(name) && knowsRoute(navigateTo));
}
