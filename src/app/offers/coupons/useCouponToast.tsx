import { useCallback, useState } from 'react';
import { Toast } from '~/app/components/toast';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';

/** The notice that a coupon is in force, and what shows it: told whether the coupon is valid in the app only. */
export function useCouponToast() {
  const [isOnlyApp, setOnlyApp] = useState<boolean>();
  const close = useCallback(() => setOnlyApp(undefined), []);
  const { couponActivated, enjoyTheDiscount } = Localized.strings.coupon;
  const { color } = useTheme();
  const toast = (
    <Toast
      alert
      isVisible={isOnlyApp !== undefined}
      title={couponActivated}
      // The title says the first line already; the others break where the screen ends.
      subTitle={enjoyTheDiscount(Boolean(isOnlyApp)).split('\n').slice(1).join('')}
      icon="icon.custom.coupons.checkCoupon"
      color={color.success}
      onClose={close}
    />
  );
  return [toast, setOnlyApp] as const;
}
