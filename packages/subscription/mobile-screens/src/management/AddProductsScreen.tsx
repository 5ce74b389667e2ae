import { Announced, Button, Chip, SearchBar, Tag } from '@zq-bc/design-system';
import { BrandText, Loaded, messageFor, splitPrice, useNotice, useRefInject } from '@zq-bc/ports';
import {
  type FoundProduct,
  Helper,
  type SubscriptionProduct,
} from '@zq-bc-subscription/business-impl/contracts';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductRow } from '../components/ProductRow';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { useProductSearch } from './useProductSearch';

/** Who is registered with the product's laboratory gets its price in each order. */
const toSubscriptionProduct = (found: FoundProduct, cpfPbm: string | null): SubscriptionProduct => ({
  id: found.sku,
  productId: found.sku,
  name: found.name,
  brand: found.brand,
  image: found.image,
  description: found.packageQty,
  quantity: 1,
  priceAt: (cpfPbm && found.pbm?.minPrice.value) || (found.price?.value ?? 0),
  priceFrom: found.oldPrice?.value ?? null,
  cpfPbm,
});

/** In whole reais and cents, as they are read aloud */
function partsOf(label: string): [reais: string, cents: string] {
  const [reais, cents] = splitPrice(label);
  return [reais, String(Number(cents))];
}

function Price({ product: { price, oldPrice, savingPercentage, pbm } }: { product: FoundProduct }) {
  const isPbmOn = useRefInject('FeatureFlag').get('pbm_show_min_price_product_card').asBoolean;
  if (!price) return null;
  const spoken =
    oldPrice && Helper.priceAccessibilityLabel(...partsOf(oldPrice.label), ...partsOf(price.label));
  return (
    <>
      <View style={styles.price}>
        <BrandText accessibilityLabel={spoken ?? undefined}>
          {oldPrice && <BrandText isQuiet size={14} style={styles.old}>{`${oldPrice.label} `}</BrandText>}
          <BrandText isStrong>{price.label}</BrandText>
        </BrandText>
        {savingPercentage && savingPercentage.value > 0 && (
          <Tag
            colorType="subscription"
            variant="secondary"
            label={Helper.formatDiscountLabel(savingPercentage.value)}
          />
        )}
      </View>
      {pbm && Helper.isShowPbmPrice(price.value, pbm.minPrice.value, isPbmOn) && (
        <BrandText isQuiet size={14}>{`Com Desconto do Laboratório: ${pbm.minPrice.label}`}</BrandText>
      )}
    </>
  );
}

/** Finds more products for the subscription that is being changed. */
export function AddProductsScreen() {
  const controller = useRefInject('IEditProductController');
  const registrations = useRefInject('ISubscriptionCustomizeController');
  const navigation = useRefInject('ISubscriptionNavigationController');
  const [term, setTerm] = useState('');
  /** One choice closes the screen; a second tap may come before that. */
  const isAdded = useRef(false);
  const [notice, setNotice] = useNotice();
  const { result, isSearching, more } = useProductSearch(term.trim());

  const add = async (found: FoundProduct) => {
    if (isAdded.current) return;
    const held = controller.getProducts().find(({ id }) => id === found.sku);
    if (held && held.quantity >= 30) {
      setNotice({ message: 'Limite máximo de 30 itens alcançado.' });
      return;
    }
    isAdded.current = true;
    try {
      const findCpf = () => registrations.pbmAuthorizationForSubscription(String(found.sku));
      const registration = found.pbm ? await findCpf() : undefined;
      controller.addProduct(toSubscriptionProduct(found, registration?.cpf ?? null));
      navigation.goBack();
    } catch (error) {
      // Without an answer the customer would pay the full price in each order.
      isAdded.current = false;
      setNotice({ message: messageFor(error, 'Não foi possível adicionar o produto. Tente novamente.') });
    }
  };
  return (
    <SubscriptionFrame title="Adicione produtos à assinatura" notice={notice}>
      <SearchBar label="Buscar produtos..." value={term} onChangeText={setTerm} />
      {result && result.suggestions.length > 0 && (
        <View style={styles.suggestions}>
          {result.suggestions.slice(0, 4).map(suggestion => (
            <Chip key={suggestion} type="suggestion" label={suggestion} onPress={() => setTerm(suggestion)} />
          ))}
        </View>
      )}
      {result && !result.hasFailed && (
        <Announced>
          <BrandText
            isQuiet
            size={14}
            accessibilityLabel={Helper.quantityResultAccessibilityLabel(result.total)}
          >
            {result.total === 0
              ? 'Nenhum resultado encontrado. Tente buscar por outra palavra.'
              : Helper.formatSingularPlural(result.total, 'resultado')}
          </BrandText>
        </Announced>
      )}
      <View>
        {result?.products.map(product => (
          <ProductRow key={product.sku} product={product}>
            <Price product={product} />
            <Button
              size="small"
              styleType="secondary"
              label="Adicionar"
              accessibilityLabel={`Adicionar ${product.name} à assinatura`}
              onPress={() => void add(product)}
            />
          </ProductRow>
        ))}
      </View>
      {(isSearching || result) && (
        <Loaded
          failure="Não conseguimos buscar os produtos."
          load={{
            data: isSearching || result?.hasFailed ? undefined : result,
            error: isSearching ? undefined : '',
            loading: isSearching,
            retry: more,
          }}
        >
          {({ nextPage }) =>
            nextPage !== undefined && (
              <Button fullWidth styleType="secondary" label="Mostrar mais" onPress={more} />
            )
          }
        </Loaded>
      )}
    </SubscriptionFrame>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  old: { textDecorationLine: 'line-through' },
  suggestions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
