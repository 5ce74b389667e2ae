import { Announced } from '@zq-bc/design-system';
import { BrandText, Loaded, type PackageCartProduct, useRefInject } from '@zq-bc/ports';
import type { ProductInput } from '@zq-bc-delivery/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

const toInput = ({ price, seller, codTarja, ...product }: PackageCartProduct): ProductInput => ({
  sku: product.sku,
  skuString: product.skuString,
  qty: product.qty,
  nrp: product.nrp,
  cdSubCategoria: product.cdSubCategoria,
  accessAvailability: product.accessAvailability,
  sellerId: seller?.id,
  sellerName: seller?.name,
  unitPrice: price?.value,
});

/** What the cart's delivery to a postal code costs, and how long it takes. */
export function DeliveryOptions({ zipCode }: { zipCode: string }) {
  const cart = useRefInject('CartController');
  const { token: cartToken } = useRefInject('CarrinhoRepository').getToken();
  const methods = useRefInject('DeliveryMethodsController');
  const load = async () => {
    const products = (await cart.getCart())?.products.map(toInput) ?? [];
    const options = products.length > 0 && (await methods.getMethods({ products, zipCode, cartToken }));
    return { options };
  };
  return (
    <Loaded load={load} failure="Não conseguimos consultar o frete.">
      {({ options }) => {
        if (!options)
          return <BrandText isQuiet>Coloque produtos na cesta para ver o valor do frete.</BrandText>;
        if (options.length === 0)
          return (
            <Announced>
              <BrandText>Não entregamos os produtos da sua cesta neste CEP.</BrandText>
            </Announced>
          );
        return options.map(({ id, sellerId, title, deadlineText, price }) => (
          <View key={`${sellerId}-${id}`} style={styles.option}>
            <View style={styles.texts}>
              <BrandText isStrong>{title}</BrandText>
              <BrandText isQuiet>{deadlineText}</BrandText>
            </View>
            <BrandText>{price?.value ? price.label : 'Grátis'}</BrandText>
          </View>
        ));
      }}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
});
