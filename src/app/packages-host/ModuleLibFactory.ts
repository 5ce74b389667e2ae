import type { PackageMain } from '@zq-bc/ports';

/** Loads a package's code; its default export registers the package. */
export type PackageLoader = () => Promise<{ default: PackageMain }>;

/** The feature packages in the order in which they load. */
export class ModuleLibFactory {
  create(): Map<string, PackageLoader> {
    return new Map<string, PackageLoader>([
      ['@zq-bc-adherence/business-impl', () => import('@zq-bc-adherence/business-impl')],
      ['@zq-bc-adherence/mobile-screens', () => import('@zq-bc-adherence/mobile-screens')],
      ['@zq-bc-account/business-impl', () => import('@zq-bc-account/business-impl')],
      ['@zq-bc-account/mobile-screens', () => import('@zq-bc-account/mobile-screens')],
      ['@zq-bc-prime/business-impl', () => import('@zq-bc-prime/business-impl')],
      ['@zq-bc-prime/mobile-screens', () => import('@zq-bc-prime/mobile-screens')],
      ['@zq-bc-healthhub/business-impl', () => import('@zq-bc-healthhub/business-impl')],
      ['@zq-bc-healthhub/mobile-screens', () => import('@zq-bc-healthhub/mobile-screens')],
      ['@zq-bc-benefit/business-impl', () => import('@zq-bc-benefit/business-impl')],
      ['@zq-bc-benefit/mobile-screens', () => import('@zq-bc-benefit/mobile-screens')],
      ['@zq-bc-loyalty/mobile-screens', () => import('@zq-bc-loyalty/mobile-screens')],
      ['@zq-bc-loyalty/business-impl', () => import('@zq-bc-loyalty/business-impl')],
      ['@zq-bc-offer/business-impl', () => import('@zq-bc-offer/business-impl')],
      ['@zq-bc-offer/mobile-screens', () => import('@zq-bc-offer/mobile-screens')],
      ['@zq-bc-coupon/business-impl', () => import('@zq-bc-coupon/business-impl')],
      ['@zq-bc-coupon/mobile-screens', () => import('@zq-bc-coupon/mobile-screens')],
      ['@zq-bc-delivery/business-impl', () => import('@zq-bc-delivery/business-impl')],
      ['@zq-bc-delivery/mobile-screens', () => import('@zq-bc-delivery/mobile-screens')],
      ['@zq-bc-store/business-impl', () => import('@zq-bc-store/business-impl')],
      ['@zq-bc-store/mobile-screens', () => import('@zq-bc-store/mobile-screens')],
      ['@zq-bc-help/business-impl', () => import('@zq-bc-help/business-impl')],
      ['@zq-bc-help/mobile-screens', () => import('@zq-bc-help/mobile-screens')],
      ['@zq-bc-hub/business-impl', () => import('@zq-bc-hub/business-impl')],
      ['@zq-bc-hub/mobile-screens', () => import('@zq-bc-hub/mobile-screens')],
      ['@zq-bc-controlled/business-impl', () => import('@zq-bc-controlled/business-impl')],
      ['@zq-bc-controlled/mobile-screens', () => import('@zq-bc-controlled/mobile-screens')],
      ['@zq-bc-subscription/business-impl', () => import('@zq-bc-subscription/business-impl')],
      ['@zq-bc-subscription/mobile-screens', () => import('@zq-bc-subscription/mobile-screens')],
    ]);
  }
}
