import { View } from 'react-native';
import { Gallery } from '~/app/components/gallery';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Thumbnail } from '~/app/components/thumbnail';
import { Touchable } from '~/app/components/touchable';
import {
  Body,
  BodySecondary,
  BrandName,
  H4,
  HighlightH4,
  HighlightH5,
  QuantityDescription,
} from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ZivoEnvelope, ZivoGift, ZivoMoney } from './offerBadges';

interface OfferedProduct {
  name: string;
  code: string;
  imgUrl: string;
}

type ProductTap = (product: { name: string; code: string; index?: number }) => void;

interface ZivoProductProps extends OfferedProduct {
  index?: number;
  onItemTap?: ProductTap;
}

export const ZivoProduct = ({ name, imgUrl, code, index, onItemTap }: ZivoProductProps) => (
  <Column>
    <Touchable
      accessibilityRole={onItemTap ? 'link' : 'image'}
      accessibilityLabel={name}
      disabled={!onItemTap}
      onPress={() => onItemTap?.({ name, code, index })}
    >
      <Thumbnail img={{ uri: imgUrl }} size="large" />
    </Touchable>
    <HighlightH4 center>{name}</HighlightH4>
  </Column>
);

interface ZivoCardProductProps {
  product: OfferedProduct;
  description?: string;
  medicine?: { brand: string; package: string; info: string };
  index?: number;
  onItemTap?: ProductTap;
}

export const ZivoCardProduct = ({ product, description, medicine, ...tap }: ZivoCardProductProps) => (
  <View>
    <ZivoProduct {...product} {...tap} />
    {medicine && (
      <>
        <BrandName>{medicine.brand}</BrandName>
        <QuantityDescription>{medicine.package}</QuantityDescription>
        <VSeparator />
        <BodySecondary>{medicine.info}</BodySecondary>
      </>
    )}
    {description && (
      <>
        <VSeparator />
        <Body>{description}</Body>
      </>
    )}
  </View>
);

interface GiftProps {
  activated?: boolean;
  description: string;
}

export const ZivoCardGiftProduct = ({
  product,
  activated,
  description,
}: GiftProps & { product: OfferedProduct }) => (
  <Column>
    <ZivoGift open={activated} img={product.imgUrl} />
    <VSeparator />
    <Body center>{activated ? product.name : description}</Body>
  </Column>
);

interface ZivoCardTwoProductsProps {
  /** Stands between the two. */
  title2: string;
  product: OfferedProduct;
  product2: OfferedProduct;
  /** Leads to all products of the offer. */
  onGRMTap?: () => void;
  onItemTap?: ProductTap;
}

export const ZivoCardTwoProducts = (props: ZivoCardTwoProductsProps) => (
  <Column>
    <ZivoProduct {...props.product} index={0} onItemTap={props.onItemTap} />
    <VSeparator />
    <H4 center>{props.title2}</H4>
    <VSeparator />
    <ZivoProduct {...props.product2} index={1} onItemTap={props.onItemTap} />
    {props.onGRMTap && <LinkButton text={Localized.strings.zivo.grm} onTap={props.onGRMTap} />}
  </Column>
);

interface ZivoCardGalleryProps {
  description: string;
  images: readonly string[];
  isSingle?: boolean;
  brands: readonly string[];
  isVertical?: boolean;
}

export const ZivoCardGallery = ({ description, images, brands, ...look }: ZivoCardGalleryProps) => (
  <View>
    <Gallery images={images.map(uri => ({ uri }))} isVertical={look.isVertical} />
    {!look.isVertical && <VSeparator />}
    {look.isSingle ? (
      <>
        <View style={{ minHeight: 50 }}>
          <HighlightH4 numberOfLines={2}>{description}</HighlightH4>
        </View>
        {look.isVertical && <HighlightH5 numberOfLines={1}>{brands.join(' ')}</HighlightH5>}
      </>
    ) : (
      <HighlightH4 numberOfLines={2}>{`${description}: ${brands.join(', ')}`}</HighlightH4>
    )}
  </View>
);

export const ZivoCardValue = ({ value, description }: { value: string; description: string }) => (
  <Column>
    <ZivoMoney value={value} />
    <VSeparator />
    <Body center>{description}</Body>
  </Column>
);

interface ZivoCardGiftValueProps extends GiftProps {
  value: string;
  activatedDescription: string;
}

export const ZivoCardGiftValue = (props: ZivoCardGiftValueProps) => (
  <Column>
    <ZivoEnvelope open={props.activated} value={props.value} />
    <VSeparator />
    <Body center>{props.activated ? props.activatedDescription : props.description}</Body>
  </Column>
);

const Column = styled(View)({ alignItems: 'center' });
