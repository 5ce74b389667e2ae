import { offerEvents } from '../offerEvents';
import type { FormattedZivoSection } from './offerSections';

/** The events of the offers under the names that the rest of the app knows. */
export class ZivoAnalytics {
  handleNotLoggedAnalytics = offerEvents.pageOpenedByGuest;
  handleOnViewNotUserLogged = offerEvents.pageOpenedByGuest;
  handleOpenScreenAnalytics = offerEvents.pageOpened;
  handleOnLoginAnalytics = offerEvents.loginPressed;
  handleNotUserLogged = offerEvents.cardLoginPressed;
  handleActiveZivoNotUserLogged = offerEvents.activationPressedByGuest;
  handleActivateSuccessAnalytics = offerEvents.activated;
  handleTabHomeOffer = offerEvents.tabPressed;
  handleOnChangeTabAnalytics = ({ currentSection }: { currentSection?: FormattedZivoSection }): void =>
    offerEvents.sectionShown(currentSection);
}
