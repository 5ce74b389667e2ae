import { FeatureContract } from '../core/FeatureContract';

/** The customer's benefit cards, as cart and checkout read them. */
export abstract class BenviraProvider extends FeatureContract {
  /** Takes a benefit list of the benefit package. */
  abstract getBenviraUserInfosUpdateState(benefits: unknown): Promise<void>;
  abstract activeBenviraeUpdateState(clientId: string): Promise<void>;
  abstract disabledBenviraeUpdateState(): Promise<void>;
}
