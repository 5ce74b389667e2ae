import { FlatList, View } from 'react-native';
import { BlackFridayTag, Discount } from '~/app/catalogue/shared';
import { VSeparator } from '~/app/components/layout';
import { SparedCell, SparedCells } from '~/app/components/lazy-section';
import { Shimmer } from '~/app/components/shimmer';
import { Thumbnail } from '~/app/components/thumbnail';
import { Touchable } from '~/app/components/touchable';
import { H4, H5 } from '~/app/components/typography';
import { capitalizeFirstLetters } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import { offerEvents } from '../offerEvents';
import { ZivoSectionIdType } from '../state/offerSections';

export interface HomeOffer {
  /** Begins with the discount, in per cent. */
  title: string;
  zivoCode: string;
  product: {
    name: string;
    imgUrl?: string | null;
    qtyProducts?: number | null;
    sectionId?: number | null;
  };
}

interface HomeZivoCardContentProps {
  loading: boolean;
  offers: readonly HomeOffer[];
  isBlackFridayEnabled: boolean;
}

function open({ zivoCode, product }: HomeOffer, position: number): void {
  offerEvents.pressedOnHome(zivoCode, product.name, position);
  Navigation.navigate('offer');
}

const placeholders = [0, 1, 2];

/** Offers side by side; each leads to the offers tab. */
export function HomeZivoCardContent({ loading, offers, isBlackFridayEnabled }: HomeZivoCardContentProps) {
  const minHeight = isBlackFridayEnabled ? 308 : 268;
  const isLarge = useLargeText();
  if (loading) {
    return (
      <View style={{ flexDirection: 'row', gap: 12, minHeight: minHeight + 8, overflow: 'hidden' }}>
        {placeholders.map(place => (
          <Placeholder key={place} />
        ))}
      </View>
    );
  }
  return (
    <SparedCells>
      <FlatList
        horizontal
        CellRendererComponent={SparedCell}
        showsHorizontalScrollIndicator={false}
        data={offers}
        keyExtractor={({ zivoCode }) => zivoCode}
        // Reaches the page's edges, with room for the shadows.
        style={{ marginHorizontal: -16, marginVertical: -4 }}
        contentContainerStyle={{ gap: 12, paddingHorizontal: 16, paddingVertical: 8 }}
        renderItem={({ item, index }) => {
          const { name, imgUrl, qtyProducts, sectionId } = item.product;
          const [discount = ''] = item.title.split('%');
          const isSeason = isBlackFridayEnabled && sectionId === ZivoSectionIdType.PRA_VOCE;
          return (
            <Card
              style={{ minHeight, width: isLarge ? 256 : 150 }}
              accessibilityLabel={`${item.title}: ${name}`}
              onPress={() => open(item, index)}
            >
              {isSeason ? (
                <BlackFridayTag isZivo size="small" discount={Number(discount)} />
              ) : (
                <Discount.ZivoBadge text={`-${discount}%`} />
              )}
              <VSeparator height={10} />
              <Thumbnail img={{ uri: imgUrl }} size="semiLarge" />
              <VSeparator />
              <H4 numberOfLines={3} style={{ alignSelf: 'stretch' }}>
                {capitalizeFirstLetters(name)}
              </H4>
              {Boolean(qtyProducts) && (
                <H5 style={{ alignSelf: 'stretch' }}>
                  {`${qtyProducts} ${Localized.strings.zivo.card.qtyProducts(qtyProducts ?? 0)}`}
                </H5>
              )}
            </Card>
          );
        }}
      />
    </SparedCells>
  );
}

const Placeholder = () => (
  <Shimmer style={{ width: 150, gap: 8, padding: 12 }}>
    <Shimmer.Box width={46} height={24} />
    <Shimmer.Box height={96} />
    <Shimmer.Text />
    <Shimmer.Text width="70%" />
    <Shimmer.Text />
    <Shimmer.Text dark width="43%" />
  </Shimmer>
);

const Card = styled(Touchable)(({ color, cssShadow }) => ({
  alignItems: 'center',
  padding: 12,
  borderRadius: 8,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
