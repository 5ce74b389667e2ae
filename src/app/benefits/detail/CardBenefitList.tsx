import { groupDiscounts } from '@zq-bc-benefit/business-impl/contracts';
import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Flag, FlagText, UnityBlock } from '~/app/components/flag';
import { BenviraCareTag } from '~/app/components/freight-tags';
import { DividerGray } from '~/app/components/layout';
import { Body, Bold, H2, H3 } from '~/app/components/typography';
import { formatDecimal, formatMoney } from '~/app/core/format';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { CategoryDiscounts } from '../state/BenviraState';

type Category = keyof CategoryDiscounts;

function DiscountLabel({ discount, category }: { discount: number; category: Category }) {
  const { labels } = Localized.strings.benvira;
  return (
    <Body>
      {`• ${labels.from} `}
      <Bold>{`${formatDecimal(discount)}%`}</Bold>
      {` ${labels[category]}`}
    </Body>
  );
}

/** From which basket on a care card pays the freight. */
function CardBenefitItemPrime({ basketValue }: { basketValue: number }) {
  const { textFreePrime, descriptionTexts } = Localized.strings.benvira.cardBenefitPrime;
  return (
    <View>
      <Bold>{textFreePrime}</Bold>
      {descriptionTexts(formatMoney(basketValue)).map(line => (
        <Body key={line}>{line}</Body>
      ))}
    </View>
  );
}

interface CardBenefitListProps {
  discounts?: CategoryDiscounts;
  isBenviraCare: boolean;
  basketValue?: number | null;
}

/** The card's rules: what it saves on which kinds of products. */
export function CardBenefitList({ discounts, isBenviraCare, basketValue }: CardBenefitListProps) {
  const { labels } = Localized.strings.benvira;
  if (!discounts) return null;
  const blocks: [key: string, block: ReactNode][] = groupDiscounts(discounts).map(({ kind, categories }) => [
    kind,
    <View key={kind} style={{ gap: 4 }}>
      <H3>{labels[kind]}</H3>
      {categories.map(category => (
        <DiscountLabel key={category} discount={discounts[category]} category={category} />
      ))}
    </View>,
  ]);
  if (isBenviraCare)
    blocks.unshift(['care', <CardBenefitItemPrime key="care" basketValue={basketValue ?? 0} />]);
  return (
    <Box>
      <Heading>
        <AssetImage value="image.custom.benvira.icon.details" size="xsmall" />
        <H2>{Localized.strings.benvira.detail.discounts}</H2>
      </Heading>
      <View style={{ alignSelf: 'flex-start' }}>
        <BenviraCareTag isBenviraCare={isBenviraCare} />
      </View>
      {blocks.map(([key, block], index) => (
        <Fragment key={key}>
          {index > 0 && <DividerGray />}
          {block}
        </Fragment>
      ))}
    </Box>
  );
}

/** Tells that the card can have the customer's salary pay. */
export function PaybillDiscount() {
  const { payrollDebitTitle, payrollDebitDescription, new: isNew } = Localized.strings.benvira;
  return (
    <Box>
      <UnityBlock>
        <H2>{payrollDebitTitle}</H2>
        {isOn('enable_flag_new_benvira_debit') && (
          <Flag>
            <FlagText>{isNew}</FlagText>
          </Flag>
        )}
      </UnityBlock>
      <Body>{payrollDebitDescription}</Body>
    </Box>
  );
}

const Box = styled(View)(({ border, color, cssShadow }) => ({
  gap: 12,
  padding: 16,
  borderRadius: border.radiusMedium,
  backgroundColor: color.white,
  boxShadow: cssShadow.default.both.boxShadow,
}));
const Heading = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 8 });
