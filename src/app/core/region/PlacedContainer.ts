import { Container } from '../container';
import { CustomerContainer } from '../customerState';
import { PlaceProvider } from './PlaceProvider';

/** A container that shows the postal code in force as a field of its own state, where nobody else sets it. */
export abstract class PlacedContainer<
  State extends object,
  Field extends keyof State,
> extends CustomerContainer<State> {
  protected readonly place = Container.get(PlaceProvider);
  /** Shows the postal code in force, as it does by itself with every change of the place. */
  updateZipCodeFromGlobalAddress = (): void => {};

  override setState(
    change: Partial<Omit<State, Field>> | ((state: State) => Partial<Omit<State, Field>>),
  ): void {
    super.setState(change as (state: State) => Partial<State>);
  }

  /** For the constructor of the class that has the state. Another place puts back what held only for the last one. */
  protected followPlace(field: Field, anew: Partial<State> = {}): void {
    this.updateZipCodeFromGlobalAddress = () => {
      const { zipCode } = this.place.state;
      if (zipCode !== this.state[field]) super.setState({ ...anew, [field]: zipCode });
    };
    this.updateZipCodeFromGlobalAddress();
    this.place.subscribe(this.updateZipCodeFromGlobalAddress);
  }

  protected override resetState(): void {
    super.resetState();
    this.updateZipCodeFromGlobalAddress();
  }
}
