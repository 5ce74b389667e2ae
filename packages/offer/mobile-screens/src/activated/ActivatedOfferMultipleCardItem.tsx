import { BrandText, useNow, useRefInject } from '@zq-bc/ports';
import { daysLeft, expiryText } from '@zq-bc-offer/business-impl/contracts';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { DiscountTag } from '../components/DiscountTag';
import { accessibilityLabels, testIds } from '../components/identifiers';
import { OfferPicture } from '../components/OfferPicture';
import { Carousel } from './Carousel';
import { SeeProductsButton } from './SeeProductsButton';
import type { OfferItemProps } from './SingleOfferItem';

interface IndicatorProps {
  items?: string[];
  currentIndex?: number;
  onIndicatorPress: (item: string, index: number) => void;
}

/** One dot a picture, the chosen one wider. The pictures above say the same to screen readers. */
function ActivatedOfferMultipleIndicatorCarousel({
  items = [],
  currentIndex = 0,
  onIndicatorPress,
}: IndicatorProps) {
  const theme = useRefInject('Theme');
  return (
    <View aria-hidden style={styles.dots}>
      {items.map((item, index) => {
        const isChosen = index === currentIndex;
        const color = theme.get(isChosen ? 'colors.globalHighlightLightPure' : 'colors.globalHighlight100');
        return (
          <Pressable key={item} tabIndex={-1} hitSlop={10} onPress={() => onIndicatorPress(item, index)}>
            <View style={[styles.dot, { width: isChosen ? 13 : 6, backgroundColor: color }]} />
          </Pressable>
        );
      })}
    </View>
  );
}

/** An activated offer with several pictures, one of them large. */
export function ActivatedOfferMultipleCardItem({ data, onSeeProductPress }: OfferItemProps) {
  const theme = useRefInject('Theme');
  const [currentIndex, setCurrentIndex] = useState(0);
  const { savingPercentage, title, subtitle, endDate, images } = data;
  const expiry = useNow(() => expiryText(daysLeft(endDate)));
  return (
    <View style={styles.column}>
      <DiscountTag
        text="Suas ofertas"
        percentageText={`-${savingPercentage.label}`}
        testID={testIds.home.offer.card.percentageTag}
        accessibilityLabel={accessibilityLabels.home.offer.card.percentageTag(savingPercentage.label)}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.thumbnails}
      >
        {images.map((image, index) => {
          const isChosen = image === images[currentIndex];
          const borderColor = theme.get(isChosen ? 'colors.globalBrandPure' : 'colors.globalContent300');
          return (
            <Pressable
              key={image}
              role="button"
              aria-selected={isChosen}
              accessibilityLabel={`Foto ${index + 1} de ${images.length}`}
              style={[styles.thumbnail, { borderColor }]}
              onPress={() => setCurrentIndex(index)}
            >
              <OfferPicture uri={image} size={54} />
            </Pressable>
          );
        })}
      </ScrollView>
      <Carousel
        items={images}
        height={150}
        currentIndex={currentIndex}
        onIndexChange={setCurrentIndex}
        renderItem={image => <OfferPicture uri={image} size={126} />}
      />
      <ActivatedOfferMultipleIndicatorCarousel
        items={images}
        currentIndex={currentIndex}
        onIndicatorPress={(_, index) => setCurrentIndex(index)}
      />
      <BrandText isStrong size={16} style={styles.centred}>
        {title}
      </BrandText>
      {subtitle ? <BrandText size={12}>{subtitle}</BrandText> : null}
      <SeeProductsButton fullWidth offer={data} label="Ver produtos" onPress={onSeeProductPress} />
      <BrandText isStrong size={12} color="colors.globalFeedbackPositive500" style={styles.centred}>
        {expiry}
      </BrandText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 8 },
  strip: { flexGrow: 0, alignSelf: 'stretch' },
  thumbnails: { flexGrow: 1, justifyContent: 'center', gap: 4, paddingLeft: 8 },
  thumbnail: { width: 56, height: 56, borderWidth: 1, borderRadius: 4, overflow: 'hidden' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { height: 6, borderRadius: 3 },
  centred: { textAlign: 'center' },
});
