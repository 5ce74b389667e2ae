import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '~/app/components/button';
import { ModalDiscountRules } from '~/app/components/card';
import { VSeparator } from '~/app/components/layout';
import { styledText } from '~/app/components/typography';
import type { QueryData } from '~/app/core/graphql';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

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
        <ModalTitle role="heading">{modalTitle}</ModalTitle>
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
        <Button.Primary expanded text={Localized.strings.general.back} onTap={onCloseTap} />
      </ModalFooter>
    </ModalDiscountRules>
  );
}

const DARK = hues.ruleInk;
const GREY = hues.ruleSoftInk;
/** Readable on white, unlike the lighter grey of a mere decoration. */
const QUIET = hues.ruleQuietInk;

const ModalWrapper = styled(View)({ maxHeight: 550 });
const ModalTitle = styledText('large', 'bold', ({ spacing }) => ({
  marginBottom: spacing.medium,
  color: DARK,
}));
const DiscountLabel = styledText('medium', 'bold', () => ({ color: DARK }));
const DiscountDescription = styledText('xSmall', 'regular', () => ({ color: GREY }));
const Row = styled(View)({ flexDirection: 'row', justifyContent: 'space-between', gap: 12 });
const Column = styled(View)({ flexShrink: 1, gap: 4 });
const Line = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 });
const Values = styled(View)({ alignItems: 'flex-end' });
const DiscountPercentageBadge = styled(View)({
  paddingVertical: 2,
  paddingHorizontal: 8,
  borderRadius: 8,
  backgroundColor: hues.laboratoryDiscount,
});
const DiscountPercentageText = styledText('xSmall', 'bold', ({ color }) => ({ color: color.white }));
const DiscountQty = styledText('small', 'regular', () => ({ color: GREY }));
const TotalSavingsLabel = styledText('xSmall', 'regular', () => ({ color: GREY }));
const ValueWithoutDiscount = styledText('xSmall', 'regular', () => ({
  color: QUIET,
  textDecorationLine: 'line-through',
}));
const ValueWithDiscount = styledText('large', 'medium', () => ({ color: DARK }));
const HSeparator = styled(View)({
  marginVertical: 16,
  borderBottomWidth: 1,
  borderBottomColor: hues.line,
});
const ModalFooter = styled(View)(({ spacing }) => ({ paddingTop: spacing.medium }));
