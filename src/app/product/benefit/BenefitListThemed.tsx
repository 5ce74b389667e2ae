import { Icon } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { Discount } from '~/app/catalogue/shared';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { capitalizeFirstLetters } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ProductDetailFooterStyled, QuietText } from '../buy-box/buyBoxStyled';
import type { ProductDetail } from '../ProductDetail';
import { PriceOptionsProvider } from '../price/PriceOptionsProvider';
import { BenefitItem } from './BenefitItem';
import { nameOf, offersOnShow } from './benefitOffers';
import { NewBenviraTagBenefit } from './NewBenviraTagBenefit';
import type { ProductBenefit } from './presentBenefit';

export interface BenefitListProps {
  product: ProductDetail;
  benefit: ProductBenefit;
  onSelectBenviraDiscount: (discount: ProductBenefit['selectedItem']) => void;
  /** How the product is bought with the chosen benefit. */
  children?: ReactNode;
}

const openBenefits = () => Navigation.showOverlay('BenviraModal', { visible: true });

/** The benefits that make the product cheaper for the customer, and the purchase with the chosen one. */
export function BenefitListThemed({ product, benefit, ...props }: BenefitListProps) {
  const activeCard = useContainer(BenviraProvider, state => state.activeCard);
  const isBusy = useContainer(PriceOptionsProvider, ({ loading }) => loading);
  const { selectedItem, listDiscounts } = benefit;
  const offers = offersOnShow(listDiscounts, activeCard);
  const [first] = offers;
  const isChoice = offers.length > 1;
  const { title, newTitle } = Localized.strings.components.cardMyBenefits;
  return (
    <ProductDetailFooterStyled>
      <VSeparator />
      <CardDetail border={isChoice}>
        {first && (
          <Header>
            {activeCard && first.isBenvira ? (
              <AssetImage value="icon.custom.benviraDiscount" size="small" type="success" testID="benvira" />
            ) : (
              <View>
                <Discount.DSBadge text={newTitle} iconName="zqicon-tag-percentage" />
              </View>
            )}
            <TouchableOpacityIcon accessibilityLabel={title} onPress={openBenefits}>
              <Icon symbol="zqicon-info-circle" size="medium" colorName="colorNeutralMedium" />
            </TouchableOpacityIcon>
          </Header>
        )}
        {isChoice && (
          <QuietText>{Localized.strings.productDetail.price.fromTo(product.price?.label)}</QuietText>
        )}
        {first && !isChoice && <QuietText>{capitalizeFirstLetters(nameOf(first))}</QuietText>}
        {isChoice && (
          <List role="radiogroup" aria-label={newTitle} testID="list-id">
            {offers.map((item, index) => (
              <BenefitItem
                key={item.customerId}
                name={capitalizeFirstLetters(nameOf(item)) ?? ''}
                isSelected={item === selectedItem}
                disabled={isBusy || benefit.loading}
                toogleBenefit={props.onSelectBenviraDiscount}
                {...{ item, index }}
              >
                <NewBenviraTagBenefit discount={`${Math.round(item.discountPercentage)}%`} />
              </BenefitItem>
            ))}
          </List>
        )}
        <VSeparator small />
        {props.children}
      </CardDetail>
    </ProductDetailFooterStyled>
  );
}

/** As high as its touch target, which reaches to the card's edge. */
const Header = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginTop: -8,
  marginRight: -10,
});

const CardDetail = styled(View)<{ border: boolean }>(({ color, spacing }, { border }) => ({
  width: '100%',
  ...(border && { padding: spacing.medium, borderWidth: 1, borderColor: color.grayLight, borderRadius: 8 }),
}));

const List = styled(View)({ gap: 8, paddingVertical: 12 });
