import type { ReactNode } from 'react';
import { StateContainer } from '../core/StateContainer';

/** A personalised offer. */
export interface Zivo {
  code: string;
  /** The code of its coupon. */
  cds?: string;
  /** From which purchase on the coupon counts. */
  savingPriceV2?: { minPrice: { value: number; label: string } } | null;
}

interface ZivoState {
  fetch: { loading: boolean; error?: unknown };
  activatedZivo: readonly Zivo[];
}

/** The customer's offers. Until the feature is built there are none. */
export class ZivoProvider extends StateContainer<ZivoState> {
  state: ZivoState = { fetch: { loading: false }, activatedZivo: [] };

  getByCode = (_code: string): Zivo | undefined => undefined;
  /** Whether the offers package's screens take the place of the host's. */
  isMicroEnabled = async (): Promise<boolean> => false;
  async cleanZivoCacheMutation(): Promise<void> {}
  async fetch(): Promise<void> {}
  /** Marks an offer as activated in the loaded lists. */
  updateZivoLists(_result: { activateZivo: { code: string } }): void {}
}

interface ZivoCardParams {
  zivo: Zivo;
  loading: boolean;
  onTap: () => void;
  /** Shows the products of an offer for a group of them. */
  onGRMTap: () => void;
}

/** The card that fits an offer's kind. */
export const zivoCardFactory = (_params: ZivoCardParams, _mode: 'zivo' | 'pdp'): ReactNode => null;

type Consent = 'S' | 'N';

/** The consents under the back end's names; one that the customer never gave or refused is missing. */
export interface LgpdRecord {
  email: Consent | '';
  sms?: Consent;
  notificacao_app?: Consent;
  site_app_farmacia?: Consent;
  telefone?: Consent;
  pbm?: Consent;
}

interface LgpdState extends LgpdRecord {
  hasAcceptedLgpd: boolean;
  resultLGPD: { error: string; success: LgpdRecord };
  loading: boolean;
}

const unanswered: LgpdRecord = { email: '' };

/** What the customer allows the app to do with their data. Until the feature is built only a change is known. */
export class LgpdProvider extends StateContainer<LgpdState> {
  state: LgpdState = {
    ...unanswered,
    hasAcceptedLgpd: false,
    resultLGPD: { error: '', success: unanswered },
    loading: false,
  };
}
