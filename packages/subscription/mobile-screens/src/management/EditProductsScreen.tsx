import { Announced, Button, Counter, useNotedStage } from '@zq-bc/design-system';
import { BrandText, formatMoney, type ScreenProps, useNotice, useRefInject } from '@zq-bc/ports';
import {
  isUnderWay,
  type SubscriptionDetails,
  type SubscriptionProduct,
} from '@zq-bc-subscription/business-impl/contracts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../components/InformativeBox';
import { ProductRow } from '../components/ProductRow';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useChange } from '../components/useChange';
import { WithSubscription } from './WithSubscription';

const MOST_UNITS = 30;

interface EditedProductProps {
  product: SubscriptionProduct;
  isDisabled: boolean;
  onRemove: () => void;
  onChange: (quantity: number) => void;
}

const EditedProduct = ({ product, isDisabled, onRemove, onChange }: EditedProductProps) => (
  <ProductRow product={product}>
    <View style={styles.controls}>
      <View style={styles.counter}>
        <Counter
          size="small"
          value={product.quantity}
          disabled={isDisabled}
          valueAccessibilityLabel={`${product.quantity} de ${product.name}`}
          decreaseButtonProps={{
            accessibilityLabel: `Menos uma unidade de ${product.name}`,
            disabled: product.quantity <= 1,
          }}
          increaseButtonProps={{
            accessibilityLabel: `Mais uma unidade de ${product.name}`,
            disabled: product.quantity >= MOST_UNITS,
          }}
          onChangeValue={onChange}
        />
      </View>
      <Button
        size="small"
        styleType="icon-only"
        iconName="zqicon-delete"
        accessibilityLabel={`Remover ${product.name}`}
        disabled={isDisabled}
        onPress={onRemove}
      />
    </View>
  </ProductRow>
);

function ProductsForm({ subscription }: { subscription: SubscriptionDetails }) {
  const controller = useRefInject('IEditProductController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const analytics = useRefInject('EditSubscriptionAnalytics');
  const screen = useRefInject('ScreenNavHook');
  const [notice, setNotice] = useNotice();
  const [isSaving, change] = useChange(setNotice, subscription.id);
  const read = () => ({
    products: controller.getProducts(),
    flags: controller.getFlags(),
    isChanged: controller.isProductsChanged(),
  });
  const [{ products, flags, isChanged }, setEdited] = useState(read);
  useNotedStage(products.length);
  const [leave, setLeave] = useState<() => void>();
  screen.useLeaveQuestion(isChanged && !isSaving, close => setLeave(() => close));
  useEffect(() => analytics.send('openEditSubscription'), [analytics]);
  // Also on the way back from the search, which may have added something.
  screen.useFocusEffect(() => {
    const show = () => setEdited(read());
    controller.onPageInit().then(show, show);
  }, []);

  const isLocked = isUnderWay(subscription.tracking);
  const isDisabled = isLocked || isSaving;
  /** Who goes on editing stays. */
  const showEdited = () => {
    setLeave(undefined);
    setEdited(read());
  };
  const remove = (id: number) => {
    analytics.send('editProductRemove');
    controller.removeProduct(id);
    showEdited();
  };
  const setQuantity = (id: number, quantity: number) => {
    controller.changeProductQuantity(id, quantity);
    showEdited();
  };
  const search = () => {
    analytics.send('editProductAdd');
    navigation.navigateToAddProducts();
  };
  const save = () => {
    analytics.send(leave ? 'editProductModalSave' : 'editProductSave');
    setLeave(undefined);
    change(
      () => controller.updateProducts(),
      asker =>
        navigation.navigateToSubscriptionDetails(subscription.id, 'Assinatura alterada com sucesso', asker),
      'Não foi possível atualizar sua assinatura, tente novamente',
    );
  };
  const leaveWithoutSaving = () => {
    analytics.send('editProductModalExit');
    leave?.();
  };
  const total = products.reduce((sum, { priceAt, quantity }) => sum + priceAt * quantity, 0);
  return (
    <SubscriptionFrame
      title="Editar produtos"
      notice={notice}
      footer={
        <>
          {leave && (
            <Announced>
              <BrandText isStrong>Você mudou os produtos da sua assinatura. Salvar as alterações?</BrandText>
            </Announced>
          )}
          <Button
            fullWidth
            label="Salvar alterações"
            loading={isSaving}
            disabled={isLocked || !isChanged || products.length === 0}
            onPress={save}
          />
          {leave && (
            <Button fullWidth styleType="secondary" label="Sair sem salvar" onPress={leaveWithoutSaving} />
          )}
        </>
      }
    >
      {isLocked && (
        <Box symbol="zqicon-warning" isWarning>
          <BrandText>
            Sua assinatura não pode ser alterada no momento. Aguarde a próxima entrega para editar os seus
            produtos.
          </BrandText>
        </Box>
      )}
      {flags.enable_search_edit_product_subscription && (
        <Button
          fullWidth
          styleType="secondary"
          iconName="zqicon-search"
          label="Buscar produtos"
          disabled={isDisabled}
          onPress={search}
        />
      )}
      <View>
        {products.map(product => (
          <EditedProduct
            key={product.id}
            product={product}
            isDisabled={isDisabled}
            onRemove={() => remove(product.id)}
            onChange={quantity => setQuantity(product.id, quantity)}
          />
        ))}
      </View>
      {products.length === 0 && (
        <BrandText>Uma assinatura tem pelo menos um produto. Para encerrar, cancele a assinatura.</BrandText>
      )}
      {flags.flag_enable_value_total_subscription && products.length > 0 && (
        <View style={styles.total}>
          <BrandText isStrong>Total</BrandText>
          <BrandText isStrong>{formatMoney(total)}</BrandText>
        </View>
      )}
    </SubscriptionFrame>
  );
}

/** Changes what a subscription brings. */
export const EditProductsScreen = ({ route }: ScreenProps<'subscription/edit-products'>) => (
  <WithSubscription id={route.params.id}>
    {subscription => <ProductsForm subscription={subscription} />}
  </WithSubscription>
);

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  counter: { width: 128 },
  total: { flexDirection: 'row', justifyContent: 'space-between' },
});
