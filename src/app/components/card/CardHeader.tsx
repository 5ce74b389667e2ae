import { memo, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import { styled, ThemeFlavor, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Touchable, type TouchableProps } from '../touchable';

interface CardHeaderProps
  extends Pick<TouchableProps, 'accessible' | 'accessibilityLabel' | 'testID' | 'style'> {
  title: string;
  subtitle?: string;
  /** Path of a picture. */
  icon: string;
  isBlackFriday?: boolean;
  hideSubtitle?: boolean;
  onHeaderTap?: () => void;
}

/** The head of a card: a picture with two lines, which lead somewhere. */
export const CardHeader = memo(function CardHeader(props: CardHeaderProps) {
  const { title, subtitle, icon, isBlackFriday, hideSubtitle, onHeaderTap, ...touchable } = props;
  const text = (
    <CardHeaderTextStyled>
      {!hideSubtitle && subtitle && (
        <CardHeaderSubtitleStyled isLight={isBlackFriday}>{subtitle}</CardHeaderSubtitleStyled>
      )}
      <CardHeaderTitleStyled isLight={isBlackFriday}>{title}</CardHeaderTitleStyled>
    </CardHeaderTextStyled>
  );
  return (
    <Touchable disabled={!onHeaderTap} onPress={onHeaderTap} {...touchable}>
      {isBlackFriday ? (
        <CardHeaderBlackFriday icon={icon}>{text}</CardHeaderBlackFriday>
      ) : (
        <CardHeaderStyled>
          <CardHeaderDetailStyled>
            <AssetImage value={icon} size="small" type="white" />
          </CardHeaderDetailStyled>
          {text}
        </CardHeaderStyled>
      )}
    </Touchable>
  );
});

/** The season's band, as wide as the card, with a picture at its left. */
export function CardHeaderBlackFriday({ icon, children }: { icon: string; children?: ReactNode }) {
  const isCalmitov = useTheme().theme === ThemeFlavor.CALMITOV;
  return (
    <Band>
      <AssetImage background value="image.custom.blackFriday.homeHeader" />
      <IconPlace>
        <AssetImage
          value={icon}
          size="xsmall"
          type="white"
          style={{ position: 'absolute', ...(isCalmitov ? { left: '55%', top: '35%' } : { left: '33%' }) }}
        />
      </IconPlace>
      {children}
    </Band>
  );
}

/** A stripe in the brand's colour, or in the season's, above a card's content. */
export const CardCoverHeaderDetailFlaws = styled(View)<{ isBlackFriday?: boolean }>(
  ({ color, spacing }, { isBlackFriday }) => ({
    height: spacing.small,
    backgroundColor: isBlackFriday ? color.black : color.primary,
  }),
);

const CardHeaderStyled = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.regular,
  padding: spacing.medium,
}));

const CardHeaderDetailStyled = styled(View)(({ color }) => ({
  width: 56,
  height: 56,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 28,
  backgroundColor: color.primary,
}));

const CardHeaderTextStyled = styled(View)({ flex: 1, justifyContent: 'center' });

const CardHeaderTitleStyled = styled(Text)<{ isLight?: boolean }>(
  ({ color, fontFamily, fontSize }, { isLight }) => ({
    color: isLight ? color.white : color.black,
    fontFamily: fontFamily.primary.bold,
    fontSize: fontSize.xMedium,
  }),
);

const CardHeaderSubtitleStyled = styled(Text)<{ isLight?: boolean }>(
  ({ color, fontFamily, fontSize }, { isLight }) => ({
    color: isLight ? color.white : color.grayXDark,
    fontFamily: fontFamily.primary.medium,
    fontSize: fontSize.xSmall,
  }),
);

const Band = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  aspectRatio: 328 / 120,
  overflow: 'hidden',
});

const IconPlace = styled(View)({ height: '100%', aspectRatio: 1, justifyContent: 'center' });
