/*
 * Lays out a product card from top to bottom: picture, tag, manufacturer, name, rating, discount
 * note, price, an optional text field and the control for buying. It holds no state; what it shows
 * and what its controls do comes from the props.
 */
import { Icon } from '../icon/Icon';
import { BuyControl } from '../product/BuyControl';
import type { ProductInfo } from '../product/ProductInfo';
import { ProductName } from '../product/ProductName';
import { ProductPicture } from '../product/ProductPicture';
import { ProductPrice } from '../product/ProductPrice';
import { Rating } from '../rating/Rating';
import { TextField, type TextFieldProps } from '../text-field/TextField';
import {
  CommonText,
  Container,
  Manufacturer,
  PictureContainer,
  RatingContainer,
  TagContainer,
  TagText,
} from './productCardStyles';

export interface InternalUseProductCardProps extends ProductInfo {
  /** Such as "-20%". */
  tag?: string;
  /** A question that comes before buying, such as the postal code. */
  textFieldProps?: TextFieldProps;
}

/**
 * Most parts without a value leave no gap. The rating is compared with undefined because an
 * average of 0 is a value and must still show.
 */
export function InternalUseProductCard({
  name,
  manufacturer,
  pictureUri,
  rating,
  price,
  oldPrice,
  tag,
  manufacturerDiscount,
  buttonProps,
  counterProps,
  textFieldProps,
  accessibilityLabel,
  onPress,
  testID,
}: InternalUseProductCardProps) {
  // The container takes presses anywhere on the card but is no single accessible element, which
  // would hide the field and the buy control inside it from screen readers. It is out of the Tab
  // order as well, so ProductName gets the same onPress together with the label. `fullWidth`
  // stands before the spread, so textFieldProps can override it.
  return (
    <Container accessible={false} tabIndex={-1} onPress={onPress} testID={testID}>
      <PictureContainer>
        <ProductPicture uri={pictureUri} />
      </PictureContainer>
      {tag && (
        <TagContainer>
          <Icon symbol="zqicon-arrow-down" size="small" colorName="colorContentWhite" />
          <TagText numberOfLines={1}>{tag}</TagText>
        </TagContainer>
      )}
      {manufacturer && <Manufacturer numberOfLines={1}>{manufacturer}</Manufacturer>}
      <ProductName numberOfLines={2} {...{ name, accessibilityLabel, onPress }} />
      {rating !== undefined && (
        <RatingContainer>
          <Rating average={rating} size="small" />
        </RatingContainer>
      )}
      <CommonText numberOfLines={1} show={manufacturerDiscount}>
        Desconto do laboratório
      </CommonText>
      <ProductPrice price={price} oldPrice={oldPrice} />
      {textFieldProps && <TextField fullWidth {...textFieldProps} />}
      <BuyControl buttonProps={buttonProps} counterProps={counterProps} />
    </Container>
  );
}
