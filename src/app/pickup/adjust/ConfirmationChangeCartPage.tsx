import { CardInformative } from '@zq-bc/design-system';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Root, Scroll } from '~/app/components/layout';
import { Body, BodyBold, H2 } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BuyAndPickUpStoreItemPartialStock } from '../card/BuyAndPickUpStoreItemPartialStock';
import type { StoreConfirmation } from '../choice/confirmStore';
import { useOwnProducts } from '../choice/ownProducts';
import { pickUpEvents } from '../choice/pickUpEvents';
import { findShortProducts, quantityLeft, stockOf } from '../choice/stock';
import type { PickUpStore } from '../PickUpStore';
import { TotalFooterAdjust } from './TotalFooterAdjust';

export interface CartChangeParams extends Pick<StoreConfirmation, 'confirmHandler'> {
  selectedStore: PickUpStore;
  onChooseAnotherStore: () => void;
}

function ChangedProducts({ store }: { store: PickUpStore }) {
  const productsToBeChanged = findShortProducts(store, useOwnProducts());
  const { excludingFromCart, reducingTo } = Localized.strings.buyAndPickUp;
  return productsToBeChanged.map((product, index) => {
    const isStockEmpty = stockOf(store, product.sku) === 0;
    const left = quantityLeft(store, product);
    return (
      <BuyAndPickUpStoreItemPartialStock
        key={product.skuString}
        image={product.image}
        title={product.name}
        subtitle={isStockEmpty ? excludingFromCart : reducingTo(product.qty, left)}
        hasSubtitleRed={isStockEmpty}
        showOverlay={isStockEmpty}
        hasSpacingTop={index > 0}
        showDivider={index < productsToBeChanged.length - 1}
      />
    );
  });
}

/** Says what would change in the cart for the chosen store. Nothing changes yet. */
export function ConfirmationChangeCartPage({ route: { params } }: PageProps<'ConfirmationChangeCartPage'>) {
  if (!params) return null;
  const { pharmacy, adjustCart, acceptAndContinue, chooseAnotherStore } = Localized.strings.buyAndPickUp;
  const { selectedStore: store, confirmHandler, onChooseAnotherStore } = params;
  const goOn = () => {
    pickUpEvents.changesAccepted();
    Navigation.navigate('WhoPickUpPage', { store, confirmHandler });
  };
  return (
    <Root>
      <Scroll contentContainerStyle={{ flexGrow: 1 }}>
        <Header>
          <View style={{ flex: 1, gap: 8 }}>
            <Body>{`${pharmacy} ${capitalizeText(store.name)}`}</Body>
            <H2>{adjustCart.title}</H2>
          </View>
          <AssetImage value="image.buyAndPickUp.sorryStockIllustration" size="large" />
        </Header>
        <Changes>
          <BodyBold style={{ marginBottom: 16 }}>{adjustCart.subtitle}</BodyBold>
          <ChangedProducts store={store} />
          <CardInformative
            fullWidth
            color="informative"
            iconName="zqicon-info-circle"
            label={adjustCart.infoAdjustCart}
            numberOfLabelLines={3}
          />
        </Changes>
      </Scroll>
      <TotalFooterAdjust
        buttonText={acceptAndContinue}
        buttonTextSecondary={chooseAnotherStore}
        onTap={goOn}
        onTapSecondary={onChooseAnotherStore}
      />
    </Root>
  );
}

const Header = styled(View)(({ color, spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 178,
  columnGap: spacing.small,
  padding: spacing.gutter,
  backgroundColor: color.buyAndPickUp.bgLightest,
}));
const Changes = styled(View)(({ spacing }) => ({ padding: spacing.gutter }));
