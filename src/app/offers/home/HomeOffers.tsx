import { View } from 'react-native';
import { BlackFridayProvider } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Body, H2 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, useCustomer } from '~/app/core/session';
import { commonStrings } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZivoPlaceHolder } from '../card/ZivoPlaceHolder';
import { CouponProvider } from '../coupons/CouponProvider';
import type { Zivo } from '../state/offerSections';
import { ZivoProvider } from '../state/ZivoProvider';
import { type HomeOffer, HomeZivoCardContent } from './HomeZivoCardContent';
import { ZivoBanner } from './ZivoBanner';

const MOST_OFFERS = 10;

const toHomeOffer = ({ title, code, product, qtyProducts, sectionId }: Zivo): HomeOffer[] =>
  code && product
    ? [{ title: title ?? '', zivoCode: code, product: { ...product, qtyProducts, sectionId } }]
    : [];

const openOffers = () => Navigation.navigate('offer');

/** The customer's offers on the home page: how many are activated, and the first ones to activate. */
export function HomeZivo() {
  const isLogged = Boolean(useCustomer());
  const { loading } = useContainer(ZivoProvider, state => state.fetch);
  const sections = useContainer(ZivoProvider, state => state.zivoSectionsFormated);
  const activeCount = useContainer(ZivoProvider, state => state.activatedZivo.length);
  const couponCount = useContainer(CouponProvider, state => state.coupons.length);
  const isBlackFridayEnabled = useContainer(BlackFridayProvider, state => state.enable);

  const [first] = sections;
  const offers = (first?.data ?? []).flatMap(({ items }) => items.flatMap(toHomeOffer)).slice(0, MOST_OFFERS);
  const isCouponOn = Container.get(RemoteConfigService).getBoolean('coupon_enabled');
  const { noToffers, emptyOffers } = commonStrings.zivo;

  return (
    <Frame loading={loading} empty={offers.length === 0}>
      {isLogged ? (
        <ZivoBanner
          loading={loading}
          hasCoupon={isCouponOn && couponCount > 0}
          activeZivoQuantity={activeCount}
          onTapCoupon={() => Navigation.push('Meus Cupons')}
          onTap={() => (activeCount > 0 ? Navigation.push('ZivoActivatedListPage') : openOffers())}
        />
      ) : (
        <Card>
          <ZivoPlaceHolder onTap={() => openLogin()} />
        </Card>
      )}
      <VSeparator />
      {loading || offers.length > 0 ? (
        <>
          <H2>{first?.title}</H2>
          <Body>{first?.subtitle}</Body>
          <VSeparator />
          <HomeZivoCardContent {...{ loading, offers, isBlackFridayEnabled }} />
          <LinkButton text={commonStrings.home.showMoreProducts} onTap={openOffers} />
        </>
      ) : (
        <H2 center>{isLogged ? emptyOffers.title.join(' ') : noToffers}</H2>
      )}
    </Frame>
  );
}

const Frame = styled(View)<{ loading: boolean; empty: boolean }>(({ color }, { loading, empty }) => {
  const filled = empty ? color.white : '#FFF7F8';
  return { padding: 16, backgroundColor: loading ? undefined : filled };
});

const Card = styled(View)(({ border, color, cssShadow }) => ({
  padding: 16,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
