import { View } from 'react-native';
import { BrandCategory } from './BrandCategory';
import { Carousel } from './Carousel';
import { Text } from './Text';
import { ValuePx } from './theme';

export interface Category {
  /** The address of a drawing. */
  icon: string;
  name: string;
}

export interface BrandCategoryCarouselProps<Item extends Category> {
  title?: string;
  brandCategoryData?: readonly Item[];
  /** A heading that stands out. */
  stylized?: boolean;
  onPressCategory?: (category: Item, position: number) => void;
}

/** The kinds of shops on the web where purchases bring points. */
export const BrandCategoryCarousel = <Item extends Category>({
  title,
  brandCategoryData = [],
  stylized = false,
  onPressCategory,
}: BrandCategoryCarouselProps<Item>) => (
  <View>
    <Text
      role="heading"
      bold={stylized}
      colorName={stylized ? 'secondary' : 'grey8'}
      style={{ marginBottom: ValuePx(22) }}
    >
      {title || 'Ganhe zolt nas lojas on-line'}
    </Text>
    <Carousel
      data={brandCategoryData}
      renderItem={(category, position) => (
        <View style={{ marginRight: ValuePx(12) }}>
          <BrandCategory
            SVG={category.icon}
            description={category.name}
            onPress={() => onPressCategory?.(category, position)}
          />
        </View>
      )}
    />
  </View>
);
