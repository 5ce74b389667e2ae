import { BRAND_TOKENS } from '@zq-bc/design-system';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { VSeparator } from '~/app/components/layout';
import { styledText } from '~/app/components/typography';
import { formatDecimal } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { Centred, Segment, SegmentText } from './badgeStyled';
import { DashedLine } from './DashedLine';

interface BenviraDiscount {
  /** In per cent. */
  benviraDiscount?: number | string | null;
}

const percent = (value: BenviraDiscount['benviraDiscount']) => `-${formatDecimal(value ?? '')}%`;

export const BenviraTag = memo(function BenviraTag({ benviraDiscount }: BenviraDiscount) {
  const { color } = useTheme();
  return (
    <>
      <Centred>
        <Segment color={color.greenLight} corners="left">
          <SegmentText numberOfLines={1} color={color.greenDark}>
            {Localized.strings.catalogue.tags.benefit}
          </SegmentText>
        </Segment>
        <Segment color={color.newSecondary} corners="right">
          <SegmentText color={color.white}>{percent(benviraDiscount)}</SegmentText>
        </Segment>
      </Centred>
      <VSeparator small />
    </>
  );
});

/** The benefit's discount on a dashed line across the screen. */
export const BenviraStrike = memo(function BenviraStrike({ benviraDiscount }: BenviraDiscount) {
  const theme = useTheme();
  const { color } = theme;
  if (!benviraDiscount) return null;
  const { discount } = theme.color;
  const isFlag = theme.theme !== ThemeFlavor.CALMITOV;
  return (
    <>
      <Centred>
        <DashedLine />
        <Segment color={color.greenLight} corners="left">
          <SegmentText color={color.greenDark} size={14}>
            {Localized.strings.catalogue.tags.benefitDiscount}
          </SegmentText>
        </Segment>
        {isFlag && <Notch style={{ backgroundColor: discount }} />}
        <StrikePercent color={discount} corners="right" radius={isFlag ? 0 : 4} flag={isFlag}>
          <SegmentText color={color.white} size={14}>
            {percent(benviraDiscount)}
          </SegmentText>
        </StrikePercent>
      </Centred>
      <VSeparator />
    </>
  );
});

const GreenTag = ({ discount, isLarge = false }: { discount: string; isLarge?: boolean }) => (
  <>
    <GreenPill>
      <GreenText isLarge={isLarge}>{discount}</GreenText>
    </GreenPill>
    <VSeparator small />
  </>
);

export const BenviraTagBenefit = memo(({ discount }: { discount: string }) => (
  <GreenTag discount={discount} />
));

/** The same, larger and at the right of its row. */
export const BenviraTagBenefitCard = memo(({ discount }: { discount: string }) => (
  <LastFifth>
    <GreenTag isLarge discount={discount} />
  </LastFifth>
));

const WIDE_FROM = 172;

interface LaboratoryTagProps {
  /** The tag takes more room on a wide card. */
  productCardWidth: number;
  discountPercentage: string;
}

export const DiscountLaboratoryTag = memo(function DiscountLaboratoryTag({
  productCardWidth,
  discountPercentage,
}: LaboratoryTagProps) {
  const { cardPbm, color } = useTheme();
  return (
    <LaboratoryBox>
      <LaboratoryRow testID="laboratory-tag" style={{ width: productCardWidth >= WIDE_FROM ? 156 : 104 }}>
        <LaboratorySegment
          style={{ flex: 1, paddingHorizontal: 0, backgroundColor: cardPbm.backgroundColor }}
        >
          <LaboratoryText numberOfLines={1} style={{ color: cardPbm.titleColor }}>
            {Localized.strings.cardProductVatro.tagPbm}
          </LaboratoryText>
        </LaboratorySegment>
        <LaboratorySegment style={{ backgroundColor: cardPbm.titleColor }}>
          <LaboratoryText style={{ color: color.white }}>{discountPercentage}</LaboratoryText>
        </LaboratorySegment>
      </LaboratoryRow>
    </LaboratoryBox>
  );
});

const Notch = styled(View)({ width: 6, height: 26 });

const StrikePercent = styled(Segment)<{ flag: boolean }>((_theme, { flag }) => ({ height: flag ? 34 : 26 }));

const LastFifth = styled(View)({ minWidth: '20%', marginLeft: 'auto' });

const GreenPill = styled(View)(theme => ({
  alignSelf: 'flex-start',
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: theme.theme === ThemeFlavor.CALMITOV ? 4 : 8,
  backgroundColor: hues.discount,
}));

const GreenText = styled(Text)<{ isLarge: boolean }>((theme, { isLarge }) => ({
  color: BRAND_TOKENS.colorFeedbackPositive500,
  fontFamily: theme.fontFamily.primary.bold,
  fontSize: isLarge ? 16 : 12,
}));

const LaboratoryBox = styled(View)({ maxHeight: 48, alignItems: 'center' });

const LaboratoryRow = styled(View)(theme => ({
  minHeight: 32,
  flexDirection: 'row',
  overflow: 'hidden',
  borderWidth: 1,
  borderColor: theme.cardPbm.titleColor,
  borderRadius: 4,
}));

const LaboratorySegment = styled(View)({
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 2,
});

const LaboratoryText = styledText('xSmall', 'bold');
