import { View } from 'react-native';
import { BadgeEarnMoreZolt, Discount } from '~/app/catalogue/badges';

const column = { gap: 12, alignItems: 'flex-start' } as const;

export const badges = {
  'Discount: on cards': () => (
    <View style={column}>
      <Discount.Badge text="-16%" />
      <Discount.ZivoBadge text="-30%" />
      <Discount.BenviraTag benviraDiscount={15} />
      <Discount.LaboratoryTag productCardWidth={171} discountPercentage="-35%" />
      <Discount.LaboratoryTag productCardWidth={172} discountPercentage="-35%" />
      <BadgeEarnMoreZolt text="Ganhe mais pontos" />
    </View>
  ),
  'Discount: on the product page': () => (
    <View style={{ gap: 12, overflow: 'hidden' }}>
      <Discount.Badge dashed text="-16%" />
      <Discount.BenviraStrikeTag benviraDiscount={15} />
      <Discount.BenviraTagBenefit discount="-15%" />
      <Discount.BenviraTagBenefitCard discount="-15%" />
      <Discount.DSBadge text="25%" iconName="zqicon-arrow-down" />
    </View>
  ),
};
