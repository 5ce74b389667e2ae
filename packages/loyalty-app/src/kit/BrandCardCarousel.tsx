import { useState } from 'react';
import { View } from 'react-native';
import { BrandCard } from './BrandCard';
import { Button } from './Button';
import { Carousel } from './Carousel';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export interface Brand {
  /** Points earned for each real. */
  currency: number | string;
  logoUrl: string;
  name?: string;
}

export interface BrandCardCarouselProps<Item extends Brand> {
  title?: string;
  brandData: readonly Item[];
  onPressTitleButton?: () => void;
  titleButtonText?: string;
  /** A heading that stands out. */
  stylized?: boolean;
  onPressItem?: (brand: Item, position: number) => void;
  /** Whether there is a button beside the heading. */
  buttonTitle?: boolean;
  hasTitle?: boolean;
}

/** Shops on the web where purchases bring points. */
export function BrandCardCarousel<Item extends Brand>({
  title,
  brandData,
  onPressTitleButton,
  titleButtonText,
  stylized = false,
  onPressItem,
  buttonTitle = true,
  hasTitle = true,
}: BrandCardCarouselProps<Item>) {
  const [width, setWidth] = useState(0);
  return (
    <View style={{ width: '100%' }} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      <TitleContainer style={{ justifyContent: buttonTitle ? 'center' : 'flex-start' }}>
        {hasTitle && (
          <Text
            role="heading"
            bold={stylized}
            colorName={stylized ? 'secondary' : 'grey8'}
            style={{ flex: 1 }}
          >
            {title || 'Junte zolt comprando on-line na Loja Zolt'}
          </Text>
        )}
        {buttonTitle && (
          <View style={{ minWidth: ValuePx(60), marginLeft: ValuePx(8) }}>
            <Button
              small
              removePadding
              text={titleButtonText || 'ver mais'}
              textStyle={{ fontSize: ValuePx(12) }}
              style={{ minHeight: ValuePx(20) }}
              onPress={() => onPressTitleButton?.()}
            />
          </View>
        )}
      </TitleContainer>
      {width > 0 && (
        <Carousel
          data={brandData}
          renderItem={(brand, position) => (
            <View style={{ width, marginRight: ValuePx(12) }}>
              <BrandCard
                zoltConversionValue={brand.currency}
                imageUrl={brand.logoUrl}
                name={brand.name}
                onPress={() => onPressItem?.(brand, position)}
              />
            </View>
          )}
        />
      )}
    </View>
  );
}

const TitleContainer = styled(View)({
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  marginBottom: ValuePx(22),
});
