import { Navigation } from '~/app/core/navigation';
import type { AdherenceProvider } from './AdherenceProvider';

/**
 * After a change: leads to the programme's home, which brings the treatments anew. Customers who have gone elsewhere stay
 * there. Tells whether it has led home.
 */
export function leadHome(programme: AdherenceProvider, isPageOpen: () => boolean): boolean {
  if (isPageOpen()) {
    Navigation.navigate('HomeAdherence');
    return true;
  }
  void programme.memberMedication();
  return false;
}
