import { Text, View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { RainBow } from './RainBow';

interface CardBannerProps {
  balance: string;
  errorZolt: boolean;
  /** Stands on a dark ground. */
  isLight?: boolean;
}

/** A member's points, or that they are out of reach. */
export function CardBanner({ balance, errorZolt, isLight }: CardBannerProps) {
  const { accessibility, error, titleBalance } = Localized.strings.zolt.zivo_zolt_banner;
  return (
    <Row>
      <RainBow />
      {errorZolt ? (
        <Words accessible accessibilityLabel={accessibility.balance.error}>
          <Balance isLight={isLight}>{error.title}</Balance>
          <TitleBalance isLight={isLight}>{error.info}</TitleBalance>
        </Words>
      ) : (
        <Words>
          <TitleBalance isLight={isLight}>{titleBalance}</TitleBalance>
          <Balance isLight={isLight}>{balance}</Balance>
        </Words>
      )}
    </Row>
  );
}

const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', gap: 20, paddingRight: 15 });
const Words = styled(View)({ flex: 1, gap: 2 });
const TitleBalance = styled(Text)<{ isLight?: boolean }>(({ color, fontFamily, fontSize }, { isLight }) => ({
  color: isLight ? color.white : color.zolt.neutral.dark,
  fontFamily: fontFamily.primary.regular,
  fontSize: fontSize.zolt.medium,
}));
const Balance = styled(Text)<{ isLight?: boolean }>(({ color, fontFamily, fontSize }, { isLight }) => ({
  color: isLight ? color.white : color.zolt.highlight.primary,
  fontFamily: fontFamily.RedHatDisplay.bold,
  fontSize: fontSize.zolt.large,
}));
