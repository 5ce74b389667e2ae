import { Navigation } from '~/app/core/navigation';
import { StateContainer } from '~/app/core/StateContainer';

interface ZoltState {
  /** The customer was sent to log in from the loyalty card, and goes on to the programme afterwards. */
  fromZoltCard: boolean;
}

/** The customer's way into the loyalty programme. */
export class ZoltProvider extends StateContainer<ZoltState> {
  state: ZoltState = { fromZoltCard: false };

  navigateZolt(): void {
    Navigation.navigate('OneClickPage');
  }
}
