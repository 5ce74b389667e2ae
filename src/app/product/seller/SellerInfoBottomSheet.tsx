import { Text } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Card } from '~/app/components/card';
import { VBox, VSeparator } from '~/app/components/layout';
import { Body, H1 } from '~/app/components/typography';
import { brandName } from '~/app/core/format';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { SellerInfo } from './SellerInfo';

/** The brand's own delivery. */
function CourierInfo({ brand }: { brand?: string }) {
  const { deliveredBy, courierMessage } = Localized.strings.components.sellerInfoBottomSheet;
  return (
    <VBox hAlign="center">
      <H1 center noGutter>
        {`${deliveredBy} `}
        <Brand>{brand}</Brand>
      </H1>
      <VSeparator height={28} />
      <AssetImage value="image.subscription.statusTracking.orderDelivered" height={90} />
      <VSeparator height={24} />
      <Card.Basic>
        <Body>{courierMessage(brand)}</Body>
      </Card.Basic>
      <VSeparator />
    </VBox>
  );
}

/** Tells who sells a product, or, without a seller, who delivers it. */
export function SellerInfoBottomSheet({ route }: PageProps<'SellerInfoBottomSheet'>) {
  const { sellerId, sellerName } = route.params ?? {};
  const { theme } = useTheme();
  const closeSheet = useClosePage();

  return (
    <BottomSheet hideDragIndicator showCloseButton onClose={closeSheet}>
      {sellerId && sellerName ? (
        <SellerInfo sellerId={sellerId} sellerName={sellerName} />
      ) : (
        <CourierInfo brand={brandName(theme)} />
      )}
    </BottomSheet>
  );
}

const Brand = styled(Text)(theme => ({ color: theme.color.primary }));
