/*
 * Loads the delivery options of the current cart for one postal code and lists title, deadline and
 * price. The load reads the cart, decides whether weight has to be checked, and only then asks for
 * the methods. An empty cart and a cart that cannot be delivered give different results, so that
 * each gets its own message.
 */
import { Announced } from '@zq-bc/design-system';
import { BrandText, Loaded, type PackageCartProduct, useRefInject } from '@zq-bc/ports';
import { isCartWeighed, isTooHeavy, type ProductInput } from '@zq-bc-delivery/business-impl/contracts';
import { StyleSheet, View } from 'react-native';

/**
 * Flattens a cart product into the shape that the shipping question takes: seller and price become
 * plain fields, and are undefined when the product has none.
 */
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
  const flags = useRefInject('DeliveryFeatureFlagController');
  const load = async () => {
    const products = (await cart.getCart())?.products.map(toInput) ?? [];
    // Undefined options mean that there was nothing to ask about; an empty list means that the
    // question was asked and nothing delivers there. A missing cart counts as an empty one.
    if (products.length === 0) return { options: undefined };
    // The flag is read only for a cart that counts as weighed; for others the && stops first.
    const isWeighed = isCartWeighed(products) && (await flags.isFeatureFlagEnabled('validate_weight_enable'));
    // The field is true or undefined, never false, so a cart without a weight check leaves it
    // unset.
    const question = { products, zipCode, cartToken, validateWeight: isWeighed || undefined };
    return { options: await methods.getMethods(question) };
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
        // The key joins seller and option, since two sellers may offer options with the same id.
        // An option that is too heavy stays in the list with a note. A price of 9.9 shows its
        // label, a price of 0 shows "Grátis".
        return options.map(option => (
          <View key={`${option.sellerId}-${option.id}`} style={styles.option}>
            <View style={styles.texts}>
              <BrandText isStrong>{option.title}</BrandText>
              <BrandText isQuiet>{option.deadlineText}</BrandText>
              {isTooHeavy(option) && <BrandText>Indisponível: sua compra passou do peso máximo.</BrandText>}
            </View>
            <BrandText>{option.price?.value ? option.price.label : 'Grátis'}</BrandText>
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
