import { Radio, BRAND_TOKENS as tokens } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import type { BenefitDiscount } from '~/app/benefits';
import { BenviraCareTag } from '~/app/components/freight-tags';
import { formatMoney } from '~/app/core/format';
import { styled } from '~/app/core/theme';

interface BenefitItemProps {
  item: BenefitDiscount;
  index: number;
  /** The benefit's name as the list writes it. */
  name: string;
  isSelected: boolean;
  disabled?: boolean;
  toogleBenefit: (item: BenefitDiscount) => void;
  /** The tag that tells the saving. */
  children: ReactNode;
}

/** One of the customer's benefits, with what the product costs by it. */
export function BenefitItem({ item, index, name, isSelected, disabled, ...props }: BenefitItemProps) {
  const choose = () => props.toogleBenefit(item);
  const price = formatMoney(item.valueTo);
  return (
    // The radio is what screen readers and the keyboard reach; a finger has the whole row.
    <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={choose} testID="radioItem">
      <Main select={isSelected} testID="radioButton">
        <Radio
          value={`radio-${index}`}
          selected={isSelected}
          disabled={disabled}
          accessibilityLabel={`${name}, ${price}`}
          onPress={choose}
        />
        <Column>
          <BenefitText>{name}</BenefitText>
          <View style={{ alignSelf: 'flex-start' }}>
            <BenviraCareTag isBenviraCare={item.isBenviraCare} />
          </View>
          <PriceRow>
            <PriceText testID="priceLabel">{price}</PriceText>
            {props.children}
          </PriceRow>
        </Column>
      </Main>
    </Pressable>
  );
}

const Main = styled(View)<{ select: boolean }>(({ border, color, spacing }, { select }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.small,
  paddingVertical: spacing.small,
  paddingRight: spacing.regular,
  borderWidth: 1,
  borderColor: select ? color.primary : color.grayLight,
  borderRadius: border.radiusMedium,
}));

const Column = styled(View)({ flex: 1, gap: 4 });

const PriceRow = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 });

const BenefitText = styled(Text)({
  color: tokens.colorContentMedium,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeNano,
  fontWeight: tokens.fontWeightMedium,
});

const PriceText = styled(Text)({
  color: tokens.colorContent900,
  fontFamily: tokens.fontFamilyGlobal,
  fontSize: tokens.fontSizeMicro,
  fontWeight: tokens.fontWeightBold,
});
