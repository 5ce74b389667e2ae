import { asOldPrice } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Thumbnail } from '~/app/components/thumbnail';
import { Touchable } from '~/app/components/touchable';
import { BodyBold, BodySecondary, Price, PriceOld } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { searchEvents } from '../searchEvents';
import type { SuggestedProduct } from './SuggestionSource';

export interface ReminderProduct {
  sku: number;
  name: string;
}

interface ProductSuggestionProps {
  product: SuggestedProduct;
  /** What the customer has typed. */
  term: string;
  placedAtHome?: boolean;
  onTapGoToReminder?: (product: ReminderProduct) => void;
}

export function ProductSuggestion({
  product,
  term,
  placedAtHome = false,
  onTapGoToReminder,
}: ProductSuggestionProps) {
  const { sku, title, image, marca, lmpm, price, oldPrice, savingPercentage } = product;
  const discount = Math.round(lmpm?.savingPercentage?.value || savingPercentage?.value || 0);

  const choose = () => {
    if (onTapGoToReminder) {
      onTapGoToReminder({ sku, name: title });
      return;
    }
    searchEvents.productChosen(product, { term, isAtHome: placedAtHome });
    Navigation.navigate('ProductDetailPage', { sku, skuString: product.skuString });
  };
  return (
    <Row onPress={choose}>
      <Picture>
        <Thumbnail img={{ uri: image }} size="medium" fixedWidth />
        {discount !== 0 && <Badge>{`${discount}% OFF`}</Badge>}
      </Picture>
      <Details>
        <BodyBold numberOfLines={3}>{title}</BodyBold>
        <BodySecondary>{marca}</BodySecondary>
        {!onTapGoToReminder && (
          <Prices>
            {lmpm && lmpm.qty > 0 ? (
              <BodyBold>{Localized.strings.catalogue.fromQuantity(lmpm.qty)}</BodyBold>
            ) : (
              oldPrice && <PriceOld {...asOldPrice(oldPrice.label)} />
            )}
            <Price sizeFont="medium">{(lmpm?.price ?? price)?.label}</Price>
          </Prices>
        )}
      </Details>
    </Row>
  );
}

const Row = styled(Touchable)(theme => ({
  flexDirection: 'row',
  gap: theme.spacing.medium,
  padding: theme.spacing.gutter,
  borderBottomWidth: 1,
  borderBottomColor: theme.color.grayLight,
}));
const Picture = styled(View)(theme => ({ alignItems: 'center', gap: theme.spacing.xSmall }));
const Badge = styled(BodyBold)(theme => ({
  paddingVertical: 2,
  paddingHorizontal: theme.spacing.small,
  borderRadius: 4,
  overflow: 'hidden',
  fontSize: theme.fontSize.xSmall,
  lineHeight: 16,
  color: theme.redesignTheme.color.feedback.positive.medium,
  backgroundColor: theme.redesignTheme.color.feedback.positive.light,
}));
const Details = styled(View)({ flex: 1 });
const Prices = styled(View)({ flexGrow: 1, alignItems: 'flex-end', justifyContent: 'flex-end' });
