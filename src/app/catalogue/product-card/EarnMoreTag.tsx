/*
 * Renders the loyalty badge when earnsMore accepts the sku against the given list, and no badge
 * otherwise.
 */
import { Localized } from '~/app/core/texts';
import { BadgeEarnMoreZolt } from '../badges';
import { earnsMore } from './useCardTag';

interface EarnMoreTagProps {
  sku: number;
  /** Products that earn more loyalty points. */
  productsZolt?: readonly number[];
}

export const EarnMoreTag = ({ sku, productsZolt }: EarnMoreTagProps) =>
  earnsMore(sku, productsZolt) && <BadgeEarnMoreZolt text={Localized.strings.zolt.tag_zolt.winMore} />;
