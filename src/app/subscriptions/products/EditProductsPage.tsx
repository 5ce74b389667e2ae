import { useNavigation } from '@react-navigation/native';
import { BRAND_TOKENS as tokens, useNotedStage } from '@zq-bc/design-system';
import { useSubmission } from '@zq-bc/ports';
import { isUnderWay } from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { Product } from '~/app/catalogue';
import { Button } from '~/app/components/button';
import { Root } from '~/app/components/layout';
import { formatMoney, sumReais } from '~/app/core/format';
import { FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { InformativeMessage } from '../components/InformativeMessage';
import { Label } from '../components/Label';
import { SubscriptionOpacityLayer } from '../components/SubscriptionOpacityLayer';
import { ValueTotal } from '../detail/ValueTotal';
import { showNotice } from '../messages/showNotice';
import { tellNotChanged } from '../messages/tellNotChanged';
import { SubscriptionFlags } from '../SubscriptionFlags';
import { PAGES_CONSTANTS } from '../texts/pagesConstants';
import { EditProductsConfirmationAttachment } from './EditProductsConfirmationAttachment';
import { ListHeader } from './ListHeader';
import { ProductDetailsCardEdit } from './ProductDetailsCardEdit';
import { SubscriptionEdit } from './SubscriptionEdit';

type Params = PageParams<'EditProductsPage'>;

const testID = 'edit-products-page';
const { SAVE_CHANGES, TOAST } = PAGES_CONSTANTS.EDIT_PRODUCTS;

/** Asks before the page closes with changes that nobody has sent. */
function useLeaveQuestion(hasToSave: boolean, save: () => void, routeKey: string) {
  const page = useNavigation();
  const ask = useEffectEvent((leave: () => void) => {
    const children = <EditProductsConfirmationAttachment onTap={save} onClose={leave} />;
    Navigation.showOverlay('SubscriptionBottomSheet', { children });
  });
  useEffect(() => {
    if (!hasToSave) return;
    let isLeaving = false;
    return page.addListener('beforeRemove', event => {
      if (isLeaving) return;
      event.preventDefault();
      ask(() => {
        isLeaving = true;
        Navigation.close(routeKey);
      });
    });
  }, [page, hasToSave, routeKey]);
}

function Products({ params, routeKey }: { params: Params; routeKey: string }) {
  const { subscriptionId, productsFromDetails, trackingStatus } = params;
  const [edit] = useState(() => new SubscriptionEdit(productsFromDetails));
  const products = useContainer(edit, state => state.products);
  useNotedStage(products.length);
  const [isSaving, submit] = useSubmission();
  const isChanged = useContainer(edit, edit.isChanged);
  const isLocked = isUnderWay({ scenary: trackingStatus });
  const [addNewProduct] = useState(() => (product: Product) => {
    const { maxQuantity } = Localized.strings.subscriptions.addProducts;
    if (!edit.handleAddProduct(product)) showNotice(FlashMessageType.Error, maxQuantity);
  });

  async function handlerSave() {
    if (await edit.save(subscriptionId)) {
      showNotice(FlashMessageType.Success, TOAST.SUCCESS);
      Navigation.close(routeKey);
    } else await tellNotChanged(subscriptionId, TOAST.ERROR, routeKey);
  }
  const save = () => void submit(handlerSave);
  useLeaveQuestion(isChanged && !isSaving, save, routeKey);

  const total = sumReais(products.map(({ priceAt, quantity }) => priceAt * quantity));
  return (
    <Root testID={testID}>
      <FlatList
        data={products}
        keyExtractor={({ productId }) => String(productId)}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={Line}
        ListHeaderComponent={
          <ListHeader showTrackingAlert={isLocked} addNewProduct={addNewProduct} testID={testID} />
        }
        ListFooterComponent={SearchHint}
        renderItem={({ item }) => (
          <ProductDetailsCardEdit
            product={item}
            onChange={edit.handleChangeItem}
            onDelete={edit.handleDeleteItem}
            disabled={isLocked}
            isLastItem={products.length === 1}
            testID={testID}
          />
        )}
      />
      <Foot testID={`${testID}-container`}>
        <ValueTotal valueTotal={formatMoney(total)} testID={`${testID}-value-total`} />
        <Button.Subscription
          expanded
          text={SAVE_CHANGES}
          loading={isSaving}
          disabled={!isChanged}
          onTap={save}
          testID={`${testID}-save-changes-button`}
        />
      </Foot>
      <SubscriptionOpacityLayer loading={isSaving} />
    </Root>
  );
}

/** Tells those who can't search here how to get another product. */
function SearchHint() {
  const canSearch = useContainer(SubscriptionFlags, state => state.searchEditProduct);
  const { title, subtitle } = Localized.strings.subscriptions.editProducts.informativeMessage;
  if (canSearch) return null;
  return (
    <View style={{ padding: 16 }}>
      <InformativeMessage
        centralized
        icon="zqicon-info-circle"
        iconColor={tokens.colorSubscription500}
        backgroundColor={tokens.colorSubscription100}
        testID={`${testID}-message`}
      >
        <Label fontWeight={tokens.fontWeightBold} testID={`${testID}-message-title`}>
          {title}
        </Label>
        <Label testID={`${testID}-message-subtitle`}>{subtitle}</Label>
      </InformativeMessage>
    </View>
  );
}

/** Changes what comes with a subscription, and how much of it. */
export function EditProductsPage({ route: { params, key } }: PageProps<'EditProductsPage'>) {
  return params ? <Products params={params} routeKey={key} /> : null;
}

const Line = styled(View)({ height: 1, backgroundColor: tokens.colorBackground300 });
const Foot = styled(View)({
  rowGap: 16,
  padding: 16,
  borderTopWidth: 1,
  borderTopColor: tokens.colorBackground300,
  backgroundColor: tokens.colorBackgroundWhite,
});
