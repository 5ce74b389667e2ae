import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import type { AdherenceProvider } from './AdherenceProvider';

/**
 * After a change: leads to the programme's home, which brings the treatments anew. Customers who have gone elsewhere stay
 * there, and so do those who have to log in first. Tells whether it has led home.
 */
export function leadHome(programme: AdherenceProvider, isPageOpen: () => boolean): boolean {
  if (!Container.get(UserProvider).isLogged()) return false;
  if (isPageOpen()) {
    Navigation.navigate('HomeAdherence');
    return true;
  }
  void programme.memberMedication();
  return false;
}
