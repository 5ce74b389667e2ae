import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { BadgeEarnMoreZolt } from '../badges';

interface EarnMoreTagProps {
  sku: number;
  /** Products that earn more loyalty points. */
  productsZolt?: readonly number[];
}

export function EarnMoreTag({ sku, productsZolt }: EarnMoreTagProps) {
  if (!productsZolt?.includes(sku)) return null;
  if (!isOn('enable_ganhe_mais_zolt')) return null;
  return <BadgeEarnMoreZolt text={Localized.strings.zolt.tag_zolt.winMore} />;
}
