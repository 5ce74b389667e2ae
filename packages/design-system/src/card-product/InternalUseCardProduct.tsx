import { View } from 'react-native';
import { Favorite, type FavoriteProps } from '../favorite/Favorite';
import { BuyControl } from '../product/BuyControl';
import type { ProductInfo } from '../product/ProductInfo';
import { ProductName } from '../product/ProductName';
import { ProductPicture } from '../product/ProductPicture';
import { ProductPrice } from '../product/ProductPrice';
import { Rating } from '../rating/Rating';
import { useColumn } from '../shared/Column';
import { Tag, type TagProps } from '../tag/Tag';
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

export interface InternalUseCardProductProps extends ProductInfo {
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
  accessibilityLabel,
  onPress,
  testID,
}: InternalUseCardProductProps) {
  const window = useColumn();
  const vertical: CardLayout =
    (deviceWidth ?? window.width) >= BREAKPOINTS.LG ? 'VERTICAL_BP2' : 'VERTICAL_BP1';
  const layout = variant === 'horizontal' ? 'HORIZONTAL' : vertical;

  return (
    <Card accessible={false} tabIndex={-1} onPress={onPress} testID={testID} internalVariant={layout}>
      <ImageAndFavoriteContainer internalVariant={layout} compact={showTag}>
        <ProductPicture uri={pictureUri} />
        <Corner>
          <Favorite {...favoriteProps} />
        </Corner>
      </ImageAndFavoriteContainer>
      <Body isBeside={layout === 'HORIZONTAL'}>
        <ActionsContainer internalVariant={layout} grow={showPurchaseInformation}>
          <Texts>
            {showTag && tagProps && (
              <TagContainer>
                <Tag {...tagProps} />
              </TagContainer>
            )}
            {manufacturer && <Manufacturer numberOfLines={1}>{manufacturer}</Manufacturer>}
            <ProductName numberOfLines={3} {...{ name, accessibilityLabel, onPress }} />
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

/** Beside the picture it takes the width that is left; below it, the height, or more when letters are large. */
const Body = styled(View)<{ isBeside: boolean }>((_, { isBeside }) =>
  isBeside ? { flex: 1, minWidth: 0 } : { flexGrow: 1 },
);

const Texts = styled(View)({ flexGrow: 1 });
