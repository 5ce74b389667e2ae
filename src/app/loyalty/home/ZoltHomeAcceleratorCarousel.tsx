/*
 * Lays out a titled row of cards that scrolls sideways, one card for each accelerator it is given.
 * The parent owns the data and its loading state: the carousel picks between a placeholder, a
 * failure with a retry, and the cards, and hands presses back through two callbacks. A card shows
 * a picture, a sentence put together from translated pieces, and a button that tells the parent
 * which accelerator was chosen and at what position. No state is kept here between renders.
 */
import { hasRate } from '@zq-bc-loyalty/business-impl/rules';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '~/app/components/button';
import { Image } from '~/app/components/image';
import { LSeparator } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { Shimmer } from '~/app/components/shimmer';
import { styledText } from '~/app/components/typography';
import { addTestId, formatMoney } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled, useTheme } from '~/app/core/theme';
import type { Accelerator } from './accelerators';
import { AlmostBold, ZoltTitle } from './homeStyles';
import { PartFailed } from './PartFailed';

interface CarouselProps {
  isLoading: boolean;
  isError: boolean;
  /**
   * Undefined and empty differ: an empty list removes the whole section, while undefined leaves
   * the title with whatever the two flags call for.
   */
  data?: readonly Accelerator[];
  /**
   * `position` is the index in `data`, from 0, so the order of the list decides what the parent is
   * told.
   */
  showProducts: (accelerator: Accelerator, position: number) => void;
  onPressError: () => void;
}

/** "100", or "49,90" */
const amountOf = (value?: number | null) =>
  Number.isInteger(value) ? String(value) : formatMoney(value).replace('R$ ', '');

function AcceleratorCard({ accelerator, onPress }: { accelerator: Accelerator; onPress: () => void }) {
  const { color } = useTheme();
  const { descriptionCarousel, seeProducts } = Localized.strings.zolt.home_zolt;
  // The pieces are known by their place alone, so a translation has to keep all eight in this
  // order: d0 to d2 stand around the points, d3 and d4 lead to the amount, d5 and d6 enclose the
  // subtitle, and d7 goes before the end date. With no subtitle, d5 is dropped and d6 closes the
  // sentence alone.
  const [d0, d1, d2, d3, d4, d5, d6, d7] = descriptionCarousel;
  const { title, subtitle, points, amountValue, validityEndDate, image, backgroundBlackFridayUrl } =
    accelerator;
  // Just the first image is used. A null or empty list, or a first entry with no url, leaves this
  // undefined and the card is drawn without it.
  const picture = image?.[0]?.url;
  const ground = color.zolt.highlight.accessory;
  return (
    <CarouselContainer>
      <Picture>
        {backgroundBlackFridayUrl ? (
          <Image source={backgroundBlackFridayUrl} style={StyleSheet.absoluteFill} />
        ) : null}
        {picture ? <Image source={picture} contentFit="contain" style={styles.picture} /> : null}
      </Picture>
      <Content>
        <CarouselItemTitle>{title}</CarouselItemTitle>
        {hasRate(accelerator) && (
          <CarouselItemDescription>
            {`${d0} `}
            <AlmostBold>{`${d1} ${points} ${d2} `}</AlmostBold>
            {`${d3} `}
            <AlmostBold>{`${d4} ${amountOf(amountValue)} `}</AlmostBold>
            {subtitle ? `${d5} ${subtitle.toLowerCase()} ${d6}` : d6}
          </CarouselItemDescription>
        )}
        {validityEndDate ? <CarouselItemValidDate>{`${d7} ${validityEndDate}`}</CarouselItemValidDate> : null}
      </Content>
      <LSeparator style={{ backgroundColor: hues.line }} />
      <Button.Primary
        {...addTestId(Localized.strings.automationTestId.zolt.buttonSeeProducts)}
        small
        text={seeProducts}
        accessibilityLabel={title ? `${seeProducts}: ${title}` : undefined}
        style={{ margin: 12, borderRadius: 4, borderColor: 'transparent', backgroundColor: ground }}
        onTap={onPress}
      />
    </CarouselContainer>
  );
}

/** Products with which a member earns more points. */
export function ZoltHomeAcceleratorCarousel({ isLoading, isError, data, ...props }: CarouselProps) {
  const { morePointsForYou, acceleratorsFailed } = Localized.strings.zolt.home_zolt;
  // Decided before the flags are looked at, so an empty list hides the title too, even during a
  // reload or after a failure.
  if (data?.length === 0) return null;
  // Loading wins over failure, and failure over data: cards from an earlier answer are not shown
  // while either flag is set.
  return (
    <View>
      <ZoltTitle>{morePointsForYou}</ZoltTitle>
      {isLoading ? (
        <Shimmer style={{ alignItems: 'center', gap: 8 }}>
          <Shimmer.Text width={90} />
          <Shimmer.Icon width={120} />
          <Shimmer.Text width={80} />
          <Shimmer.Text />
        </Shimmer>
      ) : isError ? (
        <PartFailed text={acceleratorsFailed} onRetry={props.onPressError} />
      ) : (
        data && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
            {data.map((accelerator, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: some have no id, and none has a state
              <Spared key={position}>
                <AcceleratorCard
                  accelerator={accelerator}
                  onPress={() => props.showProducts(accelerator, position)}
                />
              </Spared>
            ))}
          </ScrollView>
        )
      )}
    </View>
  );
}

/**
 * The percentages are taken from the Picture area. At its height of 150 the image starts at 21 and
 * is 84 high, which leaves 45 below it. Sideways, 22% + 56% + 22% makes 100%, so it is centred.
 */
const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { position: 'absolute', top: '14%', left: '22%', width: '56%', height: '56%' },
});
const CarouselContainer = styled(View)(({ color, cssShadow }) => ({
  width: 214,
  flexGrow: 1,
  borderRadius: 8,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
/**
 * The radii repeat those of the card, which doesn't clip its children. `overflow` cuts the
 * background image to the rounded corners.
 */
const Picture = styled(View)(({ color }) => ({
  height: 150,
  overflow: 'hidden',
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  backgroundColor: color.zolt.highlight.light,
}));
/**
 * Takes the height the card has to spare, which keeps the separator and the button at the bottom
 * when the texts are short.
 */
const Content = styled(View)({ flexGrow: 1, gap: 4, padding: 12 });
const CarouselItemTitle = styledText('medium', 'bold', ({ color }) => ({ color: color.zolt.neutral.dark }));
const CarouselItemDescription = styledText('small', 'regular', ({ color }) => ({
  color: color.zolt.neutral.dark,
}));
const CarouselItemValidDate = styledText('xSmall', 'bold', ({ color }) => ({
  color: color.zolt.neutral.medium,
  lineHeight: 18,
}));
