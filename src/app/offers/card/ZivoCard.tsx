import { expiryText } from '@zq-bc-offer/business-impl/contracts';
import { memo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Card } from '~/app/components/card';
import { Gallery } from '~/app/components/gallery';
import { HSeparator, VSeparator } from '~/app/components/layout';
import { Shimmer } from '~/app/components/shimmer';
import { Thumbnail } from '~/app/components/thumbnail';
import { BodyBold, BodySecondary, H4, H5, HighlightH5 } from '~/app/components/typography';
import { formatDecimal, keepUnits } from '~/app/core/format';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled, useLargeText } from '~/app/core/theme';
import { ZivoButton } from '../button/ZivoButton';
import { ZivoProvider } from '../state/ZivoProvider';
import { ConsentLock } from './ConsentLock';
import { isLocked } from './isLocked';
import {
  ZivoCardGallery,
  ZivoCardGiftProduct,
  ZivoCardGiftValue,
  ZivoCardProduct,
  ZivoCardTwoProducts,
  ZivoCardValue,
} from './offerContents';
import type { BuiltCardProps } from './zivoCardProps';

interface ZivoCardView extends BuiltCardProps {
  /** Has one picture rather than a gallery. */
  single: boolean;
  images: readonly string[];
  /** In per cent. */
  discount?: number;
  textTitle?: string;
  textSubtitle: string;
  highlightSubtitle?: boolean;
}

const MOST_PICTURES = 5;
/** "Valido até: " and a date without its year. */
const CAPTION_LENGTH = 17;

/** One offer on the offers page. Where it waits for the customer's consent, it asks for that instead. */
const OfferCard = memo(function ZivoCard(props: ZivoCardView) {
  const { zivo, zivoSection, isVertical } = props;
  const agreement = useContainer(ZivoProvider, state => state.agreement);
  if (isLocked(zivo, zivoSection, agreement)) {
    return (
      <Card.DefaultOffer>
        <ConsentLock />
      </Card.DefaultOffer>
    );
  }
  return (
    <Frame isVertical={isVertical}>
      {isVertical ? <VerticalContent {...props} /> : <HorizontalContent {...props} />}
    </Frame>
  );
});

/** With it come the contents of other cards that tell of offers. */
export const ZivoCard = Object.assign(OfferCard, {
  Product: ZivoCardProduct,
  TwoProducts: ZivoCardTwoProducts,
  Gallery: ZivoCardGallery,
  GiftProduct: ZivoCardGiftProduct,
  GiftValue: ZivoCardGiftValue,
  Value: ZivoCardValue,
});

const VerticalContent = (props: ZivoCardView) => (
  <Column>
    <Discount {...props} isCentred />
    <VSeparator />
    {props.single ? (
      <Centre>
        <SingleImage {...props} />
      </Centre>
    ) : (
      <Pictures {...props} />
    )}
    <VSeparator small />
    <Texts {...props} />
    <VSeparator />
    <View style={{ flexGrow: 1 }} />
    <ActivationButton {...props} />
    <VSeparator small />
    <Centre>
      <ExpirationCaption {...props} />
    </Centre>
  </Column>
);

function HorizontalContent(props: ZivoCardView) {
  const button = props.loadingPDP ? (
    <Shimmer.Box height={44} />
  ) : (
    <ActivationButton {...props} loadingPDP={false} />
  );
  if (!props.single) {
    return (
      <View>
        <Discount {...props} isCentred />
        <VSeparator />
        <Pictures {...props} />
        <VSeparator />
        <Texts {...props} />
        <VSeparator />
        {button}
        <VSeparator small />
        <Centre>
          <ExpirationCaption {...props} />
        </Centre>
      </View>
    );
  }
  return (
    <Row>
      <SingleImage {...props} />
      <HSeparator />
      <View style={{ flex: 1 }}>
        <Discount {...props} />
        <VSeparator small />
        <Texts {...props} />
        <VSeparator />
        <View style={{ maxWidth: 160 }}>{button}</View>
        <VSeparator small />
        <ExpirationCaption {...props} />
      </View>
    </Row>
  );
}

function Discount({ discount, zivoSection, loadingData, isCentred }: ZivoCardView & { isCentred?: boolean }) {
  const { superOffers } = Localized.strings.zivo.newSections.titles;
  if (loadingData) {
    return (
      <Tag isCentred={isCentred}>
        <Shimmer.Box width={85} height={24} />
        <Shimmer.Box dark width={35} height={24} />
      </Tag>
    );
  }
  const picture = zivoSection === superOffers ? 'tagPercentage' : 'tagPercentageOfer';
  return (
    <Tag isCentred={isCentred}>
      <AssetImage value={`image.custom.zivo.${picture}`} height={20} />
      {discount ? <DiscountText>{`-${formatDecimal(discount)}%`}</DiscountText> : null}
    </Tag>
  );
}

/** A tap does what the card does. Keyboards and screen readers have its button. */
const Tappable = ({ onItemTap, children }: Pick<ZivoCardView, 'onItemTap'> & { children: ReactNode }) => (
  <Pressable
    testID="offer-picture"
    accessible={false}
    focusable={false}
    tabIndex={-1}
    disabled={!onItemTap}
    onPress={onItemTap}
  >
    {children}
  </Pressable>
);

const Pictures = ({ images, isVertical, loadingData, onItemTap }: ZivoCardView) =>
  loadingData ? (
    <Shimmer.Box height={96} />
  ) : (
    <Tappable onItemTap={onItemTap}>
      <Gallery
        images={images.slice(0, MOST_PICTURES).map(uri => ({ uri }))}
        isVertical={isVertical}
        imageSizeSmall={isVertical}
      />
    </Tappable>
  );

const SingleImage = ({ images: [uri], loadingData, onItemTap }: ZivoCardView) =>
  loadingData ? (
    <Shimmer.Box width={96} height={96} />
  ) : (
    <Tappable onItemTap={onItemTap}>
      <Thumbnail img={{ uri }} size="semiLarge" />
    </Tappable>
  );

function Texts({ textTitle, textSubtitle, highlightSubtitle, isVertical, loadingData }: ZivoCardView) {
  const isLarge = useLargeText();
  if (loadingData) {
    return (
      <View>
        <Shimmer.Box height={34} />
        <VSeparator small />
        <Shimmer.Text />
      </View>
    );
  }
  const Subtitle = highlightSubtitle ? HighlightH5 : H5;
  const lines = isLarge ? undefined : isVertical ? 3 : 2;
  return (
    <View>
      <H4 numberOfLines={lines}>{keepUnits(textTitle)}</H4>
      {textSubtitle !== '' && (
        <>
          <VSeparator height={4} />
          <Subtitle numberOfLines={lines}>{keepUnits(textSubtitle)}</Subtitle>
        </>
      )}
    </View>
  );
}

function ExpirationCaption({ activated, caption, daysToEnd = 0, loadingData }: ZivoCardView) {
  if (loadingData) return <Shimmer.Text width={120} />;
  if (daysToEnd >= 0 && (activated || !caption)) {
    return <BodyBold>{expiryText(daysToEnd)}</BodyBold>;
  }
  return <BodySecondary>{caption?.slice(0, CAPTION_LENGTH)}</BodySecondary>;
}

function ActivationButton(props: ZivoCardView) {
  if (props.loadingData) return <Shimmer.Box height={44} />;
  return <ZivoButton {...props} loadingButton={props.loadingPDP} />;
}

const Frame = styled(Card.DefaultOffer)({ flex: 1, marginBottom: 0 });
/** Grows with its texts. */
const Column = styled(View)({ flexGrow: 1, minHeight: 300 });
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center' });
const Centre = styled(View)({ alignItems: 'center' });

const Tag = styled(View)<{ isCentred?: boolean }>((theme, { isCentred }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: isCentred ? 'center' : 'flex-start',
  gap: theme.spacing.xSmall,
  minHeight: 28,
  paddingHorizontal: theme.spacing.small,
  borderRadius: 14,
  backgroundColor: theme.color.zivo.badgeColor,
}));

const DiscountText = styled(BodyBold)(theme => ({
  color: theme.color.zivo.badgeText,
  fontSize: theme.fontSize.medium,
}));
