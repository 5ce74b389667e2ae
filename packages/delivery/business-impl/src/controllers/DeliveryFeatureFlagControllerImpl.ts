/*
 * Reads the feature flags that switch delivery features.
 */
import { captureException, type FeatureFlag } from '@zq-bc/ports';
import type { DeliveryFeatureFlagController } from '../../contracts';

export class DeliveryFeatureFlagControllerImpl implements DeliveryFeatureFlagController {
  constructor(private readonly flags: FeatureFlag) {}

  /**
   * A flag that can't be read is reported and counts as off, so callers needn't catch. This covers
   * errors thrown while reading, as nothing is awaited.
   */
  async isFeatureFlagEnabled(key: string): Promise<boolean> {
    try {
      return this.flags.get(key).asBoolean;
    } catch (error) {
      captureException(error);
      return false;
    }
  }

  isGlobalAddressEnabled(): Promise<boolean> {
    return this.isFeatureFlagEnabled('global_address_enable');
  }

  /**
   * Both eligibility checks of the access availability controller depend on this flag.
   */
  isAccessAvailabilityEnabled(): Promise<boolean> {
    return this.isFeatureFlagEnabled('access_availability');
  }
}
