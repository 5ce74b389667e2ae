import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { View } from 'react-native';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { formatMoney } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Label } from '../components/Label';
import type { SubscriptionProduct } from '../data/SubscriptionRecord';
import { ProductDetailsCard } from '../detail/ProductDetailsCard';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { QuantityInput } from './QuantityInput';

interface ProductDetailsCardEditProps {
  product: SubscriptionProduct;
  onChange: (productId: number, quantity: number) => void;
  onDelete: (productId: number) => void;
  disabled?: boolean;
  /** The last product stays. */
  isLastItem?: boolean;
  testID?: string;
}

/** A product of a subscription that is being changed. */
export function ProductDetailsCardEdit({
  product,
  onChange,
  onDelete,
  disabled = false,
  isLastItem = false,
  testID = 'subscription-product-card-edit',
}: ProductDetailsCardEditProps) {
  const showsAmount = useContainer(SubscriptionFlags, state => state.valueTotalSubscription);
  const { productId, name, description, quantity, priceAt } = product;
  const isKept = disabled || isLastItem;
  const { maxQuantityPerProduct, noLongerSold } = Localized.strings.subscriptions.editProducts;
  return (
    <Frame testID={`${testID}-wrapper-container`}>
      <Row>
        <ProductDetailsCard
          boldName
          isEdit
          product={product}
          description={description}
          testID={`${testID}-product-details-card`}
        />
        <TouchableOpacityIcon
          accessibilityLabel={`${Localized.strings.general.remove} ${name}`}
          aria-disabled={isKept}
          disabled={isKept}
          onPress={() => onDelete(productId)}
          style={{ width: 48, height: 48, borderRadius: 24 }}
          testID={`${testID}-delete-product-button`}
        >
          <Icon
            symbol="zqicon-delete"
            size="medium"
            color={isKept ? tokens.colorContent400 : tokens.colorSubscription500}
          />
        </TouchableOpacityIcon>
      </Row>
      <Amounts>
        {showsAmount && (
          <Label fontWeight={tokens.fontWeightBold} testID={`${testID}-total-value`}>
            {priceAt ? formatMoney(priceAt * quantity) : noLongerSold}
          </Label>
        )}
        <QuantityInput
          value={quantity}
          max={maxQuantityPerProduct}
          onChange={next => onChange(productId, next)}
          disabled={disabled}
          name={name}
          testID={`${testID}-quantity-input`}
        />
      </Amounts>
    </Frame>
  );
}

const Frame = styled(View)({ padding: 16, rowGap: 12 });
const Row = styled(View)({
  flexDirection: 'row',
  alignItems: 'flex-start',
  justifyContent: 'space-between',
});
const Amounts = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  columnGap: 16,
});
