/*
 * Draws a card with an accelerator's rule as one sentence, put together from localized pieces with
 * the points and the amount in bold. A titled record that lacks either value draws nothing, and
 * points of 0 count as lacking.
 */
import { View } from 'react-native';
import { Bold, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import type { LoyaltySelectionParams } from './LoyaltySelectionParams';

type AcceleratorHeaderProps = Pick<LoyaltySelectionParams, 'amountValue' | 'points' | 'title'>;

/** The accelerator's rule: so many points for so much money spent on these products. */
export function AcceleratorHeader({ points = '', amountValue = '', title = '' }: AcceleratorHeaderProps) {
  const { theme, color } = useTheme();
  // zolt, money and inOnePurchase are functions that take a value, while win and forEach go in as
  // they are. The order of the sentence is fixed in the markup below, not in the texts.
  const { win, zolt, forEach, money, inOnePurchase } = Localized.strings.zolt.accelerator;
  const { medium, primary } = color.zolt.highlight;
  // Some records lack half of it, as on the home page's card.
  if (title && !(points && amountValue)) return null;
  return (
    <Card>
      <Bar style={{ backgroundColor: theme === ThemeFlavor.CALMITOV ? medium : primary }} />
      <Message>
        {win}
        <Bold>{zolt(points)}</Bold>
        {forEach}
        <Bold>{money(amountValue)}</Bold>
        {inOnePurchase(title.toLowerCase())}
      </Message>
    </Card>
  );
}

const Card = styled(View)(theme => ({
  minHeight: 90,
  flexDirection: 'row',
  alignItems: 'center',
  zIndex: 1,
  backgroundColor: theme.color.white,
  ...theme.cssShadow.default.both,
}));
/**
 * Centred by the card, the bar leaves 15 above and below at the least height of 90.
 */
const Bar = styled(View)({ width: 5, height: 60 });
/**
 * flex gives the text the width beside the bar, so a long title wraps inside the card.
 */
const Message = styledText('small', 'medium', ({ color, spacing }) => ({
  flex: 1,
  paddingHorizontal: spacing.gutter,
  color: color.zolt.neutral.dark,
  textAlign: 'center',
}));
