import { View } from 'react-native';
import type { ShippingProvider } from '~/app/cart/shared';
import { HorizontalCarousel } from '~/app/catalogue/shared';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { HBox, VSeparator } from '~/app/components/layout';
import { Spared, SparedCells } from '~/app/components/lazy-section';
import { Body, BodyBold, BodySecondary } from '~/app/components/typography';
import { sellerIsZQ } from '~/app/core/address';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { ProductDetail } from '../ProductDetail';

type Store = ShippingProvider['state']['listStores'][number];

const inKilometres = new Intl.NumberFormat('pt-BR', { maximumFractionDigits: 1 });

function StoreCard({ store: { name, address, distanceKMFromSearch } }: { store: Store }) {
  return (
    <Card>
      <BodyBold numberOfLines={2}>{name}</BodyBold>
      <BodySecondary numberOfLines={2}>{`${address.street}, ${address.number}`}</BodySecondary>
      {distanceKMFromSearch !== null && (
        <BodySecondary>{`a ${inKilometres.format(distanceKMFromSearch)} km`}</BodySecondary>
      )}
    </Card>
  );
}

/** The stores nearby that hand the product out. */
export function PickUpSection({ product, stores }: { product: ProductDetail; stores: readonly Store[] }) {
  const texts = Localized.strings.zipcodeCheck;
  const { spacing } = useTheme();
  const sellerId = product.seller?.id;
  if (sellerId && !sellerIsZQ(sellerId)) return <InfoMessageCard text={texts.otherSeller} />;
  if (stores.length === 0) return <InfoMessageCard text={texts.emptyStores} />;
  return (
    <>
      <Spared>
        <HBox vAlign="center">
          <HBox.Item>
            <Body>{texts.pickUpInStore}</Body>
            <BodySecondary>{`(${texts.pickUpStoreTime})`}</BodySecondary>
          </HBox.Item>
          <BodyBold type="success">{texts.free}</BodyBold>
        </HBox>
        <VSeparator />
        <BodySecondary>{texts.pickUpStoreAvailable}</BodySecondary>
        <VSeparator small />
      </Spared>
      <SparedCells style={{ marginHorizontal: -spacing.gutter }}>
        <HorizontalCarousel
          data={stores}
          tabIndex={0}
          noPaddingHorizontal
          initialNumToRender={3}
          windowSize={3}
          contentContainerStyle={{ paddingHorizontal: spacing.gutter, paddingBottom: spacing.xSmall }}
          renderItem={({ item }) => <StoreCard store={item} />}
        />
      </SparedCells>
    </>
  );
}

const Card = styled(View)(theme => ({
  width: 200,
  gap: theme.spacing.xSmall,
  padding: theme.spacing.regular,
  borderWidth: theme.border.width,
  borderColor: theme.color.grayLight,
  borderRadius: theme.border.radiusMedium,
}));
