import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { LinkButton } from '~/app/components/link-button';
import { Body, H4 } from '~/app/components/typography';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { CouponButton } from './CouponButton';
import { CouponRules } from './CouponCard';
import { CouponHeading } from './CouponCardZivo';
import { type Coupon, CouponProvider } from './CouponProvider';
import { useCouponToast } from './useCouponToast';

export interface CouponSheetParams {
  coupon: Coupon;
  activationCallback: (coupon: Coupon) => Promise<void>;
}

const Heading = ({ icon, text }: { icon: string; text: string }) => (
  <Row>
    <AssetImage value={icon} size="xsmall" type="coupon" />
    <H4>{text}</H4>
  </Row>
);

/** A coupon's rules, and its button. */
export function CouponBottomSheet({ route }: PageProps<'CouponBottomSheet'>) {
  const given = route.params?.coupon;
  const current = useContainer(CouponProvider, ({ coupons }) =>
    coupons.find(({ cds }) => cds === given?.cds),
  );
  const coupon = current ?? given;
  const [toast, showToast] = useCouponToast();
  const [isReported, setReported] = useState(false);
  const close = useClosePage();

  const isNew = Boolean(coupon?.isActivated && !given?.isActivated && !isReported);
  useEffect(() => {
    if (!isNew) return;
    setReported(true);
    showToast(Boolean(given?.isOnlyApp));
  }, [isNew, given?.isOnlyApp, showToast]);

  if (!coupon) return null;
  const { rules, termOfUse } = Localized.strings.coupon;
  return (
    <View style={{ flex: 1 }}>
      <BottomSheet onClose={close} accessibilityLabel={rules}>
        <Column>
          <CouponHeading coupon={coupon} />
          <Heading icon="icon.custom.coupons.infoIcon" text={rules} />
          <CouponRules rules={coupon.rules ?? []} />
          <Heading icon="icon.custom.coupons.validityIcon" text={termOfUse} />
          {coupon.endDate && <Body>{Localized.strings.coupon.untilDay(coupon.endDate)}</Body>}
          <CouponButton coupon={coupon} onTap={async () => route.params?.activationCallback(coupon)} />
          <LinkButton expanded disableUnderline text={Localized.strings.general.close} onTap={close} />
        </Column>
      </BottomSheet>
      {toast}
    </View>
  );
}

const Column = styled(View)({ gap: 12, paddingHorizontal: 16, paddingBottom: 16 });
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
