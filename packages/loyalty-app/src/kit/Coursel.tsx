import { View } from 'react-native';
import { Carousel } from './Carousel';
import { MoreProductsCard } from './MoreProductsCard';
import { ProductCard } from './ProductCard';
import { Text } from './Text';
import { useThemeContext, ValuePx } from './theme';

const sample = {
  Promotional: false,
  PromotionalText: 'Promoção',
  ImageUrl: 'https://picsum.photos/id/30/312/190',
  OldPrice: '',
  Price: '20000',
  Partner: 'Calmitov',
};
const { OldPrice: _none, ...withoutOldPrice } = sample;

const rewards = [
  { ItemNumber: '1', ...sample, Name: 'Caneca térmica' },
  { ItemNumber: '2', ...sample, Name: 'Jogo de toalhas' },
  {
    ItemNumber: '3',
    ...sample,
    Promotional: true,
    PromotionalText: '20%',
    Name: 'Fone de ouvido',
    OldPrice: '20000',
    Price: '18000',
  },
  { ItemNumber: '4', ...withoutOldPrice, Name: 'Mochila' },
];

/** A row of rewards as an example. */
export function Coursel() {
  const { greys } = useThemeContext().theme.colorsZolt;
  const card = { marginRight: 16, borderWidth: 2, borderColor: greys.grey2, borderRadius: 8 };
  return (
    <View style={{ width: '100%', paddingVertical: ValuePx(16) }}>
      <Text style={{ marginLeft: ValuePx(16), marginBottom: ValuePx(8) }}>[Title-carousel]</Text>
      <Carousel
        data={rewards}
        contentContainerStyle={{ paddingLeft: 16, paddingTop: 8 }}
        renderItem={reward => (
          <ProductCard
            promotional={reward.Promotional}
            promotionalText={reward.PromotionalText}
            imageUrl={reward.ImageUrl}
            name={reward.Name}
            oldPrice={'OldPrice' in reward ? reward.OldPrice : undefined}
            price={reward.Price}
            partner={reward.Partner}
            style={card}
          />
        )}
        footer={<MoreProductsCard icon="gifts" style={card} />}
      />
    </View>
  );
}
