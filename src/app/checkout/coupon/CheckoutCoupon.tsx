import { useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable, TouchableOpacityIcon } from '~/app/components/touchable';
import { Body, Bold } from '~/app/components/typography';
import { CartProvider } from '~/app/core/cart';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { singleFlight } from '~/app/core/singleFlight';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CouponModal } from './CouponModal';
import {
  getZipcode,
  openCouponChoice,
  removeCoupon,
  removeOwnCoupon,
  takeNewCoupon,
} from './checkoutCoupons';
import { couponEvents } from './couponEvents';

interface AppliedCouponProps {
  title: string;
  saving: string;
  onRemove: () => Promise<void>;
}

function AppliedCoupon({ title, saving, onRemove }: AppliedCouponProps) {
  const [remove] = useState(() => singleFlight(onRemove));
  return (
    <Row>
      <AssetImage value="icon.custom.coupons.checkCoupon" size="xsmall" type="primary" />
      <View style={{ flex: 1 }}>
        <Body>
          <Bold>{title}</Bold>
        </Body>
        <Body>{saving}</Body>
      </View>
      <TouchableOpacityIcon
        accessibilityLabel={`${Localized.strings.general.remove} ${title}`}
        onPress={() => void remove()}
      >
        <AssetImage value="icon.atomic.close" size="xsmall" />
      </TouchableOpacityIcon>
    </Row>
  );
}

/** The coupons that count for the purchase, and the way to another. */
export function CheckoutCoupon() {
  const applied = useContainer(CartProvider, state => state.appliedCoupons);
  const own = useContainer(CartProvider, state => state.cart?.CouponZQ);
  const [isModalOpen, setModalOpen] = useState(false);
  const { coupon } = Localized.strings.checkout;
  const { title, freeShipping } = coupon.applied;
  if (!isOn('coupon_enabled')) return null;
  function add() {
    couponEvents.wanted();
    setModalOpen(!openCouponChoice());
  }
  return (
    <Ground>
      {applied.map(({ id, savingPrice, freeShipping: isFreight }) => (
        <AppliedCoupon
          key={id}
          title={title(id)}
          saving={isFreight ? freeShipping : `- ${savingPrice.label}`}
          onRemove={() => removeCoupon(id)}
        />
      ))}
      {own && (
        <AppliedCoupon
          title={title(own.savingPercentage?.label ?? '').trim()}
          saving={`- ${own.savingCartValue.label}`}
          onRemove={removeOwnCoupon}
        />
      )}
      {!applied.length && (
        <Choice accessibilityRole="button" accessibilityLabel={coupon.label} onPress={add}>
          <AssetImage value="icon.custom.coupon" size="xsmall" type="primary" />
          <Body style={{ flex: 1 }}>{coupon.label}</Body>
          <AssetImage value="icon.atomic.chevronRight" size="xsmall" />
        </Choice>
      )}
      <CouponModal
        zipCode={getZipcode()}
        isVisible={isModalOpen}
        onClose={() => setModalOpen(false)}
        onAddCoupon={() => void takeNewCoupon()}
      />
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: spacing.small,
  paddingHorizontal: spacing.gutter,
  backgroundColor: color.white,
}));
const Row = styled(View)({ minHeight: 56, flexDirection: 'row', alignItems: 'center', columnGap: 12 });
const Choice = styled(Touchable)({
  minHeight: 56,
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 12,
});
