import { ScrollView, View } from 'react-native';
import { AnimatedBanner } from '~/app/components/animated-banner';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled, useLargeText } from '~/app/core/theme';

interface ZivoBannerProps {
  hasCoupon: boolean;
  onTapCoupon: () => void;
  onTap: () => void;
  activeZivoQuantity: number;
  loading: boolean;
  /** The cards are there at once, on a plain ground. */
  hideAnimation?: boolean;
}

interface BannerCardProps {
  icon: string;
  label: string;
  onTap: () => void;
  loading: boolean;
  hideAnimation?: boolean;
  /** Nothing is activated yet. */
  isNeutral?: boolean;
  /** Stands beside another one. */
  isNarrow?: boolean;
}

const BannerCard = (props: BannerCardProps) => {
  const { icon, label, onTap, loading, hideAnimation, isNeutral, isNarrow } = props;
  const isLarge = useLargeText();
  const card = (
    <Card
      accessibilityLabel={label}
      onPress={onTap}
      style={isNarrow && { width: isLarge ? 288 : 208 }}
      {...addTestId(Localized.strings.automationTestId.zivo.zivoBanner)}
    >
      {!hideAnimation && <Ground background value="background.zivoBanner" />}
      {loading ? (
        <Shimmer.Circle width={48} />
      ) : (
        <Circle isNeutral={isNeutral}>
          <AssetImage value={icon} size="xsmall" />
        </Circle>
      )}
      <View style={{ flex: 1 }}>{loading ? <Shimmer.Text dark height={20} /> : <Label>{label}</Label>}</View>
      {!isNarrow && !loading && <AssetImage value="icon.atomic.chevronRight" size="xsmall" type="gray" />}
    </Card>
  );
  return hideAnimation ? card : <AnimatedBanner>{card}</AnimatedBanner>;
};

/** How many offers are activated, and whether there are coupons. Each card leads to what it tells of. */
export function ZivoBanner({ hasCoupon, onTapCoupon, activeZivoQuantity, ...card }: ZivoBannerProps) {
  const { couponLabel, zivoBannerWithOffers, zivoBannerNoOffers } = Localized.strings.home;
  const hasActive = activeZivoQuantity > 0;
  const active = Localized.strings.zivo.banner.activeZivo(activeZivoQuantity);
  const offers = (
    <BannerCard
      icon={hasActive ? 'icon.custom.zivoIcon' : 'icon.custom.zivoNeutralIcon'}
      label={hasActive ? zivoBannerWithOffers(String(activeZivoQuantity), active) : zivoBannerNoOffers}
      isNeutral={!hasActive}
      isNarrow={hasCoupon}
      {...card}
    />
  );
  if (!hasCoupon) return offers;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      // Reaches the page's edges, with room for the shadows.
      style={{ marginHorizontal: -16, marginVertical: -8 }}
      contentContainerStyle={{ gap: 12, paddingHorizontal: 16, paddingVertical: 8 }}
    >
      <BannerCard {...card} isNarrow icon="icon.custom.coupon" label={couponLabel} onTap={onTapCoupon} />
      {offers}
    </ScrollView>
  );
}

const Card = styled(Touchable)(({ border, color, cssShadow }) => ({
  minHeight: 72,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  borderRadius: border.radiusLarge,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));

const Ground = styled(AssetImage)(({ border }) => ({ borderRadius: border.radiusLarge, overflow: 'hidden' }));

const Circle = styled(View)<{ isNeutral?: boolean }>(({ color }, { isNeutral }) => {
  return {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: isNeutral ? hues.quiet : color.zivo.selected.circle,
  };
});

const Label = styledText('small', 'bold');
