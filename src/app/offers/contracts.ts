import { FeatureContract } from '../core/FeatureContract';

/** The customer's offers. */
export abstract class ZivoProvider extends FeatureContract {
  abstract cleanZivoCacheMutation(): Promise<void>;
  abstract fetch(): Promise<void>;
  /** Marks an offer as activated in the loaded lists. */
  abstract updateZivoLists(result: { activateZivo: { code: string } }): void;
}

type Consent = 'S' | 'N';

/** The consents under the back end's names. */
export interface LgpdRecord {
  email: Consent | '';
  sms: Consent;
  notificacao_app: Consent;
  site_app_farmacia: Consent;
  telefone: Consent;
  pbm: Consent;
}

interface LgpdState extends LgpdRecord {
  hasAcceptedLgpd: boolean;
  resultLGPD: { error: string; success: LgpdRecord };
  loading: boolean;
}

/** What the customer allows the app to do with their data. */
export abstract class LgpdProvider extends FeatureContract {
  abstract setState(change: Partial<LgpdState>): void;
}
