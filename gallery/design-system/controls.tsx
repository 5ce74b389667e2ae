/*
 * Shows the design system's small controls, each in a few sizes, states or colours. No state is
 * held here: counters and favourites get at most a starting value, and the rest are drawn from
 * literal props.
 */
import { CardShape, Counter, Favorite, Rating, StepRing, Tag } from '@zq-bc/design-system';
import { Text, View } from 'react-native';

/**
 * The const assertion keeps values such as 'row' literal; as plain strings they wouldn't fit the
 * style type.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;
const column = { gap: 12 };

export const controls = {
  Counter: () => (
    <View style={column}>
      <Counter initialValue={3} valueAccessibilityLabel="Quantidade" />
      <Counter size="small" />
      <Counter initialValue={2} loading />
      <Counter initialValue={2} disabled />
    </View>
  ),
  Favorite: () => (
    <View style={row}>
      <Favorite accessibilityLabel="Favoritar" />
      <Favorite accessibilityLabel="Favoritar" defaultEnabled />
    </View>
  ),
  // Covers the first, a middle and the last step; step 3 of 5 is 60% of the way.
  StepRing: () => (
    <View style={row}>
      {[1, 3, 5].map(step => (
        <StepRing key={step} size={56} step={step} steps={5} color="#138647" ground="#E4E7EC" />
      ))}
    </View>
  ),
  // The averages take both ends of the scale, 0 and 5, and fractions between them, since rounding
  // shows up there. Each one is also the key, so a repeated value would clash.
  Rating: () => (
    <View style={column}>
      {[0, 2.15, 3.25, 4.3, 5].map(average => (
        <Rating key={average} average={average} size="small" />
      ))}
      <Rating average={3.5} />
    </View>
  ),
  Tag: () => (
    <View style={row}>
      <Tag colorType="brand" label="Leve 3" value="Pague 2" />
      <Tag colorType="subscription" label="Assine" value="-10%" />
      <Tag colorType="black-friday" label="Black" value="-50%" />
      <Tag colorType="tag" color="red" label="Só hoje" value="-30%" />
      <Tag colorType="brand" variant="primary" label="R$ 120,00" />
      <Tag colorType="brand" variant="secondary" label="R$ 120,00" />
      <Tag colorType="tag" color="green" variant="secondary" label="Genérico" />
      <Tag colorType="subscription" label="Toda a largura" value="10%" fullWidth squareBottomBorders />
    </View>
  ),
  // 'custom' appears twice: in the loop without a colour, then below with 'negative', to show what
  // the colour adds.
  CardShape: () => (
    <View style={column}>
      {(['elevated', 'filled', 'outlined', 'selected', 'custom'] as const).map(type => (
        <CardShape key={type} type={type}>
          <Text style={{ padding: 16 }}>{type}</Text>
        </CardShape>
      ))}
      <CardShape type="custom" color="negative">
        <Text style={{ padding: 16 }}>negative</Text>
      </CardShape>
    </View>
  ),
};
