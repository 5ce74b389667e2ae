import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { Discount } from '~/app/catalogue/shared';
import { AssetImage } from '~/app/components/asset-image';
import { BenviraCareTag } from '~/app/components/freight-tags';
import { HBox, VBox, VSeparator } from '~/app/components/layout';
import { Body, BodyBold, styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { BenefitItem } from './BenefitItem';
import type { BenefitListProps } from './BenefitListThemed';
import { nameOf, offersOnShow } from './benefitOffers';

/** Cards of this kind take the price off the salary. */
const PAYROLL = 3;

/** The same list in the older layout, where the bar at the foot sells. */
export function BenefitList({ benefit, children, ...props }: Omit<BenefitListProps, 'product'>) {
  const activeCard = useContainer(BenviraProvider, state => state.activeCard);
  const { selectedItem, listDiscounts } = benefit;
  const offers = offersOnShow(listDiscounts, activeCard);
  const [first] = offers;
  const isChoice = offers.length > 1;
  const cards = Container.get(BenviraProvider);
  const paymentType = useContainer(
    cards,
    () => cards.getActiveBenefitInfo(selectedItem?.customerId).paymentType,
  );
  const { discountOf, youHave, several, one } = Localized.strings.productDetail.benefit;
  return (
    <VBox bgColor>
      <VSeparator />
      {first && (
        <>
          <HBox vAlign="center" wrap>
            <AssetImage value="icon.custom.discount" size="xsmall" style={{ marginRight: 8 }} testID="icon" />
            <BodyBold>{discountOf(Boolean(activeCard))}</BodyBold>
            {!isChoice && <BenviraCareTag isBenviraCare={first.isBenviraCare} />}
          </HBox>
          {!isChoice && first.isBenvira && (
            <AssetImage value="icon.custom.benviraDiscount" size="small" testID="benvira" />
          )}
          <VSeparator small />
          {!activeCard && (
            <Body>
              {youHave}
              {isChoice ? several : one}
            </Body>
          )}
          {!isChoice && <BodyBold>{nameOf(first)}</BodyBold>}
        </>
      )}
      {isChoice && (
        <List role="radiogroup" aria-label={Localized.strings.productDetail.benefit.title} testID="list-id">
          {offers.map((item, index) => (
            <BenefitItem
              key={item.customerId}
              name={nameOf(item)}
              isSelected={item === selectedItem}
              toogleBenefit={props.onSelectBenviraDiscount}
              {...{ item, index }}
            >
              <Discount.BenviraTagBenefit discount={`-${Math.round(item.discountPercentage)}%`} />
            </BenefitItem>
          ))}
        </List>
      )}
      {children}
      {first && !activeCard && paymentType === PAYROLL && (
        <FooterDescriptionText>{Localized.strings.benvira.footerDescription}</FooterDescriptionText>
      )}
      <VSeparator />
    </VBox>
  );
}

const List = styled(View)({ gap: 8, paddingVertical: 12 });

const FooterDescriptionText = styledText('xSmall', 'medium', { marginTop: 8 });
