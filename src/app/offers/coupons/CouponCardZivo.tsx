import { BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Bold, CouponTitle, styledText } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import { CouponButton } from './CouponButton';
import type { Coupon } from './CouponProvider';
import { type CouponPlace, couponEvents } from './couponEvents';
import { couponTitle } from './couponTitle';

/** A coupon's sign and what it saves. */
export function CouponHeading({ coupon }: { coupon: Coupon }) {
  const [first, second] = couponTitle(coupon);
  const isLarge = useLargeText();
  return (
    <Row>
      <AssetImage value="icon.custom.coupon" size="small" type="coupon" />
      <CouponTitle numberOfLines={isLarge ? undefined : 2} style={{ flex: 1 }}>
        <Bold>{first}</Bold>
        {second && ` ${second}`}
      </CouponTitle>
    </Row>
  );
}

interface CouponCardZivoProps {
  coupon: Coupon;
  onSelectionCallback: (coupon: Coupon, place: CouponPlace) => Promise<void>;
}

/** A coupon above the customer's offers. */
export function CouponCardZivo({ coupon, onSelectionCallback }: CouponCardZivoProps) {
  const { justInApp, seeDetails } = Localized.strings.coupon;
  const openRules = () => {
    couponEvents.rulesOpened(coupon, 'offers');
    Navigation.showOverlay('CouponBottomSheet', {
      coupon,
      activationCallback: current => onSelectionCallback(current, 'sheet'),
    });
  };
  return (
    <Card>
      {coupon.isOnlyApp && <Band>{justInApp}</Band>}
      <View style={{ gap: 8, marginTop: 'auto', padding: 12 }}>
        <CouponHeading coupon={coupon} />
        <Row>
          <Rules accessibilityLabel={`${seeDetails}: ${couponTitle(coupon).join(' ')}`} onPress={openRules}>
            <RulesText>{seeDetails}</RulesText>
          </Rules>
          <View style={{ flex: 1 }}>
            <CouponButton coupon={coupon} onTap={() => onSelectionCallback(coupon, 'offers')} />
          </View>
        </Row>
      </View>
    </Card>
  );
}

const Card = styled(View)(({ border, color }) => ({
  width: 300,
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: BRAND_TOKENS.colorContentLightest,
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
}));
const Band = styledText('xSmall', 'bold', ({ color }) => ({
  paddingVertical: 2,
  textAlign: 'center',
  color: color.white,
  backgroundColor: color.coupon,
}));
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
const Rules = styled(Touchable)({ flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' });
const RulesText = styledText('small', 'medium', ({ color }) => ({ color: color.coupon }));
