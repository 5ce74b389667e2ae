import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { Discount } from '../badges';
import { BlackFridayProvider, WrappedBlackFridayTag } from '../black-friday';
import type { Product } from '../Product';
import { getBadgePercent, getCardDiscount, isPbmPriceShown, type ListContext } from './cardRules';
import { EarnMoreTag } from './EarnMoreTag';
import { renderTagBenvira, renderTagPbm } from './mechanicTags';

interface MechanicTagProps extends ListContext {
  product: Product;
  productsZolt?: readonly number[];
}

/** The one tag over a product: why its price is low, or that it earns more loyalty points. */
export function MechanicTag({ product, productsZolt, ...context }: MechanicTagProps) {
  const benefits = Container.get(BenviraProvider);
  const isSeason = useContainer(BlackFridayProvider, state => state.enable);
  const hasBenefit = useContainer(benefits, () => benefits.canShowBenviraTag(product));
  const earnMore = <EarnMoreTag sku={product.sku} productsZolt={productsZolt} />;
  if (context.hidePrice) return earnMore;
  if (isSeason && product.isBlackFriday && product.savingPercentage) {
    return <WrappedBlackFridayTag product={product} size="small" noGutter />;
  }
  const percent = getBadgePercent(product, context);
  if (isPbmPriceShown(product, context)) return <Labelled {...renderTagPbm(percent)} />;
  if (hasBenefit) {
    return <Labelled {...renderTagBenvira(product.bestPrice?.discountPercent)} />;
  }
  if (!getCardDiscount(product, context)) return earnMore;
  return <Discount.Badge text={Localized.strings.productDetail.priceDiscount(percent)} />;
}

const Labelled = ({ label, value, color, accessibilityLabel }: ReturnType<typeof renderTagPbm>) => (
  <Ground accessible accessibilityRole="text" aria-label={`${accessibilityLabel} ${value}`.trim()}>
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

const Label = styledText('xSmall', 'medium', { flexShrink: 1 });
const Value = styledText('xSmall', 'bold');
