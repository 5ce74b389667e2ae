import { memo } from 'react';
import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { DividerGray, VSeparator } from '../layout';
import { Thumbnail, type ThumbnailProps } from '../thumbnail';
import { ProductSummary, type ProductSummaryProps } from './ProductSummary';
import { SubscriptionBrand } from './SubscriptionBrand';

interface ProductHeaderProps extends ProductSummaryProps {
  imgUrl?: string;
  thumbnailSize?: ThumbnailProps['size'];
  /** The product comes again and again. */
  isSignedProduct?: boolean;
  /** How many come each time, where that has to be said. */
  unitsPerDelivery?: number;
  divisor?: boolean;
}

/** A product of a cart or an order: its picture, and beside it what it is called. */
export const ProductHeader = memo(function ProductHeader(props: ProductHeaderProps) {
  const { imgUrl, thumbnailSize = 'small', isSignedProduct, unitsPerDelivery, divisor, ...summary } = props;
  return (
    <View>
      {isSignedProduct && <SubscriptionBrand unitsPerDelivery={unitsPerDelivery} />}
      <Row>
        <Thumbnail img={{ uri: imgUrl }} size={thumbnailSize} fixedWidth />
        <ProductSummary {...summary} />
      </Row>
      {divisor && (
        <>
          <VSeparator />
          <DividerGray />
        </>
      )}
    </View>
  );
});

const Row = styled(View)({ flexDirection: 'row', gap: 16 });
