import { type PressableProps, useWindowDimensions, View } from 'react-native';
import { Favorite, type FavoriteProps } from '../favorite/Favorite';
import { BuyControl } from '../product/BuyControl';
import type { ProductInfo } from '../product/ProductInfo';
import { ProductPicture } from '../product/ProductPicture';
import { ProductPrice } from '../product/ProductPrice';
import { Rating } from '../rating/Rating';
import { Tag, type TagProps } from '../tag/Tag';
import { BasicText } from '../theme/BasicText';
import { styled } from '../theme/styled';
import {
  ActionsContainer,
  Card,
  type CardLayout,
  CommonText,
  ImageAndFavoriteContainer,
  Manufacturer,
  RatingContainer,
  TagContainer,
} from './cardStyles';

/** Widths of the device. */
const BREAKPOINTS = { LG: 360 };

export interface InternalUseCardProductProps
  extends ProductInfo,
    Pick<PressableProps, 'onPress' | 'testID' | 'accessibilityLabel'> {
  variant: 'vertical' | 'horizontal';
  showAction: boolean;
  showPurchaseInformation: boolean;
  showTag: boolean;
  manufacturerDiscount: boolean;
  deviceWidth?: number;
  tagProps?: TagProps;
  favoriteProps?: FavoriteProps;
}

export function InternalUseCardProduct({
  variant,
  showAction,
  showPurchaseInformation,
  showTag,
  manufacturerDiscount,
  deviceWidth,
  name,
  manufacturer,
  pictureUri,
  rating,
  price,
  oldPrice,
  tagProps,
  favoriteProps,
  buttonProps,
  counterProps,
  accessibilityLabel = name,
  ...pressable
}: InternalUseCardProductProps) {
  const window = useWindowDimensions();
  const vertical: CardLayout =
    (deviceWidth ?? window.width) >= BREAKPOINTS.LG ? 'VERTICAL_BP2' : 'VERTICAL_BP1';
  const layout = variant === 'horizontal' ? 'HORIZONTAL' : vertical;

  return (
    <Card {...pressable} accessibilityLabel={accessibilityLabel} internalVariant={layout}>
      <ImageAndFavoriteContainer internalVariant={layout} compact={showTag}>
        <ProductPicture uri={pictureUri} />
        <Corner>
          <Favorite accessibilityLabel="Favoritar" {...favoriteProps} />
        </Corner>
      </ImageAndFavoriteContainer>
      <Body>
        <ActionsContainer internalVariant={layout} grow={showPurchaseInformation}>
          <Texts>
            {showTag && tagProps && (
              <TagContainer>
                <Tag {...tagProps} />
              </TagContainer>
            )}
            {manufacturer && <Manufacturer numberOfLines={1}>{manufacturer}</Manufacturer>}
            <Name numberOfLines={3}>{name}</Name>
            {rating !== undefined && (
              <RatingContainer>
                <Rating average={rating} size="small" />
              </RatingContainer>
            )}
          </Texts>
          {showPurchaseInformation && (
            <View>
              <CommonText numberOfLines={1} show={manufacturerDiscount}>
                Desconto do laboratório
              </CommonText>
              <ProductPrice price={price} oldPrice={oldPrice} />
            </View>
          )}
          {showAction && <BuyControl buttonProps={buttonProps} counterProps={counterProps} />}
        </ActionsContainer>
      </Body>
    </Card>
  );
}

const Corner = styled(View)({ position: 'absolute', top: 0, right: 0 });

const Body = styled(View)({ flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 0 });

const Texts = styled(View)({ flexGrow: 1 });

const Name = styled(BasicText)(theme => ({
  paddingTop: theme.spacingInlineNano,
  fontWeight: theme.fontWeightMedium,
}));
