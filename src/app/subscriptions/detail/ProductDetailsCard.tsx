import { BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { styled, useLargeText } from '~/app/core/theme';
import { Label } from '../components/Label';
import { ProductImage } from '../components/ProductImage';

interface ProductDetailsCardProps {
  product: { image?: string | null; name: string; brand?: string | null };
  /** The line under the brand. */
  description?: string | null;
  children?: ReactNode;
  testID?: string;
  boldName?: boolean;
  /** Leaves room for a button beside the card. */
  isEdit?: boolean;
}

/** One product of a subscription. */
export function ProductDetailsCard({ product, description, children, ...props }: ProductDetailsCardProps) {
  const { testID = 'product-details-card', boldName, isEdit } = props;
  const isLarge = useLargeText();
  return (
    <Row testID={`${testID}-container`} isEdit={isEdit}>
      <ProductImage image={product.image} size={64} testID={`${testID}-image`} />
      <Column>
        <Label
          numberOfLines={isLarge ? undefined : 2}
          fontWeight={boldName ? tokens.fontWeightBold : undefined}
          testID={`${testID}-name`}
        >
          {product.name}
        </Label>
        {product.brand && (
          <Label
            fontSize={tokens.fontSizeNano}
            fontWeight={tokens.fontWeightMedium}
            fontColor={tokens.colorContent500}
            testID={`${testID}-brand`}
          >
            {product.brand}
          </Label>
        )}
        {description && (
          <Label
            fontSize={tokens.fontSizeNano}
            fontColor={tokens.colorContent500}
            testID={`${testID}-quantity`}
          >
            {description}
          </Label>
        )}
        {children}
      </Column>
    </Row>
  );
}

const Row = styled(View)<{ isEdit?: boolean }>((_, { isEdit }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 16,
  width: isEdit ? '85%' : '100%',
}));
const Column = styled(View)({ flex: 1 });
