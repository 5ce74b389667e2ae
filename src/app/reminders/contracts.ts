import { StateContainer } from '../core/StateContainer';

interface AdherenceState {
  /** The customer takes part in the host's adherence programme. */
  isAdherence: boolean;
  isCustomerInCitiesCoverages: boolean;
}

/** The customer's place in the adherence programme. Until the feature is built no city is covered. */
export class AdherenceProvider extends StateContainer<AdherenceState> {
  state: AdherenceState = { isAdherence: false, isCustomerInCitiesCoverages: false };

  async AdherenceCustomerGet(): Promise<void> {}
  async checkCustomerIsInCitiesCoverages(): Promise<void> {}
}
