import { Fragment } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Button } from '~/app/components/button';
import { ModalDiscountRules } from '~/app/components/card';
import { VSeparator } from '~/app/components/layout';
import type { QueryData } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

type PbmDiscountRuleGroup = NonNullable<
  NonNullable<QueryData<'product'>['product']>['discountRulesPbm']
>[number];
type PbmDiscountRule = PbmDiscountRuleGroup['discountRules'][number];

interface PbmModalDiscountRulesProps {
  data?: readonly PbmDiscountRuleGroup[] | null;
  isVisible: boolean;
  onCloseTap: () => void;
}

function Rule({ rule }: { rule: PbmDiscountRule }) {
  const { discount, quantity, totalSavingsLabel, valueWithoutDiscount, valueWithDiscount } = rule;
  return (
    <Row>
      <Column>
        <Line>
          {discount && (
            <DiscountPercentageBadge>
              <DiscountPercentageText accessibilityRole="text">{discount}</DiscountPercentageText>
            </DiscountPercentageBadge>
          )}
          <DiscountQty accessibilityRole="text">{quantity}</DiscountQty>
        </Line>
        <TotalSavingsLabel accessibilityRole="text">{totalSavingsLabel}</TotalSavingsLabel>
      </Column>
      <Values>
        <ValueWithoutDiscount accessibilityRole="text">{valueWithoutDiscount}</ValueWithoutDiscount>
        <ValueWithDiscount accessibilityRole="text">{valueWithDiscount}</ValueWithDiscount>
      </Values>
    </Row>
  );
}

/** What a programme takes off, by the number of units. The back end words it all. */
export function PbmModalDiscountRules({ data, isVisible, onCloseTap }: PbmModalDiscountRulesProps) {
  const { modalTitle } = Localized.strings.components.discountRulesPbm;
  return (
    <ModalDiscountRules isVisible={isVisible} onClose={onCloseTap} accessibilityLabel={modalTitle}>
      <ModalWrapper>
        <ModalTitle role="heading" accessibilityLabel="Regras de desconto">
          {modalTitle}
        </ModalTitle>
        <ScrollView>
          {data?.map(({ discountRules }) =>
            discountRules.map((rule, index) => (
              <Fragment key={`${rule.discount}${rule.quantity}`}>
                {index === 0 && (
                  <>
                    <DiscountLabel accessibilityRole="text">{rule.ruleDiscountLabel}</DiscountLabel>
                    <DiscountDescription accessibilityRole="text">
                      {rule.ruleDiscountDescription}
                    </DiscountDescription>
                    <VSeparator small />
                  </>
                )}
                <Rule rule={rule} />
                <HSeparator />
              </Fragment>
            )),
          )}
        </ScrollView>
      </ModalWrapper>
      <ModalFooter>
        <Button.Primary
          expanded
          text={Localized.strings.general.back}
          accessibilityLabel="Voltar"
          onTap={onCloseTap}
        />
      </ModalFooter>
    </ModalDiscountRules>
  );
}

const DARK = '#222222';
const GREY = '#525252';
/** Readable on white, unlike the lighter grey of a mere decoration. */
const QUIET = '#6E6E6E';

const ModalWrapper = styled(View)({ maxHeight: 550 });
const ModalTitle = styled(Text)(({ fontFamily, fontSize, spacing }) => ({
  marginBottom: spacing.medium,
  color: DARK,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.large,
}));
const DiscountLabel = styled(Text)(({ fontFamily, fontSize }) => ({
  color: DARK,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.medium,
}));
const DiscountDescription = styled(Text)(({ fontFamily, fontSize }) => ({
  color: GREY,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.xSmall,
}));
const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between', gap: 12 });
const Column = styled(View)({ flexShrink: 1, gap: 4 });
const Line = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 });
const Values = styled(View)({ alignItems: 'flex-end' });
const DiscountPercentageBadge = styled(View)({
  paddingVertical: 2,
  paddingHorizontal: 8,
  borderRadius: 8,
  backgroundColor: '#AF1E3E',
});
const DiscountPercentageText = styled(Text)(({ color, fontFamily, fontSize }) => ({
  color: color.white,
  fontFamily: fontFamily.primary.bold,
  fontSize: fontSize.xSmall,
}));
const DiscountQty = styled(Text)(({ fontFamily, fontSize }) => ({
  color: GREY,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.small,
}));
const TotalSavingsLabel = styled(Text)(({ fontFamily, fontSize }) => ({
  color: GREY,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.xSmall,
}));
const ValueWithoutDiscount = styled(Text)(({ fontFamily, fontSize }) => ({
  color: QUIET,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.xSmall,
  textDecorationLine: 'line-through',
}));
const ValueWithDiscount = styled(Text)(({ fontFamily, fontSize }) => ({
  color: DARK,
  fontFamily: fontFamily.primary.medium,
  fontSize: fontSize.large,
}));
const HSeparator = styled(View)({
  marginVertical: 16,
  borderBottomWidth: 1,
  borderBottomColor: '#EBEBEB',
});
const ModalFooter = styled(View)(({ spacing }) => ({ paddingTop: spacing.medium }));
