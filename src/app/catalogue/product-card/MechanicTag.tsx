/*
 * Turns a tag that the caller has already chosen into its badge. Which tag applies is not decided
 * here: the kind selects the look, and the per cent or the tag's own words fill it. Without a tag
 * nothing is drawn.
 */
import { View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { styled } from '~/app/core/theme';
import { BadgeEarnMoreZolt, Discount } from '../badges';
import { WrappedBlackFridayTag } from '../black-friday';
import type { Product } from '../Product';
import { getBadgePercent, type ListContext } from './cardRules';
import { renderTagBenvira, renderTagPbm } from './mechanicTags';
import type { CardTag } from './useCardTag';

interface MechanicTagProps extends ListContext {
  product: Product;
  tag?: CardTag;
}

/** The one tag over a product. */
export function MechanicTag({ product, tag, ...context }: MechanicTagProps) {
  const percent = getBadgePercent(product, context);
  switch (tag?.kind) {
    case 'season':
      return <WrappedBlackFridayTag product={product} size="small" noGutter />;
    case 'laboratory':
      return <Labelled {...renderTagPbm(percent)} />;
    case 'benefit':
      return <Labelled {...renderTagBenvira(product.bestPrice?.discountPercent)} />;
    case 'discount':
      // The badge shows the very words that the card speaks, so what is seen and what is heard
      // can't drift apart. The same holds for the loyalty badge below.
      return <Discount.Badge text={tag.spoken} />;
    case 'earnMore':
      return <BadgeEarnMoreZolt text={tag.spoken} />;
    default:
      return null;
  }
}

/**
 * Laboratory and benefit tags share this layout, so both render functions must return a label, a
 * value and a colour. An empty value is left out, as it would still cost a gap.
 */
const Labelled = ({ label, value, color }: ReturnType<typeof renderTagPbm>) => (
  <Ground>
    <Label numberOfLines={1} style={{ color }}>
      {label}
    </Label>
    {value !== '' && <Value style={{ color }}>{value}</Value>}
  </Ground>
);

const Ground = styled(View)(theme => ({
  minHeight: 24,
  maxWidth: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'center',
  gap: theme.spacing.xSmall,
  paddingHorizontal: theme.spacing.small,
  borderRadius: theme.border.radiusSmall,
  backgroundColor: theme.color.greenDark,
}));

/**
 * The label gives way when the row is too narrow, so the value beside it keeps its full width.
 */
const Label = styledText('xSmall', 'medium', { flexShrink: 1 });
const Value = styledText('xSmall', 'bold');
