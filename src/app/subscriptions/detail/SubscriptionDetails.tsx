import { Icon, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { formatDate } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Divider } from '../components/Divider';
import { Label } from '../components/Label';
import { ProductQuantity } from '../components/ProductQuantity';
import type { SubscriptionRecord } from '../data/SubscriptionRecord';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { subscriptionEvents } from '../subscriptionEvents';
import { COMPONENTS_CONSTANTS } from '../texts/componentsConstants';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { BaseSession } from './BaseSession';
import { ProductDetailsCard } from './ProductDetailsCard';
import { StatusTrackingCard } from './StatusTrackingCard';
import { SESSIONS } from './sessions';
import { ValueTotal } from './ValueTotal';

const testID = 'subscription-details-page';
const texts = PAGES_CONSTANTS.SUBSCRIPTION_DETAILS;

interface Props {
  subscription: SubscriptionRecord;
}

function Header({ subscription }: Props) {
  const { subscriptionId, subscriptionName, quantityProducts, tracking } = subscription;
  const canRename = useContainer(SubscriptionFlags, state => state.editSubscriptionPersonalization);
  const { buttonIcon, buttonAccessibilityLabel } =
    Localized.strings.subscriptions.productDetailPage.subscriptionPersonalization;
  return (
    <HeaderRow>
      <View style={{ flex: 1, rowGap: 4 }}>
        <Title role="heading" numberOfLines={1} testID={`${testID}-title-page`}>
          {subscriptionName}
        </Title>
        <ProductQuantity quantityProducts={quantityProducts ?? 0} testID={`${testID}-product-quantity`} />
      </View>
      {canRename && (
        <TouchableOpacityIcon
          accessibilityLabel={buttonAccessibilityLabel}
          onPress={() =>
            Navigation.push('SubscriptionPersonalizationPage', { subscriptionId, tracking, subscriptionName })
          }
        >
          <Icon symbol={buttonIcon} size="medium" color={tokens.colorContent500} />
        </TouchableOpacityIcon>
      )}
    </HeaderRow>
  );
}

function handleEditProducts({ subscriptionId, products, tracking }: SubscriptionRecord): void {
  const trackingStatus = tracking?.scenary;
  Navigation.push('EditProductsPage', { subscriptionId, productsFromDetails: products, trackingStatus });
  subscriptionEvents.productsEdited();
}

function Products({ subscription }: Props) {
  const { products, subscriptionTotalFormatted } = subscription;
  const canEdit = useContainer(SubscriptionFlags, state => state.editProduct);
  return (
    <ProductList testID={`${testID}-list-product-container`}>
      <ListTitle role="heading" testID={`${testID}-card-product-header`}>
        {COMPONENTS_CONSTANTS.COMPONENTS.LIST_PRODUCTS.HEADER_TITLE}
      </ListTitle>
      {products.map((product, index) => (
        <Fragment key={product.productId}>
          {index > 0 && <Divider />}
          <ProductDetailsCard
            product={product}
            description={`${product.quantity} ${product.quantity > 1 ? 'unidades' : 'unidade'}`}
            testID={testID}
          />
        </Fragment>
      ))}
      {subscriptionTotalFormatted && (
        <>
          <Divider />
          <ValueTotal valueTotal={subscriptionTotalFormatted} testID={`${testID}-value-total`} />
          {canEdit && (
            <Button.Subscription
              expanded
              text={texts.EDIT_PRODUCTS}
              onTap={() => handleEditProducts(subscription)}
              testID={`${testID}-edit-button`}
            />
          )}
        </>
      )}
    </ProductList>
  );
}

/** All that there is of a subscription, each part with its way to change it. */
export function SubscriptionDetails({ subscription }: Props) {
  const canEditFrequency = useContainer(SubscriptionFlags, state => state.editDeliveryFrequency);
  const { subscriptionId, createdAt, tracking } = subscription;
  return (
    <>
      <Header subscription={subscription} />
      <StatusTrackingCard tracking={tracking} />
      <Products subscription={subscription} />
      {SESSIONS(subscription, { testID, canEditFrequency }).map(session => (
        <BaseSession key={session.title} {...session} />
      ))}
      <Facts>
        <Fact>{`${texts.ID} ${subscriptionId}`}</Fact>
        {createdAt && <Fact>{`${texts.CREATED_AT} ${formatDate(createdAt)}`}</Fact>}
      </Facts>
    </>
  );
}

const HeaderRow = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 8, padding: 16 });
const Title = styled(Label)({ fontSize: tokens.fontSizeSmall, fontWeight: tokens.fontWeightBold });
const ProductList = styled(View)({ rowGap: 16, paddingHorizontal: 16, paddingBottom: 24 });
const ListTitle = styled(Label)({ fontSize: tokens.fontSizeTiny, fontWeight: tokens.fontWeightBold });
const Facts = styled(View)({ padding: 16, borderTopWidth: 4, borderColor: tokens.colorBackground200 });
const Fact = styled(Label)({ fontSize: tokens.fontSizeNano, color: tokens.colorContent700 });
