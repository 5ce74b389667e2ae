import type { PackageMain } from '@zq-bc/ports';

/** Runs a package's code; its default export registers the package. */
export type PackageLoader = () => Promise<{ default: PackageMain }>;

/**
 * The feature packages in the order in which they load. Their entry points come in one file; each still runs only at
 * its turn, so that one that can't doesn't harm those before it.
 */
export class ModuleLibFactory {
  create(): Map<string, PackageLoader> {
    return new Map<string, PackageLoader>([
      ['@zq-bc-adherence/business-impl', async () => require('@zq-bc-adherence/business-impl')],
      ['@zq-bc-adherence/mobile-screens', async () => require('@zq-bc-adherence/mobile-screens')],
      ['@zq-bc-account/business-impl', async () => require('@zq-bc-account/business-impl')],
      ['@zq-bc-account/mobile-screens', async () => require('@zq-bc-account/mobile-screens')],
      ['@zq-bc-prime/business-impl', async () => require('@zq-bc-prime/business-impl')],
      ['@zq-bc-prime/mobile-screens', async () => require('@zq-bc-prime/mobile-screens')],
      ['@zq-bc-healthhub/business-impl', async () => require('@zq-bc-healthhub/business-impl')],
      ['@zq-bc-healthhub/mobile-screens', async () => require('@zq-bc-healthhub/mobile-screens')],
      ['@zq-bc-benefit/business-impl', async () => require('@zq-bc-benefit/business-impl')],
      ['@zq-bc-benefit/mobile-screens', async () => require('@zq-bc-benefit/mobile-screens')],
      ['@zq-bc-loyalty/mobile-screens', async () => require('@zq-bc-loyalty/mobile-screens')],
      ['@zq-bc-loyalty/business-impl', async () => require('@zq-bc-loyalty/business-impl')],
      ['@zq-bc-offer/business-impl', async () => require('@zq-bc-offer/business-impl')],
      ['@zq-bc-offer/mobile-screens', async () => require('@zq-bc-offer/mobile-screens')],
      ['@zq-bc-coupon/business-impl', async () => require('@zq-bc-coupon/business-impl')],
      ['@zq-bc-coupon/mobile-screens', async () => require('@zq-bc-coupon/mobile-screens')],
      ['@zq-bc-delivery/business-impl', async () => require('@zq-bc-delivery/business-impl')],
      ['@zq-bc-delivery/mobile-screens', async () => require('@zq-bc-delivery/mobile-screens')],
      ['@zq-bc-store/business-impl', async () => require('@zq-bc-store/business-impl')],
      ['@zq-bc-store/mobile-screens', async () => require('@zq-bc-store/mobile-screens')],
      ['@zq-bc-help/business-impl', async () => require('@zq-bc-help/business-impl')],
      ['@zq-bc-help/mobile-screens', async () => require('@zq-bc-help/mobile-screens')],
      ['@zq-bc-hub/business-impl', async () => require('@zq-bc-hub/business-impl')],
      ['@zq-bc-hub/mobile-screens', async () => require('@zq-bc-hub/mobile-screens')],
      ['@zq-bc-controlled/business-impl', async () => require('@zq-bc-controlled/business-impl')],
      ['@zq-bc-controlled/mobile-screens', async () => require('@zq-bc-controlled/mobile-screens')],
      ['@zq-bc-subscription/business-impl', async () => require('@zq-bc-subscription/business-impl')],
      ['@zq-bc-subscription/mobile-screens', async () => require('@zq-bc-subscription/mobile-screens')],
    ]);
  }
}
