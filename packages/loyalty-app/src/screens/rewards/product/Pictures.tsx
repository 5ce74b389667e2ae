/*
 * Shows a reward's pictures in a swiper, with its own counter and dots below in place of the
 * swiper's. The swiper reports the page it is on, and that index drives the counter. A single
 * picture gets neither arrows nor dots.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getImageUrl } from '../../../core/formats';
import { ImageCustom } from '../../../kit/ImageCustom';
import { Swiper } from '../../../kit/Swiper';
import { Text } from '../../../kit/Text';
import { ZoltThemeDefault } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';
import type { ProductDetail } from '../../../providers/groupByPartner';

const HEIGHT = 240;
/**
 * Read once from the default theme when the module loads, because these colours are used outside a
 * component; the dots don't follow a theme set through the context.
 */
const { brands, greys } = ZoltThemeDefault.colorsZolt;

/** "1 de 3" and a dot for each picture; nothing for a single one */
function renderPagination(index: number, total: number) {
  // The index counts from 0 and the text from 1: index 0 of 3 reads "1 de 3", with the first dot
  // drawn 16 wide and the others 8.
  if (total <= 1) return null;
  return (
    <View style={{ alignItems: 'center', gap: 8, marginTop: 8 }}>
      <Text type="cap1" colorName="grey5">{`${index + 1} de ${total}`}</Text>
      <View style={{ flexDirection: 'row', gap: 6 }}>
        {Array.from({ length: total }, (_, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
            key={place}
            style={{
              width: place === index ? 16 : 8,
              height: 8,
              borderRadius: 4,
              backgroundColor: place === index ? brands.primary : greys.grey3,
            }}
          />
        ))}
      </View>
    </View>
  );
}

/** A reward's pictures, one a page */
export function Pictures({ product }: { product: Partial<ProductDetail> }) {
  const { productsUrl } = useApiConfig().config;
  const [index, setIndex] = useState(0);
  const { displayName = '', fullImageURLs, primaryFullImageURL } = product;
  // Falls back to the main picture when the list is missing or empty, and to null when that is
  // missing too. There is thus at least one page, and the layout keeps its height.
  const paths = fullImageURLs?.length ? fullImageURLs : [primaryFullImageURL ?? null];

  // The box and the pictures share HEIGHT, so change them together. The spoken label gets a number
  // only when there are several pictures.
  return (
    <View style={{ paddingVertical: 16 }}>
      <View style={{ height: HEIGHT }}>
        <Swiper
          loop={false}
          showsPagination={false}
          showsButtons={paths.length > 1}
          onIndexChanged={setIndex}
        >
          {paths.map((path, place) => (
            <ImageCustom
              key={path}
              explore
              contentFit="contain"
              source={{ uri: getImageUrl(productsUrl, path) }}
              accessibilityLabel={paths.length > 1 ? `${displayName}, foto ${place + 1}` : displayName}
              style={{ width: '100%', height: HEIGHT }}
            />
          ))}
        </Swiper>
      </View>
      {renderPagination(index, paths.length)}
    </View>
  );
}
