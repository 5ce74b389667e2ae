import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { scheduleAllNotifications } from '../notices/scheduleAllNotifications';
import type { AdherenceProvider } from './AdherenceProvider';

/**
 * After a change: leads to the programme's home, which brings treatments and doses anew. Customers who have gone elsewhere
 * stay there, and the phone hears of the change all the same. Tells whether it has led home.
 */
export function leadHome(programme: AdherenceProvider, isPageOpen: () => boolean): boolean {
  if (isPageOpen()) {
    Navigation.navigate('HomeAdherence');
    return true;
  }
  void programme.memberMedication();
  scheduleAllNotifications(programme).catch(captureException);
  return false;
}
