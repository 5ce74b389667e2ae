import { BRAND_TOKENS, Icon, QUOR_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { hues, styled, useTheme } from '~/app/core/theme';
import { Centred, Pill, PillText } from './badgeStyled';
import { DashedLine } from './DashedLine';

/** A discount in the brand's colour; `dashed` draws a line across the screen behind it. */
export const DiscountBadge = memo(function DiscountBadge({
  text,
  dashed,
}: {
  text: string;
  dashed?: boolean;
}) {
  const pill = (
    <Pill width={46} height={24} style={{ alignSelf: 'center' }}>
      <PillText>{text}</PillText>
    </Pill>
  );
  if (!dashed) return pill;
  return (
    <Centred>
      <DashedLine />
      {pill}
    </Centred>
  );
});

export const ZivoBadge = memo(function ZivoBadge({ text }: { text: string }) {
  const { color } = useTheme();
  return (
    <Pill width={64} height={30} color={color.zivo.badgeColor}>
      <ZivoText>{text}</ZivoText>
    </Pill>
  );
});

interface DSDiscountBadgeProps {
  text: string;
  iconName: string;
  backgroundColor?: string;
}

export const DSDiscountBadge = memo(function DSDiscountBadge({
  text,
  iconName,
  backgroundColor = QUOR_TOKENS.colorBackgroundWhite,
}: DSDiscountBadgeProps) {
  return (
    <DSFrame style={{ backgroundColor }}>
      <Icon symbol={iconName} size="small" color={BRAND_TOKENS.colorFeedbackPositive500} />
      <DSText>{text}</DSText>
    </DSFrame>
  );
});

/** Marks a product that earns more loyalty points. */
export const BadgeEarnMoreZolt = memo(function BadgeEarnMoreZolt({
  text,
  color = hues.earnMore,
}: {
  text: string;
  color?: string;
}) {
  return (
    <ZoltRow>
      <ZoltPill style={{ backgroundColor: color }}>
        <ZoltText numberOfLines={1}>{text}</ZoltText>
      </ZoltPill>
    </ZoltRow>
  );
});

const ZivoText = styled(PillText)(theme => ({
  color: theme.color.zivo.badgeText,
  fontFamily: theme.fontFamily.OpenSans.bold,
}));

const DSFrame = styled(View)({
  minWidth: 53,
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 2,
  paddingHorizontal: 4,
  paddingVertical: 2,
  borderRadius: QUOR_TOKENS.borderRadiusRounded,
});

const DSText = styled(Text)(theme => ({
  color: QUOR_TOKENS.colorFeedbackPositive500,
  fontFamily: theme.fontFamily.OpenSans.bold,
  fontSize: QUOR_TOKENS.fontSizeNano,
  lineHeight: 16,
}));

const ZoltRow = styled(View)(theme => ({
  width: '100%',
  alignItems: 'center',
  paddingBottom: theme.spacing.small,
}));

const ZoltPill = styled(View)(theme => ({
  minWidth: 46,
  minHeight: 24,
  maxWidth: '100%',
  justifyContent: 'center',
  paddingHorizontal: theme.spacing.small,
  borderRadius: theme.border.radiusLarge,
}));

const ZoltText = styledText('xSmall', 'bold', ({ color }) => ({
  color: color.zolt.highlight.tagGetMoreZolt,
}));
