import { Container } from '~/app/core/container';
import { type ZoltOneClickType, ZoltProvider } from '~/app/loyalty';
import { offerEvents } from '../offerEvents';

/** Leads from the offers into the loyalty programme; `joining` is how far a request to join has come, where that is shown. */
export function openProgramme(joining?: ZoltOneClickType): void {
  const zolt = Container.get(ZoltProvider);
  offerEvents.programmePressed(Boolean(zolt.state.zoltAppFlag), joining);
  zolt.setState({ lastScreen: 'zivo' });
  zolt.navigateZolt();
}
