import { View } from 'react-native';
import { BlackFridayProvider } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body, H2 } from '~/app/components/typography';
import { Navigation, toCoupons } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { ZivoPlaceHolder } from '../card/ZivoPlaceHolder';
import { CouponProvider } from '../coupons/CouponProvider';
import { type HomeOffer, HomeZivoCardContent } from './HomeZivoCardContent';
import { ZivoBanner } from './ZivoBanner';

interface HomeOffersProps {
  loading: boolean;
  /** Nothing is known of the offers, so nothing is said of them. */
  hasFailed: boolean;
  title?: string;
  subtitle?: string;
  offers: readonly HomeOffer[];
  activeCount: number;
  onGoToActivatedZivoPage?: () => void;
}

const MOST_OFFERS = 10;

const openOffers = () => Navigation.navigate('offer');

const openCoupons = () => toCoupons()?.();

/** The customer's offers on the home page: how many are activated, and the first ones to activate. */
export function HomeOffers({ loading, hasFailed, title, subtitle, activeCount, ...props }: HomeOffersProps) {
  const isLogged = Boolean(useCustomer());
  const couponCount = useContainer(CouponProvider, state => state.coupons.length);
  const isBlackFridayEnabled = useContainer(BlackFridayProvider, state => state.enable);
  const isCouponOn = isOn('coupon_enabled');
  const offers = props.offers.slice(0, MOST_OFFERS);
  const { noToffers, emptyOffers } = Localized.strings.zivo;

  return (
    <Frame loading={loading} empty={offers.length === 0}>
      {isLogged ? (
        <ZivoBanner
          loading={loading}
          hasCoupon={isCouponOn && couponCount > 0}
          activeZivoQuantity={activeCount}
          onTapCoupon={openCoupons}
          onTap={(activeCount > 0 && props.onGoToActivatedZivoPage) || openOffers}
        />
      ) : (
        <Card>
          <ZivoPlaceHolder onTap={() => openLogin()} />
        </Card>
      )}
      <VSeparator />
      {loading || offers.length > 0 ? (
        <>
          {/* As high while they load. */}
          <View style={{ minHeight: 46 }}>
            <H2>{title}</H2>
            <Body>{subtitle}</Body>
          </View>
          <VSeparator />
          <HomeZivoCardContent {...{ loading, offers, isBlackFridayEnabled }} />
          <LinkButton text={Localized.strings.home.showMoreProducts} onTap={openOffers} />
        </>
      ) : (
        !hasFailed && <H2 center>{isLogged ? emptyOffers.title.join(' ') : noToffers}</H2>
      )}
    </Frame>
  );
}

const Frame = styled(View)<{ loading: boolean; empty: boolean }>(({ color }, { loading, empty }) => {
  const filled = empty ? color.white : hues.offers;
  return { padding: 16, backgroundColor: loading ? undefined : filled };
});

const Card = styled(View)(({ border, color, cssShadow }) => ({
  padding: 16,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
