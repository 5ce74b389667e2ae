import { memo } from 'react';
import { View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Thumbnail } from '../thumbnail';
import { BodySecondary, BrandName, H4 } from '../typography';
import { SubscriptionBrand } from './SubscriptionBrand';

interface ProductHeaderProps {
  title: string;
  brandName?: string;
  /** A line of its own, such as what the package holds. */
  description?: string | null;
  imgUrl?: string;
  /** The product comes again and again. */
  isSignedProduct?: boolean;
}

/** A product of a cart or an order: its picture, and beside it what it is called. */
export const ProductHeader = memo(function ProductHeader(props: ProductHeaderProps) {
  const { title, brandName, description, imgUrl, isSignedProduct } = props;
  return (
    <View>
      {isSignedProduct && <SubscriptionBrand />}
      <Row>
        <Thumbnail img={{ uri: imgUrl }} size="small" fixedWidth />
        <Texts>
          <H4 mb {...addTestId(Localized.strings.automationTestId.productItem.productName)}>
            {title}
          </H4>
          {Boolean(brandName) && <BrandName>{brandName}</BrandName>}
          {Boolean(description) && <BodySecondary>{description}</BodySecondary>}
        </Texts>
      </Row>
    </View>
  );
});

const Row = styled(View)({ flexDirection: 'row', gap: 16 });
const Texts = styled(View)({ flex: 1, justifyContent: 'center' });
