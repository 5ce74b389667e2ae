import { useState } from 'react';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { Body, BodySecondary, CouponTitle, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { CouponButton } from './CouponButton';
import type { Coupon } from './CouponProvider';
import { couponEvents } from './couponEvents';
import { couponTitle } from './couponTitle';

interface CouponCardProps {
  coupon: Coupon;
  onSelectionCallback: (coupon: Coupon) => Promise<void>;
}

/** A coupon on the page of the customer's coupons. */
export function CouponCard({ coupon, onSelectionCallback }: CouponCardProps) {
  const [isOpen, setOpen] = useState(false);
  const texts = Localized.strings.coupon;
  const toggleRules = () => {
    setOpen(!isOpen);
    couponEvents.rulesOpened(coupon, 'page');
  };
  return (
    <Card>
      <Band isOnlyApp={coupon.isOnlyApp}>{coupon.isOnlyApp && <BandText>{texts.justInApp}</BandText>}</Band>
      <Content>
        <Row>
          <Status isActivated={coupon.isActivated}>
            {coupon.isActivated ? texts.couponActive : texts.couponAvailable}
          </Status>
          <BodySecondary>{texts.validityUntil(coupon.endDate ?? '')}</BodySecondary>
        </Row>
        <CouponTitle modal>{couponTitle(coupon).join(' ')}</CouponTitle>
        <Body>{coupon.description}</Body>
        <Dashes />
        <Row>
          <Rules
            accessibilityLabel={`${texts.seeDetails}: ${couponTitle(coupon).join(' ')}`}
            aria-expanded={isOpen}
            onPress={toggleRules}
          >
            <RulesText>{texts.seeDetails}</RulesText>
            <AssetImage
              value="icon.atomic.chevronDown"
              size="xsmall"
              type="coupon"
              style={{ transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }}
            />
          </Rules>
          <View style={{ flex: 1 }}>
            <CouponButton coupon={coupon} onTap={() => onSelectionCallback(coupon)} />
          </View>
        </Row>
        {isOpen && <CouponRules rules={coupon.rules ?? []} />}
      </Content>
    </Card>
  );
}

export const CouponRules = ({ rules }: { rules: readonly string[] }) => (
  <View style={{ gap: 8 }}>
    {rules.map(rule => (
      <Body key={rule}>{`• ${rule}`}</Body>
    ))}
  </View>
);

const Card = styled(View)(({ border, color, cssShadow }) => ({
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: color.grayLight,
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.android.boxShadow,
}));
const Band = styled(View)<{ isOnlyApp: boolean }>(({ color }, { isOnlyApp }) => ({
  minHeight: 8,
  alignItems: 'center',
  paddingVertical: isOnlyApp ? 4 : 0,
  backgroundColor: isOnlyApp ? color.coupon : color.grayLight,
}));
const BandText = styledText('xSmall', 'bold', ({ color }) => ({ color: color.white }));
const Content = styled(View)({ gap: 12, padding: 16 });
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 });
const Status = styled(Text)<{ isActivated: boolean }>(({ color, fontFamily, fontSize }, { isActivated }) => ({
  flexGrow: 1,
  color: isActivated ? color.success : color.grayDark,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.xSmall,
}));
const Dashes = styled(View)({ borderTopWidth: 1, borderStyle: 'dashed', borderColor: hues.dashes });
const Rules = styled(Touchable)({
  flex: 1,
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
});
const RulesText = styledText('small', 'medium', ({ color }) => ({ color: color.coupon }));
