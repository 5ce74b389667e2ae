import { View } from 'react-native';
import { InputAddCoupon } from '~/app/components/coupon-input';
import { LSeparator } from '~/app/components/layout';
import { Placeholder } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { addTestId } from '~/app/core/format';
import { styled } from '~/app/core/theme';
import { CouponList } from './CouponList';
import type { Coupon } from './CouponProvider';
import { useCouponToast } from './useCouponToast';

interface CouponHomeTemplateProps {
  coupons: readonly Coupon[];
  loading: boolean;
  hasFailed?: boolean;
  onRetry?: () => void;
  /** Another coupon's code can be typed. */
  showHeader: boolean;
  valueCouponMage: string;
  onChangeTextCouponMage: (code: string) => void;
  onTapAddCouponMage: () => void;
  isLoadingCouponMage: boolean;
  emptyText?: string;
}

/** What the page of the customer's coupons shows. */
export function CouponHomeTemplate({ coupons, loading, hasFailed, ...props }: CouponHomeTemplateProps) {
  const [toast, showToast] = useCouponToast();
  return (
    <Page {...addTestId('coupon_home_template')}>
      {loading ? (
        <Shimmer style={{ gap: 16, padding: 16 }} {...addTestId('coupon_home_template_loading')}>
          <Shimmer.Text maxWidth={120} />
          <Shimmer.Box height={160} />
          <Shimmer.Box height={160} />
        </Shimmer>
      ) : (
        <>
          {props.showHeader && (
            <Field>
              <InputAddCoupon
                value={props.valueCouponMage}
                onChangeText={props.onChangeTextCouponMage}
                onTap={props.onTapAddCouponMage}
                loading={props.isLoadingCouponMage}
                testID="input_add_coupon"
              />
            </Field>
          )}
          <LSeparator />
          {hasFailed ? (
            <Placeholder type={Placeholder.Type.Generic} onTap={props.onRetry} />
          ) : (
            <CouponList coupons={coupons} emptyText={props.emptyText} toastCallback={showToast} />
          )}
        </>
      )}
      {toast}
    </Page>
  );
}

const Page = styled(View)(({ color }) => ({ flex: 1, backgroundColor: color.white }));
const Field = styled(View)({ paddingHorizontal: 16, paddingVertical: 8 });
