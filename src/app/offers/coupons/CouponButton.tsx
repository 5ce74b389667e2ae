import { useSubmission } from '@zq-bc/ports';
import { Localized } from '~/app/core/texts';
import { ButtonAnimateTwoStage } from '../button/ButtonAnimateTwoStage';
import type { Coupon } from './CouponProvider';
import { couponTitle } from './couponTitle';

/** Activates a coupon, and then leads to what it is good for. */
export function CouponButton({ coupon, onTap }: { coupon: Coupon; onTap: () => Promise<void> }) {
  const { activate, searchProducts } = Localized.strings.coupon;
  const [, submit] = useSubmission({ mayLeave: true });
  const text = coupon.isActivated ? searchProducts : activate;
  return (
    <ButtonAnimateTwoStage
      expanded
      small
      type="coupon"
      text={text}
      accessibilityLabel={`${text}: ${couponTitle(coupon).join(' ')}`}
      disabled={coupon.isActivated}
      loading={coupon.isLoading}
      onTap={() => void submit(onTap)}
      onTapTwoStage={() => void onTap()}
    />
  );
}
