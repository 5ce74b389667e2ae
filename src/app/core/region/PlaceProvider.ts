import { GlobalAddressProvider } from '../address';
import { Container } from '../container';
import { formatZipCode } from '../format';
import { StateContainer } from '../StateContainer';
import { UserProvider } from '../session';

interface PlaceState {
  /** "00000-000"; empty while there is none. */
  zipCode: string;
  /** The customer has named it; else it is that of their registered address. */
  isChosen: boolean;
}

/**
 * The one place that counts now: prices, stock, quotes and the cart follow it. The customer's last word decides, be it a
 * typed postal code or a selected address, and `GlobalAddressProvider` takes it.
 */
export class PlaceProvider extends StateContainer<PlaceState> {
  private readonly selection = Container.get(GlobalAddressProvider);
  private readonly session = Container.get(UserProvider);
  state = this.find();

  constructor() {
    super();
    this.selection.subscribe(this.update);
    this.session.subscribe(this.update);
  }

  private find(): PlaceState {
    const { typedZipCode, selectedAddress } = this.selection.state;
    const chosen = selectedAddress?.zipCode ?? typedZipCode;
    const zipCode = formatZipCode(chosen ?? this.session.state.defaultAddress?.zipCode ?? '');
    return { zipCode, isChosen: chosen !== undefined };
  }

  private update = (): void => {
    const next = this.find();
    const { zipCode, isChosen } = this.state;
    if (next.zipCode !== zipCode || next.isChosen !== isChosen) this.setState(next);
  };
}
