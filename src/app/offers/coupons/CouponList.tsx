import { useRef } from 'react';
import { FlatList, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { H3 } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CouponCard } from './CouponCard';
import { CouponCardZivo } from './CouponCardZivo';
import type { Coupon } from './CouponProvider';
import { CouponUseCase } from './CouponUseCase';
import type { CouponPlace } from './couponEvents';

interface CouponListProps {
  coupons: readonly Coupon[];
  /** A strip above the offers, or the page of the customer's coupons. */
  couponType?: 'ZIVO' | 'COUPON-ZQ';
  emptyText?: string;
  /** Called after an activation with whether the coupon is valid in the app only. */
  toastCallback: (isOnlyApp: boolean) => void;
}

const EmptyCouponsFeedback = ({ text }: { text: string }) => (
  <Centre>
    <AssetImage value="image.coupons.successCoupons" size="xlarge" />
    <VSeparator />
    <H3 center>{text}</H3>
  </Centre>
);

/** The coupons, each with the button that activates it. */
export function CouponList({ coupons, couponType = 'COUPON-ZQ', toastCallback, ...props }: CouponListProps) {
  const { emptyText = Localized.strings.coupon.emptyCoupon } = props;
  const closePage = useClosePage();
  const list = useRef<FlatList<Coupon>>(null);
  const isStrip = couponType === 'ZIVO';

  const handle = async (coupon: Coupon, place: CouponPlace) => {
    const isDone = await new CouponUseCase(closePage).handleCoupon(coupon, place);
    if (!isDone) return;
    toastCallback(coupon.isOnlyApp);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  if (isStrip && coupons.length === 0) return null;
  return (
    <FlatList
      ref={list}
      key={couponType}
      horizontal={isStrip}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      data={coupons}
      keyExtractor={({ cds }) => cds}
      style={{ flexGrow: isStrip ? 0 : 1 }}
      contentContainerStyle={
        isStrip ? { gap: 8, paddingHorizontal: 16 } : { flexGrow: 1, gap: 16, padding: 16 }
      }
      ListEmptyComponent={<EmptyCouponsFeedback text={emptyText} />}
      renderItem={({ item }) =>
        isStrip ? (
          <CouponCardZivo coupon={item} onSelectionCallback={handle} />
        ) : (
          <CouponCard coupon={item} onSelectionCallback={coupon => handle(coupon, 'page')} />
        )
      }
      {...addTestId('ListCartCoupon')}
    />
  );
}

const Centre = styled(View)({ flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 });
