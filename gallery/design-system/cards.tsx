/*
 * Shows the design system's cards for information, products and categories. The product cards
 * spread one shared sample, so differences between them come from the props added beside it. Only
 * the buyable card keeps state; the other examples are fixed markup.
 */
import { CardCategory, CardInformative, CardProduct, ProductCard } from '@zq-bc/design-system';
import { useState } from 'react';
import { View } from 'react-native';

const column = { gap: 12 };
/**
 * Prices are ready-formatted strings, currency sign included, so nothing here computes or formats
 * an amount. The long name is there to test wrapping and truncation.
 */
const product = {
  name: 'Vitamina C 1 g efervescente sabor laranja com 30 comprimidos',
  manufacturer: 'Laboratório Exemplo do Brasil S.A.',
  rating: 4.3,
  oldPrice: 'R$ 32,90',
  price: 'R$ 24,90',
};

/**
 * Walks a card from button to counter. The quantity starts at 0, so counterProps is undefined;
 * pressing the button sets 1 and hands the card a counter, whose changes come back through
 * setQuantity. Should it report 0, the counter props go away again.
 */
function BuyableCard() {
  const [quantity, setQuantity] = useState(0);
  return (
    <CardProduct
      {...product}
      showTag
      tagProps={{ colorType: 'brand', label: 'Leve 3', value: 'Pague 2' }}
      buttonProps={{ label: 'Comprar', onPress: () => setQuantity(1) }}
      counterProps={quantity > 0 ? { value: quantity, onChangeValue: setQuantity } : undefined}
    />
  );
}

export const cards = {
  // Each colour name also serves as key and title, so a card says which colour it shows. The const
  // assertion keeps the names literal, as the color prop needs more than a plain string.
  CardInformative: () => (
    <View style={column}>
      {(
        [
          'neutral',
          'positive',
          'informative',
          'warning',
          'negative',
          'negativeAlternative',
          'subscription',
        ] as const
      ).map(color => (
        <CardInformative
          key={color}
          color={color}
          iconName="zqicon-info-circle"
          title={color}
          label="Retire em até 2 dias"
        />
      ))}
      <CardInformative
        color="informative"
        iconName="zqicon-info-circle"
        fullWidth
        numberOfLabelLines={4}
        label="Leve um documento com foto. Se outra pessoa for retirar, ela precisa do código do pedido e do próprio documento."
      />
    </View>
  ),
  // Both wrappers have flex 1 and so share the row equally, which lets the stateful card be
  // compared with the static one at the same width.
  CardProduct: () => (
    <View style={column}>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <View style={{ flex: 1 }}>
          <BuyableCard />
        </View>
        <View style={{ flex: 1 }}>
          <CardProduct {...product} manufacturerDiscount buttonProps={{ label: 'Comprar' }} />
        </View>
      </View>
      <CardProduct {...product} variant="horizontal" buttonProps={{ label: 'Comprar' }} />
    </View>
  ),
  ProductCard: () => (
    <View style={{ width: 200 }}>
      <ProductCard {...product} tag="20%" manufacturerDiscount buttonProps={{ label: 'Comprar' }} />
    </View>
  ),
  // The last tuple has no icon or colour: `name && { name }` then yields undefined instead of an
  // object with an undefined name. The search cards take 48% each, so two fit in a row with the 8
  // point gap once the container is at least 200 wide.
  CardCategory: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {(
        [
          ['Medicamentos', 'zqicon-pill', 'red'],
          ['Mamãe e bebê', 'zqicon-baby', 'blue'],
          ['Cuidados com a pele', 'zqicon-lotion', 'turquesa'],
          ['Outros', undefined, undefined],
        ] as const
      ).map(([label, name, color]) => (
        <View key={label} style={{ width: 96 }}>
          <CardCategory label={label} color={color} icon={name && { name }} />
        </View>
      ))}
      <View style={{ width: '48%' }}>
        <CardCategory
          styleType="search"
          label="Vitaminas e suplementos"
          color="orange"
          icon={{ name: 'zqicon-leaf' }}
        />
      </View>
      <View style={{ width: '48%' }}>
        <CardCategory styleType="search" label="Cabelos" color="purple" icon={{ name: 'zqicon-hair' }} />
      </View>
    </View>
  ),
};
